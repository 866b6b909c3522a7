import { createElement, type ComponentType, type ReactElement } from 'react';

/** A component that takes the fields of a record as its properties. */
export type OwnRow<Row extends object> = { component: ComponentType<Row>; otherProps?: undefined };

/** The same with properties that the list gives to all its rows. They win over fields of the same name. */
export type SharedRow<Row extends object, Shared extends object> = {
  component: ComponentType<Row & Shared>;
  otherProps: Shared;
};

type AnyRow = { component: ComponentType<object>; otherProps?: object };

export function drawRow(row: object, { component, otherProps }: AnyRow): ReactElement {
  return createElement(component, { ...row, ...otherProps });
}
