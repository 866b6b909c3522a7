import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { logEvent } from '../../cloud/FirebaseProxy';
import { I18n } from '../../core/I18n';
import { readNumber } from '../../model/repeat/repeatStrings';
import { HorizontalLine, SeparatorWithTitle } from '../../ui/controls/lines';
import { showAlert } from '../../ui/dialogs/alerts';
import { ScrollPage } from '../../ui/frames/ScrollPage';
import { useEditPage } from '../../ui/frames/useEditPage';
import type { ScreenProps } from '../../ui/navigation/stack';
import { frequencies, isFrequency, startPanel, type Frequency } from './repetition/frequencies';
import { Choice } from './repetition/PanelBlock';
import { panels } from './repetition/panels';

type Draft = { frequency: Frequency; repeat: string };

function report({ frequency, repeat }: Draft): void {
  const { event } = frequencies[frequency];
  const [word = ''] = repeat.split(':');
  if (event) {
    void logEvent(event.name, { repeatString: readNumber(word) ? event.everyN : word });
  }
}

/** The repetitions that need more than a tap: the chosen frequency, and its fields below. */
export function CustomRepetitionScreen({ route }: ScreenProps<'CustomRepetitionScreen'>) {
  const { date, onRepeatChange, ...given } = route.params;
  const start = (frequency: Frequency): Draft => ({ frequency, repeat: startPanel(frequency, given) });
  const [draft, setDraft] = useState(() => (isFrequency(given.repeatType) ? start(given.repeatType) : undefined));

  const save = () => {
    if (!draft) {
      return false;
    }
    const { refuse, write } = frequencies[draft.frequency];
    const refusal = refuse(draft.repeat);
    if (refusal) {
      showAlert(I18n.t(refusal));
      return false;
    }
    const repeat = write(draft.repeat);
    onRepeatChange(draft.frequency, repeat);
    report({ ...draft, repeat });
    return true;
  };
  useEditPage({ isChanged: false, onSave: save });

  const choose = (frequency: Frequency) => {
    if (frequency !== draft?.frequency) {
      setDraft(start(frequency));
    }
  };
  const Panel = draft && panels[draft.frequency];
  return (
    <ScrollPage>
      <SeparatorWithTitle title={I18n.t('frequency')} style={styles.band} />
      {Object.keys(frequencies)
        .filter(isFrequency)
        .map((frequency) => (
          <Fragment key={frequency}>
            <HorizontalLine />
            <Choice
              label={I18n.t(frequency)}
              isChosen={frequency === draft?.frequency}
              onPress={() => choose(frequency)}
            />
          </Fragment>
        ))}
      {Panel && (
        <>
          <SeparatorWithTitle title={I18n.t('configuration')} style={styles.band} />
          <Panel repeat={draft.repeat} date={date} onChange={(repeat) => setDraft({ ...draft, repeat })} />
        </>
      )}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({ band: { textAlign: 'center' } });
