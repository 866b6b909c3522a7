import type { tasksTexts as english } from '../en/tasks.ts';
import type { Translated } from '../TextTable.ts';

export const tasksTexts: Translated<typeof english> = {
  loadingTasks: 'Загружаем задачи...',
  tasksIntroTitle: 'Задачи и списки задач',
  tasksIntroDescription:
    'Храните дела рядом с сигналами.\n\nНа этой странице есть один список для всего. Нажмите "+", чтобы добавить другие, например для покупок или поездки.',

  defaultChecklistName: 'без названия',
  otherChecklists: 'Списки задач',
  addTasksToChecklist: 'Добавляйте задачи в поле внизу',
  addTasksToDefaultChecklist: 'Добавляйте задачи в поле внизу... или создайте новый список кнопкой + справа вверху',
  typeToAddTask: 'Введите задачу',
  addTask: 'Добавить задачу',
  editTask: 'Изменить задачу',

  showCompletedTasks: 'Показать выполненные задачи',
  hideCompletedTasks: 'Скрыть выполненные задачи',
  deleteCompletedTasks: 'Удалить выполненные задачи',
  confirmDeleteCompletedTasks: 'Удалить выполненные задачи?',
  resetCompletedTasks: 'Сбросить выполненные задачи',
  confirmResetCompletedTasks: 'Сбросить выполненные задачи?',
  deleteChecklist: 'Удалить список задач',
  confirmDeleteChecklist: 'Удалить список задач?',
};
