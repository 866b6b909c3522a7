import { useRef, type ComponentRef, type ReactNode } from 'react';
import type { TextInput } from 'react-native';
import { I18n } from '../../../core/I18n';
import { MyText } from '../../../ui/texts/MyText';
import { readCount } from './frequencies';
import { NumberField } from './NumberField';
import { PanelBlock } from './PanelBlock';

type CountBlockProps = {
  /** "week(s)" */
  unit: string;
  /** Empty while another way to repeat is chosen. */
  count: string;
  onChange: (count: string) => void;
  /** A tap beside the number makes room for a new one. */
  isClearedByTap?: boolean;
  autoFocus?: boolean;
  details?: ReactNode;
};

/** "Repeats every [2] week(s)" */
export function CountBlock({ unit, count, onChange, isClearedByTap, autoFocus, details }: CountBlockProps) {
  const field = useRef<ComponentRef<typeof TextInput>>(null);
  const label = I18n.t('repeatEvery');
  const goOn = () => {
    field.current?.focus();
    if (isClearedByTap) {
      onChange('');
    }
  };
  return (
    <PanelBlock isChosen={count !== ''} details={details} onPressBeside={goOn}>
      <MyText>{label}</MyText>
      <NumberField
        ref={field}
        label={`${label} ${unit}`}
        value={count}
        onType={(text) => onChange(readCount(text))}
        autoFocus={autoFocus}
      />
      <MyText>{unit}</MyText>
    </PanelBlock>
  );
}
