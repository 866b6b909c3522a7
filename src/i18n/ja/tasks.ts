import type { tasksTexts as english } from '../en/tasks.ts';
import type { Translated } from '../TextTable.ts';

export const tasksTexts: Translated<typeof english> = {
  loadingTasks: 'タスクを読み込み中...',
  tasksIntroTitle: 'タスクとタスクリスト',
  tasksIntroDescription:
    'ToDoをアラームと一緒に管理できます。\n\nこのページには、あらゆるタスク用のリストが1つあります。「+」をタップすると、買い物や旅行などのリストを追加できます。',

  defaultChecklistName: '無題',
  otherChecklists: 'タスクリスト',
  addTasksToChecklist: '下の入力欄でタスクを追加してください',
  addTasksToDefaultChecklist:
    '下の入力欄でタスクを追加するか、右上の+ボタンをタップして新しいタスクリストを始めてください',
  typeToAddTask: '入力してタスクを追加',
  addTask: 'タスクを追加',
  editTask: 'タスクを編集',

  showCompletedTasks: '完了したタスクを表示',
  hideCompletedTasks: '完了したタスクを非表示',
  deleteCompletedTasks: '完了したタスクを削除',
  confirmDeleteCompletedTasks: '完了したタスクを削除しますか？',
  resetCompletedTasks: '完了したタスクをリセット',
  confirmResetCompletedTasks: '完了したタスクをリセットしますか？',
  deleteChecklist: 'タスクリストを削除',
  confirmDeleteChecklist: 'タスクリストを削除しますか？',
};
