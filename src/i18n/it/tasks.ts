import type { tasksTexts as english } from '../en/tasks.ts';
import type { Translated } from '../TextTable.ts';

export const tasksTexts: Translated<typeof english> = {
  loadingTasks: 'Caricamento attività...',
  tasksIntroTitle: 'Attività ed elenchi',
  tasksIntroDescription:
    'Le cose da fare accanto agli allarmi.\n\nQuesta pagina ha un elenco per tutto. Toccare "+" per altri elenchi, ad esempio per la spesa o per un viaggio.',

  defaultChecklistName: 'senza titolo',
  otherChecklists: 'Elenchi attività',
  addTasksToChecklist: 'Aggiungere attività con il campo in basso',
  addTasksToDefaultChecklist:
    'Aggiungere attività con il campo in basso... o iniziare un nuovo elenco toccando il pulsante + in alto a destra',
  typeToAddTask: "Scrivi per aggiungere un'attività",
  addTask: 'Aggiungi attività',
  editTask: 'Modifica attività',

  showCompletedTasks: 'Mostra attività completate',
  hideCompletedTasks: 'Nascondi attività completate',
  deleteCompletedTasks: 'Elimina attività completate',
  confirmDeleteCompletedTasks: 'Eliminare le attività completate?',
  resetCompletedTasks: 'Ripristina attività completate',
  confirmResetCompletedTasks: 'Ripristinare le attività completate?',
  deleteChecklist: 'Elimina elenco attività',
  confirmDeleteChecklist: "Eliminare l'elenco attività?",
};
