import { MediumText } from '../../ui/texts/MyText';

export function SummaryTitle({ children }: { children: string }) {
  return (
    <MediumText role="heading" style={{ fontWeight: 'bold', paddingTop: 10, paddingBottom: 5, paddingHorizontal: 15 }}>
      {children}
    </MediumText>
  );
}
