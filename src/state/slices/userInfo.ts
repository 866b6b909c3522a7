import type { AlarmCategory } from '../../model/records/category.ts';
import type { UserInfo } from '../../model/records/user.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { formatMobileNumber } from '../formatMobileNumber.ts';
import { createReducer } from './createReducer.ts';
import { removeAll, withChanges, without } from './records.ts';

const initialState: UserInfo = {
  name: '',
  countryCode: '',
  cca2: '',
  images: {},
  blockedContacts: [],
  formattedMobileNumberWithCC: '',
  email: '',
  systemAlerts: [],
  alarmsCount: {},
  deviceManufacturer: '',
  joinDate: 0,
  alarmCategories: {},
  deviceOs: '',
};

const setFields = (state: UserInfo, { payload }: { payload: Partial<UserInfo> }) => withChanges(state, payload);

/** Changes one category; one that is not there stays away. */
function changeCategory(state: UserInfo, id: string, change: (category: AlarmCategory) => AlarmCategory): UserInfo {
  const category = state.alarmCategories[id];
  return category
    ? withChanges(state, { alarmCategories: withChanges(state.alarmCategories, { [id]: change(category) }) })
    : state;
}

export const userInfo = createReducer(initialState, {
  [ActionTypes.SET_USER_INFO]: (state, { payload }) => {
    const { name = '', mobileNumber = '', countryCode = '', email, cca2 } = payload;
    return withChanges(state, {
      name,
      mobileNumber,
      countryCode,
      formattedMobileNumberWithCC: formatMobileNumber(countryCode, mobileNumber),
      email: email || state.email,
      cca2,
    });
  },
  [ActionTypes.SET_USER_MOBILE_NUMBER]: (state, { payload: { mobileNumber, countryCode } }) =>
    withChanges(state, {
      mobileNumber,
      countryCode,
      formattedMobileNumberWithCC: formatMobileNumber(countryCode, mobileNumber),
    }),
  [ActionTypes.SET_USER_NAME]: setFields,
  [ActionTypes.SET_USER_EMAIL]: setFields,
  [ActionTypes.SET_USER_AVATAR_IMAGES]: setFields,
  [ActionTypes.DELETE_USER_AVATAR_IMAGES]: (state) => withChanges(state, { images: {} }),
  [ActionTypes.ADD_BLOCKED_CONTACTS]: setFields,
  [ActionTypes.SET_RATE_THE_APP_USER_INFO]: setFields,
  [ActionTypes.SET_ALARMS_COUNT]: setFields,
  [ActionTypes.SET_DEVICE_MANUFACTURER]: setFields,
  [ActionTypes.SET_JOIN_DATE]: setFields,
  [ActionTypes.SET_DEVICE_OS]: setFields,

  [ActionTypes.ADD_SYSTEM_ALERTS]: (state, { payload }) =>
    withChanges(state, { systemAlerts: [...state.systemAlerts, ...payload.systemAlerts] }),
  [ActionTypes.ADD_SYSTEM_ALERT]: (state, { payload: { alert } }) =>
    state.systemAlerts.some(({ id }) => id === alert.id)
      ? state
      : withChanges(state, { systemAlerts: [...state.systemAlerts, alert] }),
  [ActionTypes.REMOVE_SYSTEM_ALERT]: (state, { payload: { id } }) =>
    withChanges(state, { systemAlerts: removeAll(state.systemAlerts, [id]) }),

  [ActionTypes.SET_ALARM_CATEGORIES]: setFields,
  [ActionTypes.CREATE_ALARM_CATEGORY]: (state, { payload: { id, alarmCategory } }) =>
    withChanges(state, { alarmCategories: withChanges(state.alarmCategories, { [id]: alarmCategory }) }),
  [ActionTypes.UPDATE_ALARM_CATEGORY]: (state, { payload: { id, alarmCategory } }) =>
    changeCategory(state, id, (category) => withChanges(category, alarmCategory)),
  [ActionTypes.DELETE_ALARM_CATEGORY]: (state, { payload: { id } }) =>
    withChanges(state, { alarmCategories: without(state.alarmCategories, id) }),
  [ActionTypes.ADD_ALARM_TO_ALARM_CATEGORY]: (state, { payload: { id, alarmId } }) =>
    changeCategory(state, id, (category) => ({ ...category, alarmIds: [...(category.alarmIds ?? []), alarmId] })),
  [ActionTypes.REMOVE_ALARM_FROM_ALARM_CATEGORY]: (state, { payload: { id, alarmId } }) =>
    changeCategory(state, id, (category) =>
      category.alarmIds?.includes(alarmId)
        ? { ...category, alarmIds: category.alarmIds.filter((listed) => listed !== alarmId) }
        : category,
    ),
  [ActionTypes.HIDE_ALARM_CATEGORY]: (state, { payload: { id } }) =>
    changeCategory(state, id, (category) => ({ ...category, disabled: true, alarmIds: [] })),
  [ActionTypes.UNHIDE_ALARM_CATEGORY]: (state, { payload: { id } }) =>
    changeCategory(state, id, (category) => {
      const { disabled: _hidden, ...shown } = category;
      return 'disabled' in category ? shown : category;
    }),
});
