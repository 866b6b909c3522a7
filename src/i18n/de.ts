import type { Translation } from './en.ts';
import { aboutTexts } from './de/about.ts';
import { accountTexts } from './de/account.ts';
import { alarmDetailsTexts } from './de/alarmDetails.ts';
import { alarmListTexts } from './de/alarmList.ts';
import { alarmsTexts } from './de/alarms.ts';
import { answersTexts } from './de/answers.ts';
import { choosingPeopleTexts } from './de/choosingPeople.ts';
import { contactsTexts } from './de/contacts.ts';
import { dialogsTexts } from './de/dialogs.ts';
import { editorTexts } from './de/editor.ts';
import { helpTexts } from './de/help.ts';
import { homeTexts } from './de/home.ts';
import { noticesTexts } from './de/notices.ts';
import { organizationsTexts } from './de/organizations.ts';
import { peopleTexts } from './de/people.ts';
import { phoneSetupTexts } from './de/phoneSetup.ts';
import { pushTexts } from './de/push.ts';
import { refusalsTexts } from './de/refusals.ts';
import { repetitionTexts } from './de/repetition.ts';
import { settingsTexts } from './de/settings.ts';
import { settingsTabTexts } from './de/settingsTab.ts';
import { tasksTexts } from './de/tasks.ts';
import { titlesTexts } from './de/titles.ts';
import { verificationTexts } from './de/verification.ts';
import { wordsTexts } from './de/words.ts';

export const de: Translation = {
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
