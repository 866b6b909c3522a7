/** Task lists and their tasks. */
export const tasksTexts = {
  loadingTasks: 'Loading tasks...',
  tasksIntroTitle: 'Tasks and Task Lists',
  tasksIntroDescription:
    'Keep your to-dos beside your alarms.\n\nThis page has one list for everything. Tap "+" for further lists, for example for shopping or a trip.',

  defaultChecklistName: 'untitled',
  otherChecklists: 'Task Lists',
  addTasksToChecklist: 'Add tasks using the input box at the bottom',
  addTasksToDefaultChecklist:
    'Add tasks using the input box at the bottom...or start a new task list by clicking the + button on top right',
  typeToAddTask: 'Type to add task',
  addTask: 'Add task',
  editTask: 'Edit task',

  showCompletedTasks: 'Show Completed Tasks',
  hideCompletedTasks: 'Hide Completed Tasks',
  deleteCompletedTasks: 'Delete Completed Tasks',
  confirmDeleteCompletedTasks: 'Delete Completed Tasks?',
  resetCompletedTasks: 'Reset Completed Tasks',
  confirmResetCompletedTasks: 'Reset Completed Tasks?',
  deleteChecklist: 'Delete Task List',
  confirmDeleteChecklist: 'Delete Task List?',
} as const;
