import type { Translation } from './en.ts';
import { aboutTexts } from './it/about.ts';
import { accountTexts } from './it/account.ts';
import { alarmDetailsTexts } from './it/alarmDetails.ts';
import { alarmListTexts } from './it/alarmList.ts';
import { alarmsTexts } from './it/alarms.ts';
import { answersTexts } from './it/answers.ts';
import { choosingPeopleTexts } from './it/choosingPeople.ts';
import { contactsTexts } from './it/contacts.ts';
import { dialogsTexts } from './it/dialogs.ts';
import { editorTexts } from './it/editor.ts';
import { helpTexts } from './it/help.ts';
import { homeTexts } from './it/home.ts';
import { noticesTexts } from './it/notices.ts';
import { organizationsTexts } from './it/organizations.ts';
import { peopleTexts } from './it/people.ts';
import { phoneSetupTexts } from './it/phoneSetup.ts';
import { pushTexts } from './it/push.ts';
import { refusalsTexts } from './it/refusals.ts';
import { repetitionTexts } from './it/repetition.ts';
import { settingsTexts } from './it/settings.ts';
import { settingsTabTexts } from './it/settingsTab.ts';
import { tasksTexts } from './it/tasks.ts';
import { titlesTexts } from './it/titles.ts';
import { verificationTexts } from './it/verification.ts';
import { wordsTexts } from './it/words.ts';

export const it: Translation = {
  ...wordsTexts,
  ...tasksTexts,
  ...titlesTexts,
  ...homeTexts,
  ...phoneSetupTexts,
  ...helpTexts,
  ...dialogsTexts,
  ...answersTexts,
  ...repetitionTexts,
  ...alarmsTexts,
  ...alarmListTexts,
  ...alarmDetailsTexts,
  ...editorTexts,
  ...peopleTexts,
  ...choosingPeopleTexts,
  ...contactsTexts,
  ...aboutTexts,
  ...accountTexts,
  ...settingsTexts,
  ...noticesTexts,
  ...settingsTabTexts,
  ...organizationsTexts,
  ...pushTexts,
  ...verificationTexts,
  ...refusalsTexts,
};
