import { StyleSheet } from 'react-native';
import { MediumText, MyText } from '../../ui/texts/MyText';

type StepsProps = { title?: string; steps: readonly string[] };

/** What to do, one thing after another. */
export function Steps({ title, steps }: StepsProps) {
  return (
    <>
      {title !== undefined && (
        <MediumText role="heading" style={styles.title}>
          {title}
        </MediumText>
      )}
      {steps.map((step, index) => (
        <MyText key={index}>{`${index + 1}. ${step}`}</MyText>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ title: { fontWeight: 'bold' } });
