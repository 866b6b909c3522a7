import type { tasksTexts as english } from '../en/tasks.ts';
import type { Translated } from '../TextTable.ts';

export const tasksTexts: Translated<typeof english> = {
  loadingTasks: '할 일을 불러오는 중...',
  tasksIntroTitle: '할 일과 할 일 목록',
  tasksIntroDescription:
    "할 일을 알람과 함께 관리하세요.\n\n이 페이지에는 모든 할 일을 담는 목록이 하나 있습니다. '+'를 탭하면 장보기나 여행 등을 위한 목록을 추가할 수 있습니다.",

  defaultChecklistName: '제목 없음',
  otherChecklists: '할 일 목록',
  addTasksToChecklist: '아래 입력란에서 할 일을 추가하세요',
  addTasksToDefaultChecklist: '아래 입력란에서 할 일을 추가하거나 오른쪽 위의 + 버튼을 눌러 새 할 일 목록을 시작하세요',
  typeToAddTask: '입력하여 할 일 추가',
  addTask: '할 일 추가',
  editTask: '할 일 편집',

  showCompletedTasks: '완료된 할 일 표시',
  hideCompletedTasks: '완료된 할 일 숨기기',
  deleteCompletedTasks: '완료된 할 일 삭제',
  confirmDeleteCompletedTasks: '완료된 할 일을 삭제하시겠습니까?',
  resetCompletedTasks: '완료된 할 일 초기화',
  confirmResetCompletedTasks: '완료된 할 일을 초기화하시겠습니까?',
  deleteChecklist: '할 일 목록 삭제',
  confirmDeleteChecklist: '할 일 목록을 삭제하시겠습니까?',
};
