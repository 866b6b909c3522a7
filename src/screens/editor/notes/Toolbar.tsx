import { useEditorState, type Editor } from '@tiptap/react';

const LISTS = '<path d="M9.5 6h11M9.5 12h11M9.5 18h11"/>';

/** In the order in which they stand, each on a grid of 24. */
const drawings = {
  keyboard:
    '<rect x="3" y="5" width="18" height="10.5" rx="2.5"/><path d="M6.8 8.8h.1M10.3 8.8h.1M13.8 8.8h.1M17.2 8.8h.1M8.5 12h7M9.8 18.8 12 21l2.2-2.2"/>',
  bold: '<path d="M7.5 5h5a3.4 3.4 0 0 1 0 6.8h-5zM7.5 11.8h6a3.6 3.6 0 0 1 0 7.2h-6z" stroke-width="2.8"/>',
  italic: '<path d="M10 5h7M7 19h7M13.8 5l-3.6 14"/>',
  underline: '<path d="M7 4.5V11a5 5 0 0 0 10 0V4.5M6 20h12"/>',
  bulletList: `${LISTS}<path d="M4.5 6h.1M4.5 12h.1M4.5 18h.1" stroke-width="3"/>`,
  orderedList: `${LISTS}<path d="M3.8 4.6 5 4v4M3.8 11h2L3.8 14h2M3.8 17h2l-1 1.3a1 1 0 1 1-1 1.5" stroke-width="1.4"/>`,
};

type Action = keyof typeof drawings;

export type ToolbarLabels = Record<Action, string>;

const actions: Record<Action, (editor: Editor) => unknown> = {
  keyboard: (editor) => (editor.isFocused ? editor.commands.blur() : editor.commands.focus()),
  bold: (editor) => editor.chain().focus().toggleBold().run(),
  italic: (editor) => editor.chain().focus().toggleItalic().run(),
  underline: (editor) => editor.chain().focus().toggleUnderline().run(),
  bulletList: (editor) => editor.chain().focus().toggleBulletList().run(),
  orderedList: (editor) => editor.chain().focus().toggleOrderedList().run(),
};

const names = Object.keys(drawings) as Action[];

type ToolbarProps = { editor: Editor; labels: ToolbarLabels; color: string };

/** What is on at the cursor stands in a frame. */
export function Toolbar({ editor, labels, color }: ToolbarProps) {
  const active = useEditorState({
    editor,
    selector: (state) => names.filter((name) => state.editor.isActive(name)).join(),
  }).split(',');
  return (
    <div role="toolbar" style={{ display: 'flex', justifyContent: 'space-around', padding: 4 }}>
      {names.map((name) => {
        const isOn = active.includes(name);
        return (
          <button
            key={name}
            type="button"
            aria-label={labels[name]}
            aria-pressed={name === 'keyboard' ? undefined : isOn}
            onMouseDown={(event) => event.preventDefault()} // or the text would lose the cursor
            onClick={() => actions[name](editor)}
            style={{
              width: 48,
              height: 48,
              padding: 0,
              color,
              background: 'none',
              border: `1px solid ${isOn ? color : 'transparent'}`,
              borderRadius: 10,
            }}
          >
            <svg
              width="24"
              height="24"
              viewBox="0 0 24 24"
              fill="none"
              stroke="currentColor"
              strokeWidth="2"
              strokeLinecap="round"
              strokeLinejoin="round"
              style={{ display: 'block', margin: 'auto' }}
              dangerouslySetInnerHTML={{ __html: drawings[name] }}
            />
          </button>
        );
      })}
    </div>
  );
}
