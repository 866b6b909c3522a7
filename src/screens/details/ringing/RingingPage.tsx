import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../../../core/colorThemes';
import { I18n } from '../../../core/I18n';
import type { AnswerButton } from '../../../model/answers/standing';
import { getLocalizedDateTimeWoYearAsString } from '../../../model/time/localeTexts';
import { CommonStyles } from '../../../ui/CommonStyles';
import { Touchable } from '../../../ui/controls/Touchable';
import { AppCanvas } from '../../../ui/frames/AppCanvas';
import { usePageFoot } from '../../../ui/frames/pageFoot';
import { Icon, type IconName } from '../../../ui/icons/Icon';
import { useIsNew } from '../../../ui/navigation/useIsNew';
import { BigText, MediumText } from '../../../ui/texts/MyText';
import { RingingMark, RingingName } from './RingingMark';

type Look = { icon: IconName; color: string };

const yes: Look = { icon: 'ic_done', color: colors.green };
const no: Look = { icon: 'ic_close', color: colors.red };
const looks: Partial<Record<AnswerButton, Look>> = {
  Done: yes,
  Confirm: yes,
  snooze: { icon: 'ic_snooze', color: colors.orange },
};

type RingingPageProps = {
  /** Why it rings, or what became of it. */
  line?: string;
  name: string;
  time: number;
  buttons: readonly AnswerButton[];
  onPress: (button: AnswerButton) => void;
  children?: ReactNode;
};

/** Nothing but the alarm, and its answers at the thumb. */
export function RingingPage({ line = '', name, time, buttons, onPress, children }: RingingPageProps) {
  const { bottom } = useSafeAreaInsets();
  const isNew = useIsNew();
  const [height, setHeight] = useState(Infinity);
  const [textHeight, setTextHeight] = useState(0);
  return (
    <AppCanvas>
      <ScrollView
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        contentContainerStyle={styles.content}
      >
        <RingingMark room={height - textHeight} />
        <View onLayout={({ nativeEvent }) => setTextHeight(nativeEvent.layout.height)} style={styles.texts}>
          {line !== '' && <MediumText style={styles.line}>{line}</MediumText>}
          <RingingName name={name} />
          <BigText style={styles.time}>{getLocalizedDateTimeWoYearAsString(time)}</BigText>
        </View>
        {children}
      </ScrollView>
      <View
        {...usePageFoot()}
        style={[
          CommonStyles.alarmAlertButtons,
          styles.buttons,
          { marginBottom: bottom, pointerEvents: isNew ? 'none' : 'auto' },
        ]}
      >
        {buttons.map((button) => {
          const { icon, color } = looks[button] ?? no;
          return (
            <Touchable
              key={button}
              onPress={() => onPress(button)}
              style={[styles.button, buttons.length > 2 && styles.asWideAsWord, { backgroundColor: color }]}
            >
              <Icon name={icon} size={32} color={colors.white} />
              <MediumText numberOfLines={1} style={styles.label}>
                {I18n.t(button)}
              </MediumText>
            </Touchable>
          );
        })}
      </View>
    </AppCanvas>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  texts: { alignSelf: 'stretch', alignItems: 'center', paddingBottom: 10 },
  line: { textAlign: 'center', marginHorizontal: 24 },
  time: { textAlign: 'center' },
  buttons: { flexWrap: 'wrap', gap: 10, paddingHorizontal: 10 },
  button: { flex: 1, height: 92, borderRadius: 20, alignItems: 'center', justifyContent: 'center', gap: 6 },
  /** Three of the same width would cut long words. What finds no room goes below. */
  asWideAsWord: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto', paddingHorizontal: 6 },
  label: { color: colors.white, fontWeight: 'bold' },
});
