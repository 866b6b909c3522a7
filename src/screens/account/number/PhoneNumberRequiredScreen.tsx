import { ImageWithTextAndButtons } from '../../../ui/frames/ImageWithTextAndButtons';
import { SafeAreaScreenContainer } from '../../../ui/frames/ScreenContainer';
import type { ScreenProps } from '../../../ui/navigation/stack';

/** Says why a feature needs a phone number, and offers to register one. */
export function PhoneNumberRequiredScreen({ route }: ScreenProps<'PhoneNumberRequiredScreen'>) {
  const { textLines, bottomButtons, imageSource } = route.params;
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      <ImageWithTextAndButtons textLines={textLines} bottomButtons={bottomButtons} imageSource={imageSource} />
    </SafeAreaScreenContainer>
  );
}
