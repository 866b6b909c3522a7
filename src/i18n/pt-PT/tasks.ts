import type { tasksTexts as english } from '../en/tasks.ts';
import type { Translated } from '../TextTable.ts';

export const tasksTexts: Translated<typeof english> = {
  loadingTasks: 'A carregar tarefas...',
  tasksIntroTitle: 'Tarefas e listas de tarefas',
  tasksIntroDescription:
    'Tenha as suas tarefas ao lado dos seus alarmes.\n\nEsta página tem uma lista para tudo. Toque em "+" para criar outras listas, por exemplo, para compras ou uma viagem.',

  defaultChecklistName: 'sem título',
  otherChecklists: 'Listas de tarefas',
  addTasksToChecklist: 'Adicione tarefas no campo de texto em baixo',
  addTasksToDefaultChecklist:
    'Adicione tarefas no campo de texto em baixo... ou inicie uma nova lista de tarefas com o botão + no canto superior direito',
  typeToAddTask: 'Escreva para adicionar uma tarefa',
  addTask: 'Adicionar tarefa',
  editTask: 'Editar tarefa',

  showCompletedTasks: 'Mostrar tarefas concluídas',
  hideCompletedTasks: 'Ocultar tarefas concluídas',
  deleteCompletedTasks: 'Eliminar tarefas concluídas',
  confirmDeleteCompletedTasks: 'Eliminar tarefas concluídas?',
  resetCompletedTasks: 'Reabrir tarefas concluídas',
  confirmResetCompletedTasks: 'Reabrir tarefas concluídas?',
  deleteChecklist: 'Eliminar lista de tarefas',
  confirmDeleteChecklist: 'Eliminar lista de tarefas?',
};
