import type { tasksTexts as english } from '../en/tasks.ts';
import type { Translated } from '../TextTable.ts';

export const tasksTexts: Translated<typeof english> = {
  loadingTasks: 'Cargando tareas...',
  tasksIntroTitle: 'Tareas y listas de tareas',
  tasksIntroDescription:
    'Ten tus tareas junto a tus alarmas.\n\nEn esta página hay una lista para todo. Pulsa "+" para crear más listas, por ejemplo, para la compra o para un viaje.',

  defaultChecklistName: 'sin título',
  otherChecklists: 'Listas de tareas',
  addTasksToChecklist: 'Añade tareas en el campo de abajo',
  addTasksToDefaultChecklist:
    'Añade tareas en el campo de abajo... o empieza otra lista de tareas con el botón + de arriba a la derecha',
  typeToAddTask: 'Escribe para añadir una tarea',
  addTask: 'Añadir tarea',
  editTask: 'Editar tarea',

  showCompletedTasks: 'Mostrar tareas completadas',
  hideCompletedTasks: 'Ocultar tareas completadas',
  deleteCompletedTasks: 'Borrar tareas completadas',
  confirmDeleteCompletedTasks: '¿Borrar tareas completadas?',
  resetCompletedTasks: 'Restablecer tareas completadas',
  confirmResetCompletedTasks: '¿Restablecer tareas completadas?',
  deleteChecklist: 'Borrar lista de tareas',
  confirmDeleteChecklist: '¿Borrar lista de tareas?',
};
