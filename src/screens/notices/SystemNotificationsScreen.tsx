import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { MessageButton, SystemMessage } from '../../model/texts/systemMessages';
import { systemMessagesSelector } from '../../state/selectors/systemMessages';
import type { Dispatch } from '../../state/store';
import { ActionButton } from '../../ui/controls/ActionButton';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { removeRoute, type NavigationHandle, type ScreenProps } from '../../ui/navigation/stack';
import { ParsedText, WEB_ADDRESS_RULE } from '../../ui/texts/ParsedText';
import { pressMessageButton } from './messageDeeds';

const RULES = [WEB_ADDRESS_RULE];

function MessageTile({ message, navigation }: { message: SystemMessage; navigation: NavigationHandle }) {
  const dispatch = useDispatch<Dispatch>();
  const { text, buttons } = message;
  const draw = (button: MessageButton, place: number) => (
    <ActionButton
      key={place}
      label={button.name}
      onPress={() => void dispatch(pressMessageButton(button, message, navigation))}
    />
  );
  const isApart = buttons.length > 2; // the first, so that a narrow phone leaves no other alone in a row
  return (
    <Tile style={styles.tile}>
      <ParsedText rules={RULES}>{text}</ParsedText>
      <View style={[styles.buttons, styles.apart]}>
        {isApart && buttons.slice(0, 1).map(draw)}
        <View style={styles.buttons}>{buttons.slice(Number(isApart)).map(draw)}</View>
      </View>
    </Tile>
  );
}

/** What the app, others and the backend have to tell the user. It closes itself once all is dealt with. */
export function SystemNotificationsScreen({ navigation, route }: ScreenProps<'SystemNotificationsScreen'>) {
  const messages = useSelector(systemMessagesSelector);
  const isEmpty = messages.length === 0;
  useEffect(() => {
    if (isEmpty) {
      removeRoute(navigation, route.key);
    }
  }, [isEmpty, navigation, route.key]);
  return (
    <TilePage>
      {messages.map((message) => (
        <MessageTile key={message.id} message={message} navigation={navigation} />
      ))}
    </TilePage>
  );
}

const styles = StyleSheet.create({
  tile: { padding: 15, gap: 15 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 10, flexGrow: 1 },
  apart: { justifyContent: 'space-between' },
});
