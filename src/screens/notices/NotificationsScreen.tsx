import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { colors } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import { noticeLists, noticesCountSelector } from '../../state/selectors/notices';
import { Touchable } from '../../ui/controls/Touchable';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { Icon, type IconName } from '../../ui/icons/Icon';
import { navigate } from '../../ui/navigation/stack';
import { getHeaderTitle } from '../../ui/routes/routes';
import { MediumText, MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { useTileStyle } from '../../widgets/alarmRows/useTileStyle';

type Card = { route: keyof typeof noticeLists; icon: IconName };

const cards: Card[] = [
  { route: 'MissedAlarmsScreen', icon: 'ic_expired' },
  { route: 'AlarmsNotRespondedToScreen', icon: 'ic_nc_pending_alarms' },
  { route: 'AlarmsWithUnreadChatMessagesScreen', icon: 'ic_nc_chat' },
  { route: 'SystemNotificationsScreen', icon: 'ic_nc_system_notifications' },
];

/** How many there are of one kind, with the way to them. */
function NoticeCard({ route, icon }: Card) {
  const { primary } = useColorTheme();
  const navigation = useNavigation();
  const tileStyle = useTileStyle(styles.card);
  const count = useSelector((state: RootState) => noticeLists[route](state).length);
  if (count === 0) {
    return null;
  }
  const title = getHeaderTitle(route);
  const open = () => {
    navigate(navigation, route);
    void logEvent(UserAnalyticsEvents.TAP_NOTIFICATION, { [UserAnalyticsEventParameters.NOTIFICATION_TYPE]: title });
  };
  return (
    <Touchable onPress={open} style={tileStyle}>
      <Icon name={icon} size={36} />
      <MediumText style={styles.title}>{title}</MediumText>
      <View style={[styles.count, { backgroundColor: primary }]}>
        <MyText style={styles.number}>{count}</MyText>
      </View>
    </Touchable>
  );
}

function NothingNew() {
  const { darkTint } = useColorTheme();
  return (
    <View style={styles.empty}>
      <Icon name="no_notifications" width={240} height={180} />
      <MyText style={{ color: darkTint, textAlign: 'center' }}>{I18n.t('noNotifications')}</MyText>
    </View>
  );
}

/** The fourth tab: everything that waits for the user. */
export function NotificationsScreen() {
  const isEmpty = useSelector((state: RootState) => noticesCountSelector(state) === 0);
  return (
    <AppCanvas>
      <ScrollView contentContainerStyle={styles.page}>
        {isEmpty ? <NothingNew /> : cards.map((card) => <NoticeCard key={card.route} {...card} />)}
      </ScrollView>
    </AppCanvas>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingVertical: 5 },
  /** As high as its text. */
  card: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', alignItems: 'center', gap: 15, padding: 15 },
  title: { flex: 1 },
  count: {
    minWidth: 30,
    minHeight: 30,
    borderRadius: 15,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { color: colors.white, fontWeight: 'bold' },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 40 },
});
