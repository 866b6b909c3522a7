import {
  ACCEPT_ALARM,
  ALARM_RESPONSE_PENDING,
  REJECT_ALARM,
  UNCATEGORIZED_ALARM_CATEGORY,
  UNCATEGORIZED_ALARM_CATEGORY_ID,
} from '../../../core/constants/alarm.ts';
import type { ParticipantResponse } from '../../../model/records/alarm.ts';
import type { AlarmCategory } from '../../../model/records/category.ts';
import type { RootState } from '../../rootReducer.ts';
import { alarmIdSelector } from './alarmId.ts';
import { allAlarmsSelector, missedAlarmsSelector } from './alarmLists.ts';
import { filterByCategory, getAlarmCategoryForAlarm, type AlarmCategoryMap } from './categoryMembership.ts';
import { createSelector } from '../createSelector.ts';
import { isOwnAlarm, type ListedAlarm } from './listedAlarm.ts';

const filterCategories = (categories: AlarmCategoryMap, isWanted: (category: AlarmCategory) => boolean) =>
  Object.fromEntries(Object.entries(categories).filter(([, category]) => isWanted(category)));

/** The user's categories, hidden ones too, and last the one that holds all other alarms. */
export const alarmCategoriesSelector = createSelector(
  [(state) => state.userInfo.alarmCategories],
  (categories): AlarmCategoryMap => ({
    ...filterCategories(categories, ({ id, name }) => Boolean(id && name)),
    [UNCATEGORIZED_ALARM_CATEGORY_ID]: UNCATEGORIZED_ALARM_CATEGORY,
  }),
);

/** The categories that an alarm can be given. */
export const enabledAlarmCategoriesSelector = createSelector([alarmCategoriesSelector], (categories) =>
  filterCategories(categories, ({ id, disabled }) => !disabled && id !== UNCATEGORIZED_ALARM_CATEGORY_ID),
);

export const makeAlarmCategoryForAlarmIdSelector = () =>
  createSelector([alarmCategoriesSelector, alarmIdSelector], getAlarmCategoryForAlarm);

const categoryIdSelector = (_state: RootState, { id }: { id: string }) => id;

export const makeAlarmsInCategorySelector = () =>
  createSelector([allAlarmsSelector, alarmCategoriesSelector, categoryIdSelector], filterByCategory<ListedAlarm>);

const makeMissedAlarmsInCategorySelector = () =>
  createSelector([missedAlarmsSelector, alarmCategoriesSelector, categoryIdSelector], filterByCategory<ListedAlarm>);

export const makeAlarmCategorySummaryDataSelector = () =>
  createSelector([makeAlarmsInCategorySelector(), makeMissedAlarmsInCategorySelector()], (alarms, missedAlarms) => ({
    numAlarms: alarms.length,
    numMissedAlarms: missedAlarms.length,
  }));

const hasResponse = ({ responseStatus }: ListedAlarm, ...responses: ParticipantResponse[]) =>
  responseStatus !== undefined && responses.includes(responseStatus);

// Somebody else's alarm without an answer is in both lists: turning all on accepts it, turning all off declines it.

export const makeAllEnabledAlarmsInCategorySelector = () =>
  createSelector([makeAlarmsInCategorySelector()], (alarms) =>
    alarms.filter((alarm) =>
      isOwnAlarm(alarm) ? alarm.status : hasResponse(alarm, ACCEPT_ALARM, ALARM_RESPONSE_PENDING),
    ),
  );

export const makeAllDisabledAlarmsInCategorySelector = () =>
  createSelector([makeAlarmsInCategorySelector()], (alarms) =>
    alarms.filter((alarm) =>
      isOwnAlarm(alarm) ? !alarm.status : hasResponse(alarm, REJECT_ALARM, ALARM_RESPONSE_PENDING),
    ),
  );
