import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import { useSearchHeader } from '../../ui/frames/useSearchHeader';

/** The search and "Next" of a page on which people are chosen. Both need a contact who uses the app. */
export function usePickerHeader(onNext: () => void) {
  const isEmpty = useSelector(({ contacts }: RootState) => contacts.contacts.length === 0);
  return useSearchHeader({ button: { label: I18n.t('next'), onPress: onNext }, isEmpty });
}
