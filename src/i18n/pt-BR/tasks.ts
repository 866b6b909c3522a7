import type { tasksTexts as english } from '../en/tasks.ts';
import type { Translated } from '../TextTable.ts';

export const tasksTexts: Translated<typeof english> = {
  loadingTasks: 'Carregando tarefas...',
  tasksIntroTitle: 'Tarefas e listas de tarefas',
  tasksIntroDescription:
    'Tenha suas tarefas ao lado dos seus alarmes.\n\nEsta página tem uma lista para tudo. Toque em "+" para criar outras listas, por exemplo, para compras ou uma viagem.',

  defaultChecklistName: 'sem título',
  otherChecklists: 'Listas de tarefas',
  addTasksToChecklist: 'Adicione tarefas no campo de texto abaixo',
  addTasksToDefaultChecklist:
    'Adicione tarefas no campo de texto abaixo... ou comece uma nova lista de tarefas com o botão + no canto superior direito',
  typeToAddTask: 'Digite para adicionar uma tarefa',
  addTask: 'Adicionar tarefa',
  editTask: 'Editar tarefa',

  showCompletedTasks: 'Mostrar tarefas concluídas',
  hideCompletedTasks: 'Ocultar tarefas concluídas',
  deleteCompletedTasks: 'Excluir tarefas concluídas',
  confirmDeleteCompletedTasks: 'Excluir tarefas concluídas?',
  resetCompletedTasks: 'Reabrir tarefas concluídas',
  confirmResetCompletedTasks: 'Reabrir tarefas concluídas?',
  deleteChecklist: 'Excluir lista de tarefas',
  confirmDeleteChecklist: 'Excluir lista de tarefas?',
};
