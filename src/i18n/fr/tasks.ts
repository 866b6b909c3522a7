import type { tasksTexts as english } from '../en/tasks.ts';
import type { Translated } from '../TextTable.ts';

export const tasksTexts: Translated<typeof english> = {
  loadingTasks: 'Chargement des tâches...',
  tasksIntroTitle: 'Tâches et listes des tâches',
  tasksIntroDescription:
    'Gardez vos choses à faire à côté de vos alarmes.\n\nCette page contient une liste pour tout. Appuyez sur "+" pour d\'autres listes, par exemple pour les courses ou un voyage.',

  defaultChecklistName: 'sans titre',
  otherChecklists: 'Listes des tâches',
  addTasksToChecklist: 'Ajoutez des tâches avec le champ de saisie en bas',
  addTasksToDefaultChecklist:
    'Ajoutez des tâches avec le champ de saisie en bas... ou commencez une nouvelle liste des tâches avec le bouton + en haut à droite',
  typeToAddTask: 'Écrivez pour ajouter une tâche',
  addTask: 'Ajouter la tâche',
  editTask: 'Modifier la tâche',

  showCompletedTasks: 'Afficher les tâches terminées',
  hideCompletedTasks: 'Masquer les tâches terminées',
  deleteCompletedTasks: 'Supprimer les tâches terminées',
  confirmDeleteCompletedTasks: 'Supprimer les tâches terminées ?',
  resetCompletedTasks: 'Réinitialiser les tâches terminées',
  confirmResetCompletedTasks: 'Réinitialiser les tâches terminées ?',
  deleteChecklist: 'Supprimer la liste des tâches',
  confirmDeleteChecklist: 'Supprimer la liste des tâches ?',
};
