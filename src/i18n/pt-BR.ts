import type { Translation } from './en.ts';
import { aboutTexts } from './pt-BR/about.ts';
import { accountTexts } from './pt-BR/account.ts';
import { alarmDetailsTexts } from './pt-BR/alarmDetails.ts';
import { alarmListTexts } from './pt-BR/alarmList.ts';
import { alarmsTexts } from './pt-BR/alarms.ts';
import { answersTexts } from './pt-BR/answers.ts';
import { choosingPeopleTexts } from './pt-BR/choosingPeople.ts';
import { contactsTexts } from './pt-BR/contacts.ts';
import { dialogsTexts } from './pt-BR/dialogs.ts';
import { editorTexts } from './pt-BR/editor.ts';
import { helpTexts } from './pt-BR/help.ts';
import { homeTexts } from './pt-BR/home.ts';
import { noticesTexts } from './pt-BR/notices.ts';
import { organizationsTexts } from './pt-BR/organizations.ts';
import { peopleTexts } from './pt-BR/people.ts';
import { phoneSetupTexts } from './pt-BR/phoneSetup.ts';
import { pushTexts } from './pt-BR/push.ts';
import { refusalsTexts } from './pt-BR/refusals.ts';
import { repetitionTexts } from './pt-BR/repetition.ts';
import { settingsTexts } from './pt-BR/settings.ts';
import { settingsTabTexts } from './pt-BR/settingsTab.ts';
import { tasksTexts } from './pt-BR/tasks.ts';
import { titlesTexts } from './pt-BR/titles.ts';
import { verificationTexts } from './pt-BR/verification.ts';
import { wordsTexts } from './pt-BR/words.ts';

export const ptBR: Translation = {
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
