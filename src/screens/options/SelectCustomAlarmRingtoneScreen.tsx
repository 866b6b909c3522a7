import { useState } from 'react';
import type { AlarmRingtone } from '../../model/records/ringer';
import { SearchField } from '../../ui/forms/SearchField';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { useEditPage } from '../../ui/frames/useEditPage';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { RingtoneRow } from './RingtoneRow';
import { usePreview } from './usePreview';

/** The phone's own music, to ring an alarm with. */
export function SelectCustomAlarmRingtoneScreen({ navigation, route }: ScreenProps<'SelectCustomAlarmRingtoneScreen'>) {
  const { selectedRingtone, onSaveAlarmRingtone, customRingtones } = route.params;
  const [chosen, setChosen] = useState(selectedRingtone);
  const [search, setSearch] = useState<string>();
  const preview = usePreview();

  useEditPage({
    isChanged: false,
    onSave() {
      if (chosen.type !== 'music') {
        return;
      }
      const { label, value, type } = chosen;
      onSaveAlarmRingtone({ label, value, type });
      // The page of the built-in ringtones has had its answer, too.
      const { routes } = navigation.getState();
      const below = routes[routes.findIndex(({ key }) => key === route.key) - 1];
      if (below?.name === 'SelectAlarmRingtoneScreen') {
        removeRoute(navigation, below.key);
      }
    },
    onSearch() {
      preview.stop();
      setSearch((text) => (text === undefined ? '' : undefined));
    },
  });

  const choose = (ringtone: AlarmRingtone) => {
    setChosen(ringtone);
    preview.play(ringtone);
  };
  const wanted = (search ?? '').toLowerCase();
  return (
    <ScreenContainer>
      {search !== undefined && <SearchField text={search} onChange={setSearch} onCancel={() => setSearch(undefined)} />}
      <ComponentListView
        data={customRingtones.filter(({ label }) => label.toLowerCase().includes(wanted))}
        component={RingtoneRow}
        otherProps={{ chosen, onChoose: choose }}
        keyExtractor={({ value }) => value}
        renderSeparator
        separatorStyle={{ marginLeft: 10 }}
      />
    </ScreenContainer>
  );
}
