'use dom';
import { EditorContent, useEditor, useEditorState } from '@tiptap/react';
import StarterKit from '@tiptap/starter-kit';
import type { DOMProps } from 'expo/dom';
import { Toolbar, type ToolbarLabels } from './Toolbar';

type NotesEditorProps = {
  /** What it starts with. */
  html: string;
  placeholder: string;
  labels: ToolbarLabels;
  colors: { text: string; hint: string; background: string; primary: string };
  fontFamily?: string | undefined;
  /** Once it takes letters. */
  onReady: () => Promise<void>;
  onChange: (html: string) => Promise<void>;
  dom?: DOMProps;
};

/** Only what the notes view can show, and no signs that turn into something else while they are typed. */
const extensions = [
  StarterKit.configure({
    blockquote: false,
    code: false,
    codeBlock: false,
    heading: false,
    horizontalRule: false,
    strike: false,
    link: { openOnClick: false, autolink: false, linkOnPaste: false },
  }),
];

/** The same editor in a browser and, in a web view, on phones: whatever it needs is handed to it. */
export default function NotesEditor({
  html,
  placeholder,
  labels,
  colors,
  fontFamily = 'system-ui',
  onReady,
  onChange,
}: NotesEditorProps) {
  const editor = useEditor({
    extensions,
    content: html,
    enableInputRules: false,
    enablePasteRules: false,
    editorProps: {
      attributes: {
        role: 'textbox',
        'aria-multiline': 'true',
        'aria-label': placeholder,
        autocapitalize: 'sentences',
        style: 'min-height: 100%; outline: none',
      },
      handleDOMEvents: {
        // Not in `handlePaste`: that would be called again for the text that it pastes.
        paste(view, event) {
          event.preventDefault();
          view.pasteText(event.clipboardData?.getData('text/plain') ?? '');
        },
      },
    },
    onCreate: () => void onReady(),
    onUpdate: ({ editor: changed }) => void onChange(changed.getHTML()),
  });
  const isEmpty = useEditorState({ editor, selector: (state) => state.editor.isEmpty });
  const { text, hint, background, primary } = colors;
  return (
    <div
      className="notes"
      style={{
        position: 'absolute',
        inset: 0,
        display: 'flex',
        flexDirection: 'column',
        color: text,
        background,
        font: `18px/1.4 ${fontFamily}`,
      }}
    >
      <style>{`.notes p { margin: 0 0 4px } .notes ul, .notes ol { margin: 0; padding-left: 28px } .notes a { color: ${primary} }`}</style>
      <div style={{ position: 'relative', flex: 1, overflow: 'auto', padding: 15 }}>
        {isEmpty && <div style={{ position: 'absolute', color: hint, pointerEvents: 'none' }}>{placeholder}</div>}
        <EditorContent editor={editor} style={{ height: '100%' }} />
      </div>
      <Toolbar editor={editor} labels={labels} color={primary} />
    </div>
  );
}
