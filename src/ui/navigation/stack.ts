import {
  CommonActions,
  StackActions,
  type NavigationAction,
  type ParamListBase,
  type StackNavigationState,
} from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { ParamsArgument, RouteName, RouteParams } from '../routes/routeParams';

/** What any screen, tab or code beside the screens needs to move on the one stack. */
export type NavigationHandle = { dispatch(action: NavigationAction): void };

/** The properties of the screen of a route. */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>;

/** A screen's own place on the stack. */
export type OwnNavigation = NavigationHandle & { getState(): StackNavigationState<ParamListBase> };

/** Adds the route on top, also when it is on the stack already. */
export function push<Name extends RouteName>(
  navigation: NavigationHandle,
  name: Name,
  ...[params]: ParamsArgument<Name>
): void {
  navigation.dispatch(StackActions.push(name, params));
}

/** Removes the top route, whichever screen asks. */
export function pop(navigation: NavigationHandle): void {
  popBy(navigation, 1);
}

export function popBy(navigation: NavigationHandle, count: number): void {
  navigation.dispatch(StackActions.pop(count));
}

export function popToRoot(navigation: NavigationHandle): void {
  navigation.dispatch(StackActions.popToTop());
}

/** Goes back to the route with the new parameters when it is on the stack, else adds it on top. */
export function navigate<Name extends RouteName>(
  navigation: NavigationHandle,
  name: Name,
  ...[params]: ParamsArgument<Name>
): void {
  navigation.dispatch(CommonActions.navigate(name, params, { pop: true }));
}

export function goBack(navigation: NavigationHandle): void {
  navigation.dispatch(CommonActions.goBack());
}

type NewRoute = { [Name in RouteName]: { name: Name; params?: RouteParams[Name] } }[RouteName];

/** Replaces the whole stack. */
export function resetNavigation(navigation: NavigationHandle, routes: NewRoute[], index: number): void {
  navigation.dispatch(CommonActions.reset({ routes, index }));
}

/** Removes the one route that bears the key, wherever it stands, and nothing when it has gone already. */
export function removeRoute(navigation: OwnNavigation, routeKey: string): void {
  const { key, routes } = navigation.getState();
  if (routes.some((route) => route.key === routeKey)) {
    navigation.dispatch({ ...StackActions.pop(), source: routeKey, target: key });
  }
}

/**
 * For what comes from outside, whatever the user is doing at that moment: opens the route on top of it all. `close`
 * removes that route alone, also when another lies above it by then.
 */
export function openOnTop<Name extends RouteName>(
  stack: OwnNavigation,
  name: Name,
  createParams: (close: () => void) => RouteParams[Name] & object,
): void {
  let opened = '';
  stack.dispatch(
    StackActions.push(
      name,
      createParams(() => removeRoute(stack, opened)),
    ),
  );
  opened = stack.getState().routes.at(-1)?.key ?? '';
}
