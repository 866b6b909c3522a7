import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { ExistingUserRegistrationEntryPoints } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { findByName } from '../../core/Utils';
import type { RootState } from '../../state/rootReducer';
import { sortedGroupListSelector } from '../../state/selectors/groups';
import type { Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { Fab } from '../../ui/controls/Fab';
import { ImageWithTextAndButtons } from '../../ui/frames/ImageWithTextAndButtons';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { useSearchHeader } from '../../ui/frames/useSearchHeader';
import { showExistingUserRegistrationScreen } from '../../ui/navigation/openers';
import { navigate, type ScreenProps } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { GroupList } from './GroupRow';

/** The last row can be drawn up from under the round button. */
const roomBelow = <View style={{ height: 100 }} />;

function FoundGroups({ searchText }: { searchText: string }) {
  const groups = useSelector((state: RootState) => sortedGroupListSelector(state));
  const found = findByName(groups, searchText);
  return found.length > 0 ? (
    <GroupList groups={found} searchText={searchText} footer={roomBelow} />
  ) : (
    <MyText style={styles.message}>{I18n.t('noSearchResultsFound', { type: 'groups' })}</MyText>
  );
}

/** All groups of the user, also those that the user is in no more. */
export function GroupListScreen({ navigation }: ScreenProps<'GroupListScreen'>) {
  const dispatch = useDispatch<Dispatch>();
  const hasNumber = useSelector(({ userInfo }: RootState) => userInfo.mobileNumber !== '');
  const hasGroups = useSelector(({ groups }: RootState) => groups.groups.length > 0);
  const { searchText, searchField } = useSearchHeader();

  if (!hasNumber) {
    const { GROUP_LIST_SCREEN } = ExistingUserRegistrationEntryPoints;
    const register = () => showExistingUserRegistrationScreen(navigation, GROUP_LIST_SCREEN);
    return (
      <ImageWithTextAndButtons
        imageSource="quorel_family"
        textLines={[I18n.t('phoneNumberRequiredGroupListHeaderText')]}
        bottomButtons={{ text: I18n.t('register'), onPress: register }}
      />
    );
  }
  const create = () => void dispatch(whenOnline('cantAddNewGroup', () => navigate(navigation, 'NewGroupScreen')));
  if (!hasGroups) {
    return (
      <ImageWithTextAndButtons
        imageSource="create_first_group"
        textLines={[I18n.t('whyCreateNewGroup')]}
        bottomButtons={{ text: I18n.t('createGroup'), onPress: create }}
      />
    );
  }
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      {searchField}
      <FoundGroups searchText={searchText} />
      <Fab label={I18n.t('newGroup')} choices={[{ label: I18n.t('newGroup'), icon: 'ic_group', onPress: create }]} />
    </SafeAreaScreenContainer>
  );
}

const styles = StyleSheet.create({ message: { flex: 1, textAlign: 'center', margin: 20 } });
