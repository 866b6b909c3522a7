import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { AlarmCreationModes } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import type { Dispatch } from '../../state/store';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { EntityNotFound } from '../../ui/frames/EntityNotFound';
import { HearingEachChange } from '../../ui/frames/HearingEachChange';
import { navigate, pop, popToRoot, removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { HeaderTitle } from '../../ui/texts/HeaderTitle';
import { openEditor } from '../../widgets/rowMenu/alarmActions';
import { AnswerBar } from './answers/AnswerBar';
import { DetailsCards } from './cards/DetailsCards';
import { FollowersBand } from './followers/FollowersBand';
import { FollowedNotice } from './followers/FollowedNotice';
import { onDetailsOpened } from './onDetailsOpened';
import { openMenu } from './openMenu';
import { useShownAlarm, type ShownAlarm } from './useShownAlarm';

type DetailsRoute =
  | 'AlarmDetailsScreen'
  | 'BackupAlarmDetailsScreen'
  | 'InstantAlarmDetailsScreen'
  | 'InstantParticipantAlarmDetailsScreen';

type Page = ScreenProps<DetailsRoute> & { onClose: () => void };

function useHeader(shown: ShownAlarm, { navigation, route, onClose }: Page): void {
  const { alarm, isOwn } = shown;
  const dispatch = useDispatch<Dispatch>();
  const { isViaAlarmAlert, isViaCalendar } = route.params;
  const canEdit = isOwn && alarm.creationMode !== AlarmCreationModes.INSTANT_ALARM;
  const goOnAfterEdit = () => {
    if (isViaAlarmAlert) {
      pop(navigation);
    } else if (isViaCalendar) {
      navigate(navigation, 'CalendarViewListScreen');
    } else {
      popToRoot(navigation);
    }
  };
  const edit = useEffectEvent(() => openEditor(alarm, navigation, goOnAfterEdit));
  const more = useEffectEvent(() => dispatch(openMenu(alarm.id, { isOwn, navigation, onClose })));

  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle: () => <HeaderTitle title={alarm.name} />,
      headerRight: () => (
        <View style={styles.buttons}>
          {canEdit && <HeaderButton label={I18n.t('edit')} onPress={() => edit()} />}
          <HeaderButton label={I18n.t('more')} icon="ic_more_vert" onPress={() => more()} />
        </View>
      ),
    });
  }, [navigation, alarm.name, canEdit]);
}

function Details({ shown, ...page }: Page & { shown: ShownAlarm }) {
  const dispatch = useDispatch<Dispatch>();
  const onOpened = useEffectEvent(() => dispatch(onDetailsOpened(shown)));
  useEffect(() => void onOpened(), []);
  useHeader(shown, page);
  return (
    <AppCanvas>
      {shown.isOwn && <FollowedNotice {...shown.alarm} />}
      {shown.isOwn && <FollowersBand {...shown.alarm} />}
      <DetailsCards {...shown} />
      <AnswerBar {...shown} onClose={page.onClose} />
    </AppCanvas>
  );
}

function AlarmPage(props: ScreenProps<DetailsRoute>) {
  const { navigation, route } = props;
  const shown = useShownAlarm(route.params.alarmId);
  const close = () => removeRoute(navigation, route.key);
  return shown ? (
    <Details {...props} shown={shown} onClose={close} />
  ) : (
    <EntityNotFound entityType={I18n.t('entityAlarm')} goBack={close} />
  );
}

/** An alarm of the user's own or of somebody else, also one that rang at once. */
export const AlarmDetailsScreen = (props: ScreenProps<DetailsRoute>) => (
  <HearingEachChange>
    <AlarmPage {...props} />
  </HearingEachChange>
);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center' },
});
