import { useNavigation, useRoute } from '@react-navigation/native';
import { CommonStyles } from '../ui/CommonStyles';
import { ActionButton } from '../ui/controls/ActionButton';
import { ScreenContainer } from '../ui/frames/ScreenContainer';
import { pop } from '../ui/navigation/stack';
import type { RouteName, TabParams } from '../ui/routes/routeParams';
import { routes } from '../ui/routes/routes';
import { LabelText } from '../ui/texts/MyText';
import { DeletedTrialAlarms } from './DeletedTrialAlarms';
import { NewTrialAlarms } from './NewTrialAlarms';
import { NewPeople } from './NewPeople';
import { TrialAlarm } from './TrialAlarm';
import { TrialSettings } from './TrialSettings';

type Page = { name: RouteName | keyof TabParams; params?: { baseAlarm?: { id: string } }; close: () => void };

/** What the screen will be needed for already. */
function Content({ name, params, close }: Page) {
  switch (name) {
    case 'QuickAlarmScreen':
      return <NewTrialAlarms close={close} />;
    case 'DuplicateAlarmScreen':
      return <TrialAlarm alarmId={params?.baseAlarm?.id ?? ''} />;
    case 'RecentlyDeletedAlarmsScreen':
      return <DeletedTrialAlarms />;
    case 'ContactListScreen':
      return <NewPeople />;
    case 'SettingsScreen':
      return <TrialSettings />;
    default:
      return null;
  }
}

/** Stands where a screen will be. */
export function UnbuiltScreen() {
  const { name, params } = useRoute<{ key: string } & Omit<Page, 'close'>>();
  const navigation = useNavigation();
  const close = () => pop(navigation);
  const hasHeader = !(name in routes) || routes[name as RouteName].hasHeader !== false;
  return (
    <ScreenContainer style={[CommonStyles.center, { gap: 10 }]}>
      <LabelText>{name}</LabelText>
      <Content name={name} params={params} close={close} />
      {!hasHeader && <ActionButton label="Close" onPress={close} />}
    </ScreenContainer>
  );
}
