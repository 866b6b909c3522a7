import { useState } from 'react';
import isEqual from 'react-fast-compare';
import { useDispatch, useStore } from 'react-redux';
import { pickChanges } from '../../model/records/compare';
import type { NotificationSettings } from '../../model/records/user';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { changeSetting } from '../../sync/user/settingChanges';
import { ScrollPage } from '../../ui/frames/ScrollPage';
import { useEditPage } from '../../ui/frames/useEditPage';
import { ExplainedSwitch } from './ExplainedRow';

/** Which kinds of notices others may send to the user's phones. */
export function SelectNotificationSettingsScreen() {
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  const [before] = useState(() => getState().userSettings.notificationSettings);
  const [settings, setSettings] = useState({ ...before });

  useEditPage({
    isChanged: !isEqual(settings, before),
    onSave() {
      const { notificationSettings } = getState().userSettings;
      dispatch(changeSetting('notificationSettings', { ...notificationSettings, ...pickChanges(before, settings) }));
    },
    backKeyDiscards: true,
  });

  return (
    <ScrollPage>
      {(Object.keys(settings) as (keyof NotificationSettings)[]).map((kind) => (
        <ExplainedSwitch
          key={kind}
          label={kind}
          explanation={`${kind}TooltipMessage`}
          value={settings[kind]}
          onChange={(isOn) => setSettings((now) => ({ ...now, [kind]: isOn }))}
        />
      ))}
    </ScrollPage>
  );
}
