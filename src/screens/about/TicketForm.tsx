import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useStore } from 'react-redux';
import { I18n } from '../../core/I18n';
import { isNewerRelease } from '../../core/isNewerRelease';
import type { RootState } from '../../state/rootReducer';
import { setUserEmail } from '../../state/actions/userInfo';
import type { Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { ActionButton } from '../../ui/controls/ActionButton';
import { showAlert, showNews } from '../../ui/dialogs/alerts';
import { LabelledMultiLineTextInput, LabelledTextInput } from '../../ui/forms/LabelledTextInput';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { removeRoute, type OwnNavigation, type ScreenProps } from '../../ui/navigation/stack';
import { updateApp } from '../../ui/phone/appStore';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { findProblems, sendTicket, ticketKinds, type TicketKind } from './tickets';
import { Waiting } from './Waiting';

const offerUpdate = () =>
  showNews({
    title: '',
    message: I18n.t('updateAppAfterFeedback'),
    buttons: [{ text: I18n.t('later') }, { text: I18n.t('updateNow'), onPress: () => void updateApp() }],
  });

/** What the user writes stays as a draft until it is sent. */
function useTicket(kind: TicketKind, extras: string | undefined) {
  const dispatch = useDispatch<Dispatch>();
  const { getState, subscribe } = useStore<RootState>();
  const navigation = useNavigation<OwnNavigation>();
  const { key } = useRoute();
  const readDraft = () => getState().pendingConversationMessages[kind];
  const [text, setText] = useState(readDraft);
  const [email, setEmail] = useState(() => getState().userInfo.email);
  const [isSending, setSending] = useState(false);
  const isUnderWay = useRef(false);
  const { failure, keepDraft } = ticketKinds[kind];

  // What was sent from here before may come back, refused, while more is written.
  useEffect(() => subscribe(() => setText(getState().pendingConversationMessages[kind])), [subscribe, getState, kind]);

  const send = async (): Promise<void> => {
    setSending(true);
    const isTaken = await dispatch(sendTicket({ kind, text, email, extras }));
    if (!isTaken) {
      setText(readDraft());
      setSending(false);
      return;
    }
    removeRoute(navigation, key);
    if (isNewerRelease(getState().appState.latestRelease)) {
      offerUpdate();
    }
  };

  const submit = async (): Promise<void> => {
    const problems = findProblems({ kind, text, email });
    if (problems.length > 0) {
      showAlert(I18n.t(failure), problems.join('\n'));
    } else if (!isUnderWay.current) {
      isUnderWay.current = true;
      await dispatch(whenOnline(failure, send));
      isUnderWay.current = false;
    }
  };

  return {
    text,
    email,
    isSending,
    submit: () => void submit(),
    changeText(changed: string) {
      setText(changed);
      dispatch(keepDraft(changed));
    },
    changeEmail(changed: string) {
      setEmail(changed);
      dispatch(setUserEmail(changed));
    },
  };
}

type TicketFormProps = { kind: TicketKind; message?: string | undefined; extras?: string | undefined };

/** Writes to the makers of the app. */
function TicketForm({ kind, message, extras }: TicketFormProps) {
  const { darkTint } = useColorTheme();
  const { text, email, isSending, submit, changeText, changeEmail } = useTicket(kind, extras);
  const { label, placeholder } = ticketKinds[kind];
  if (isSending) {
    return <Waiting text={I18n.t('thanksForFeedback')} />;
  }
  return (
    <TilePage>
      {!!message && <MyText style={[styles.message, { color: darkTint }]}>{message}</MyText>}
      <Tile>
        <LabelledMultiLineTextInput
          labelText={I18n.t(label)}
          placeholder={placeholder && I18n.t(placeholder)}
          value={text}
          onValueChange={changeText}
          textInputStyle={styles.text}
        />
      </Tile>
      <Tile>
        <LabelledTextInput
          labelText={I18n.t('emailId')}
          placeholder={I18n.t('enterEmailIdForFeedback')}
          value={email}
          onValueChange={changeEmail}
          keyboardType="email-address"
          autoCapitalize="none"
          textInputProps={{ autoCorrect: false, autoComplete: 'email', onSubmitEditing: submit }}
          style={styles.email}
        />
      </Tile>
      <ActionButton label={I18n.t('submit')} outline={false} onPress={submit} containerStyle={styles.button} />
    </TilePage>
  );
}

export const SendFeedbackScreen = () => <TicketForm kind="feedback" />;

export const ReportProblemScreen = ({ route }: ScreenProps<'ReportProblemScreen'>) => (
  <TicketForm kind="problem" {...route.params} />
);

const styles = StyleSheet.create({
  message: { marginVertical: 10, marginHorizontal: 20 },
  text: { height: 100 },
  email: { borderBottomWidth: 0 },
  button: { margin: 10 },
});
