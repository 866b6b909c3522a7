import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { Alarm } from '../../model/records/alarm';
import type { RootState } from '../../state/rootReducer';
import { findStoredAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { Dispatch } from '../../state/store';
import { CheckMark } from '../../ui/controls/CheckMark';
import { Touchable } from '../../ui/controls/Touchable';
import { OverlayPanel } from '../../ui/frames/OverlayPanel';
import { PanelButton } from '../../ui/frames/PanelButtons';
import { Icon } from '../../ui/icons/Icon';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { BigText, MyText } from '../../ui/texts/MyText';
import { ParsedText, WEB_ADDRESS_RULE } from '../../ui/texts/ParsedText';
import { shareByLink } from './shareByLink';

function describe({ link, parentLink }: Alarm): string {
  if (link) {
    const count = Object.keys(link.subscribers ?? {}).length;
    return I18n.t('alreadySharedAlarmDescription', { count, url: link.url });
  }
  return parentLink
    ? I18n.t('shareParentAlarmDescription', { creatorName: parentLink.creatorName })
    : I18n.t('shareAlarmDescription');
}

/** Passes a personal alarm on by a link. */
export function ShareAlarmScreen({ navigation, route }: ScreenProps<'ShareAlarmScreen'>) {
  const dispatch = useDispatch<Dispatch>();
  const { alarm: opened } = route.params;
  const alarm = useSelector((state: RootState) => findStoredAlarm(state, opened.id)) ?? opened;
  const [relativeTimezone, setRelativeTimezone] = useState(false);

  // An alarm may ring above this page by then: only the page itself goes.
  const close = () => removeRoute(navigation, route.key);
  const share = async () => {
    if (await dispatch(shareByLink(alarm, relativeTimezone))) {
      close();
    }
  };
  const title = I18n.t('shareAlarm');
  return (
    <OverlayPanel label={title} onEscape={close}>
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        <BigText role="heading" style={styles.title}>
          {title}
        </BigText>
        <Icon name="share-alarm" size={100} />
        <ParsedText rules={[WEB_ADDRESS_RULE]} style={styles.description}>
          {describe(alarm)}
        </ParsedText>
        {!alarm.link && !alarm.parentLink && (
          <Touchable
            role="checkbox"
            aria-checked={relativeTimezone}
            onPress={() => setRelativeTimezone(!relativeTimezone)}
            style={styles.choice}
          >
            <CheckMark isChecked={relativeTimezone} />
            <MyText style={styles.choiceLabel}>{I18n.t('alarmLinkRelativeToTimezone')}</MyText>
          </Touchable>
        )}
      </ScrollView>
      <View style={styles.buttons}>
        <PanelButton label={I18n.t('shareLink')} fontSize={18} onPress={() => void share()} />
        <PanelButton label={I18n.t('close')} fontSize={18} onPress={close} />
      </View>
    </OverlayPanel>
  );
}

const styles = StyleSheet.create({
  scroll: { alignSelf: 'stretch', flexGrow: 0 },
  content: { alignItems: 'center' },
  title: { padding: 10, textAlign: 'center' },
  description: { alignSelf: 'stretch', padding: 10 },
  choice: { alignSelf: 'stretch', minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10, padding: 10 },
  choiceLabel: { flex: 1 },
  buttons: { alignSelf: 'flex-end', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end' },
});
