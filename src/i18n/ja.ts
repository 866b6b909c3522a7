import type { Translation } from './en.ts';
import { aboutTexts } from './ja/about.ts';
import { accountTexts } from './ja/account.ts';
import { alarmDetailsTexts } from './ja/alarmDetails.ts';
import { alarmListTexts } from './ja/alarmList.ts';
import { alarmsTexts } from './ja/alarms.ts';
import { answersTexts } from './ja/answers.ts';
import { choosingPeopleTexts } from './ja/choosingPeople.ts';
import { contactsTexts } from './ja/contacts.ts';
import { dialogsTexts } from './ja/dialogs.ts';
import { editorTexts } from './ja/editor.ts';
import { helpTexts } from './ja/help.ts';
import { homeTexts } from './ja/home.ts';
import { noticesTexts } from './ja/notices.ts';
import { organizationsTexts } from './ja/organizations.ts';
import { peopleTexts } from './ja/people.ts';
import { phoneSetupTexts } from './ja/phoneSetup.ts';
import { pushTexts } from './ja/push.ts';
import { refusalsTexts } from './ja/refusals.ts';
import { repetitionTexts } from './ja/repetition.ts';
import { settingsTexts } from './ja/settings.ts';
import { settingsTabTexts } from './ja/settingsTab.ts';
import { tasksTexts } from './ja/tasks.ts';
import { titlesTexts } from './ja/titles.ts';
import { verificationTexts } from './ja/verification.ts';
import { wordsTexts } from './ja/words.ts';

export const ja: Translation = {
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
