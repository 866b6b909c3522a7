/** What takes text: phones show their keyboard for it. */
export const TEXT_FIELDS =
  'input:not([type=checkbox], [type=radio], [type=range], [type=file]), textarea, [contenteditable=true]';
