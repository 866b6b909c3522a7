import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { session } from '../../model/session';
import { isDateToday } from '../../model/time/days';
import { toPhoneTime } from '../../model/time/sharedTime';
import { getDateAsString, getTimeAsString } from '../../model/time/texts';
import { LabelText, MyText } from '../../ui/texts/MyText';
import { CONTACT_RULES, ParsedText } from '../../ui/texts/ParsedText';
import { useColorTheme } from '../../ui/theme';
import type { ChatRow } from './rows';

function Day({ date }: { date: number }) {
  const { darkTint } = useColorTheme();
  return (
    <MyText style={[styles.day, { color: darkTint }]}>
      {isDateToday(date) ? I18n.t('todayString') : getDateAsString(date)}
    </MyText>
  );
}

/** A message: the user's own at the right, those of others at the left with their names. */
export function Bubble({ text, createdAt, user, isFirstOfDay }: ChatRow) {
  const { lightBlueGreyTint, lightTint, tileShadowColor, darkTint } = useColorTheme();
  const isOwn = user._id === session.userId();
  const date = toPhoneTime(createdAt.getTime());
  const look = { backgroundColor: isOwn ? lightBlueGreyTint : lightTint, boxShadow: `0 1px 2px ${tileShadowColor}59` };
  return (
    <>
      {isFirstOfDay && <Day date={date} />}
      <View
        role="article"
        aria-label={isOwn ? I18n.t('you') : user.name}
        style={[styles.bubble, isOwn && styles.own, look]}
      >
        {!isOwn && (
          <LabelText numberOfLines={1} style={styles.name}>
            {user.name}
          </LabelText>
        )}
        <ParsedText rules={CONTACT_RULES}>{text}</ParsedText>
        <MyText style={[styles.time, { color: darkTint }]}>{getTimeAsString(date)}</MyText>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  day: { fontSize: 12, fontWeight: 'bold', textAlign: 'center', paddingVertical: 10 },
  bubble: {
    alignSelf: 'flex-start',
    maxWidth: '85%',
    marginVertical: 5,
    marginHorizontal: 10,
    paddingVertical: 5,
    paddingHorizontal: 10,
    borderRadius: 3,
  },
  own: { alignSelf: 'flex-end' },
  name: { fontWeight: 'bold' },
  time: { fontSize: 12, textAlign: 'right' },
});
