import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { fillForm } from '../../model/editor/fillForm';
import type { Alarm } from '../../model/records/alarm';
import { getAlarmTitle } from '../../model/texts/alarmTitle';
import type { RootState } from '../../state/rootReducer';
import { findOwnAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { Dispatch } from '../../state/store';
import { EntityNotFound } from '../../ui/frames/EntityNotFound';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { findCategoryId } from '../../widgets/rowMenu/alarmActions';
import { AlarmEditor } from './AlarmEditor';
import { saveEditedAlarm } from './saveAlarm';

type Page = ScreenProps<'EditAlarmScreen'>;

function Editor({ stored, navigation, route }: Page & { stored: Alarm }) {
  const dispatch = useDispatch<Dispatch>();
  const categoryId = useSelector((state: RootState) => findCategoryId(state, stored.id));
  const [shown] = useState(() => fillForm(stored, categoryId));
  return (
    <AlarmEditor
      title={getAlarmTitle(stored.type)}
      start={shown}
      edited={{ shown, stored }}
      onSave={(form) => dispatch(saveEditedAlarm(form, shown, { navigation, onClose: route.params.onClose }))}
    />
  );
}

function Missing({ navigation, route }: Page) {
  useEffect(() => {
    void logEvent(UserAnalyticsEvents.ALARM_NOT_FOUND, {
      [UserAnalyticsEventParameters.SOURCE]: 'EditAlarmContainer',
    });
  }, []);
  return <EntityNotFound entityType={I18n.t('entityAlarm')} goBack={() => removeRoute(navigation, route.key)} />;
}

/** The form of an own alarm, as long as there is one. */
export function EditAlarmScreen(props: Page) {
  const { alarmId } = props.route.params;
  const stored = useSelector((state: RootState) => findOwnAlarm(state, alarmId));
  return stored ? <Editor {...props} stored={stored} /> : <Missing {...props} />;
}
