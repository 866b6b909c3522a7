import type { tasksTexts as english } from '../en/tasks.ts';
import type { Translated } from '../TextTable.ts';

export const tasksTexts: Translated<typeof english> = {
  loadingTasks: 'Aufgaben werden geladen ...',
  tasksIntroTitle: 'Aufgaben und Aufgabenlisten',
  tasksIntroDescription:
    'Behalten Sie neben Ihren Alarmen auch Ihre Aufgaben im Blick.\n\nDiese Seite hat eine Liste für alles. Tippen Sie auf "+" für weitere Listen, zum Beispiel für Einkäufe oder eine Reise.',

  defaultChecklistName: 'ohne Titel',
  otherChecklists: 'Aufgabenlisten',
  addTasksToChecklist: 'Fügen Sie unten im Eingabefeld Aufgaben hinzu',
  addTasksToDefaultChecklist:
    'Fügen Sie unten im Eingabefeld Aufgaben hinzu ... oder beginnen Sie oben rechts mit "+" eine neue Aufgabenliste',
  typeToAddTask: 'Aufgabe eingeben',
  addTask: 'Aufgabe hinzufügen',
  editTask: 'Aufgabe bearbeiten',

  showCompletedTasks: 'Erledigte Aufgaben einblenden',
  hideCompletedTasks: 'Erledigte Aufgaben ausblenden',
  deleteCompletedTasks: 'Erledigte Aufgaben löschen',
  confirmDeleteCompletedTasks: 'Erledigte Aufgaben löschen?',
  resetCompletedTasks: 'Erledigte Aufgaben zurücksetzen',
  confirmResetCompletedTasks: 'Erledigte Aufgaben zurücksetzen?',
  deleteChecklist: 'Aufgabenliste löschen',
  confirmDeleteChecklist: 'Aufgabenliste löschen?',
};
