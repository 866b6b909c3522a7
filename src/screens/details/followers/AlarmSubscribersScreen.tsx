import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { I18n } from '../../../core/I18n';
import type { Contact } from '../../../model/records/people';
import { contactListSelector } from '../../../state/selectors/contacts';
import { CommonStyles } from '../../../ui/CommonStyles';
import { OverlayPanel } from '../../../ui/frames/OverlayPanel';
import { PanelButton } from '../../../ui/frames/PanelButtons';
import { ComponentListView } from '../../../ui/lists/ComponentListView';
import { removeRoute, type ScreenProps } from '../../../ui/navigation/stack';
import { toAvatarSource } from '../../../ui/people/ContactAvatar';
import { ContactLine } from '../../../ui/people/ContactSummary';
import { MediumText, MyText } from '../../../ui/texts/MyText';

const FollowerRow = ({ name, images }: Contact) => (
  <View style={CommonStyles.listItemSummaryContainer}>
    <ContactLine name={name} avatarSource={toAvatarSource(images)} />
  </View>
);

/** Who follows a shared alarm: the user's contacts by name, all others as a number. */
export function AlarmSubscribersScreen({ navigation, route }: ScreenProps<'AlarmSubscribersScreen'>) {
  const { subscribers } = route.params;
  const followers = useSelector(contactListSelector)
    .filter(({ id }) => Object.hasOwn(subscribers, id))
    .sort((a, b) => a.name.localeCompare(b.name));
  const count = Object.keys(subscribers).length - followers.length;
  const title = I18n.t('alarmSubscribers');
  const close = () => removeRoute(navigation, route.key);
  return (
    <OverlayPanel label={title} onEscape={close}>
      <MediumText role="heading" style={styles.title}>
        {title}
      </MediumText>
      <ComponentListView
        component={FollowerRow}
        data={followers}
        keyExtractor={({ id }) => id}
        footer={
          count > 0 ? <MyText style={styles.others}>{I18n.t('otherSubscribersCount', { count })}</MyText> : undefined
        }
        containerStyle={styles.list}
      />
      <PanelButton label={I18n.t('close')} onPress={close} />
    </OverlayPanel>
  );
}

const styles = StyleSheet.create({
  title: { padding: 10, textAlign: 'center' },
  list: { alignSelf: 'stretch', flexGrow: 0 },
  others: { padding: 10 },
});
