import { I18n } from '../core/I18n';
import type { TextKey } from '../i18n/en';
import { describeFirstRing } from '../model/links/texts';
import type { Alarm } from '../model/records/alarm';
import type { OverlayAlertButton, OverlayAlertOptions } from '../ui/dialogs/options';
import { pop, push, type OwnNavigation } from '../ui/navigation/stack';
import { getDetailsRoute } from '../ui/routes/detailsRoute';

/** What the user is told in the end of a link. `alarm`: the one to be viewed. */
export type Outcome = Pick<OverlayAlertOptions, 'imageSource'> & { title: TextKey; message: string; alarm?: Alarm };
export const INVALID: Outcome = {
  title: 'deepLinkNoLongerValidTitle',
  imageSource: 'broken-link',
  message: I18n.t('deepLinkNoLongerValidMessage'),
};

export const describeKnown = (alarm: Alarm): Outcome => ({
  title: 'alarmExistsWithDeepLinkTitle',
  imageSource: 'quorel-alert',
  message: I18n.t('alarmExistsWithDeepLinkMessage'),
  alarm,
});

/** The alarm is to ring here from now on. */
export const describeNew = (alarm: Alarm): Outcome => ({
  title: 'createdAlarmFromDeepLinkTitle',
  imageSource: 'high-five',
  message: describeFirstRing(alarm),
});

const ok: OverlayAlertButton = { text: I18n.t('ok'), onPress: (_dispatch, overlay) => pop(overlay) };

export function showOutcome({ title, alarm, ...texts }: Outcome, stack: OwnNavigation): void {
  const view: OverlayAlertButton = {
    text: I18n.t('viewAlarm'),
    onPress(_dispatch, overlay) {
      pop(overlay);
      if (alarm) {
        push(stack, getDetailsRoute(alarm), { alarmId: alarm.id });
      }
    },
  };
  push(stack, 'AlertWithImageTextAndButtonsScreen', {
    title: I18n.t(title),
    titleStyle: { textAlign: 'center' },
    ...texts,
    isPlainText: true,
    buttons: alarm ? [view, ok] : ok,
    alignButtonsHorizontally: true,
  });
}
