import { useLayoutEffect } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import { getDateTimeAsString } from '../../model/time/texts';
import type { Dispatch } from '../../state/store';
import { CommonStyles } from '../../ui/CommonStyles';
import { ActionButton } from '../../ui/controls/ActionButton';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { EntityNotFound } from '../../ui/frames/EntityNotFound';
import { usePageFoot } from '../../ui/frames/pageFoot';
import { ScreenFooter } from '../../ui/frames/ScreenFooter';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { HeaderTitle } from '../../ui/texts/HeaderTitle';
import { useColorTheme } from '../../ui/theme';
import { askToRestoreAlarm } from '../../widgets/rowMenu/alarmActions';
import { DetailsCards } from './cards/DetailsCards';
import { useShownDeletedAlarm } from './useShownAlarm';

/** An own alarm that can still be brought back. */
export function RecentlyDeletedAlarmDetailsScreen({
  navigation,
  route,
}: ScreenProps<'RecentlyDeletedAlarmDetailsScreen'>) {
  const shown = useShownDeletedAlarm(route.params.alarmId);
  const dispatch = useDispatch<Dispatch>();
  const { lightPrimary, outlineButtonBackgroundColor } = useColorTheme();
  const title = shown?.alarm.name;
  useLayoutEffect(
    () => navigation.setOptions({ headerTitle: () => <HeaderTitle title={title} /> }),
    [navigation, title],
  );

  const foot = usePageFoot();
  const close = () => removeRoute(navigation, route.key);
  if (!shown) {
    return <EntityNotFound entityType={I18n.t('entityAlarm')} goBack={close} />;
  }
  const alarmDate = getDateTimeAsString(shown.alarm.alarmDeletedTimestamp ?? 0);
  return (
    <AppCanvas>
      <DetailsCards {...shown} />
      <View {...foot} style={{ backgroundColor: lightPrimary }}>
        <View style={CommonStyles.alarmDetailsButtons}>
          <ActionButton
            label={I18n.t('restoreAlarm')}
            outlineBackgroundColor={outlineButtonBackgroundColor}
            onPress={() => dispatch(askToRestoreAlarm(shown.alarm, close))}
          />
        </View>
        <ScreenFooter footerText={I18n.t('recentlyDeletedAlarmFooterText', { alarmDate })} />
      </View>
    </AppCanvas>
  );
}
