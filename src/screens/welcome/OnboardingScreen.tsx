import { useEffect, useEffectEvent, useRef, useState, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { Touchable } from '../../ui/controls/Touchable';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { Icon } from '../../ui/icons/Icon';
import { useIsStill } from '../../ui/motion';
import type { ScreenProps } from '../../ui/navigation/stack';
import { MediumText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

const PICTURES = ['onboarding1', 'onboarding2', 'onboarding3', 'onboarding4'] as const;
const LAST = PICTURES.length - 1;
const TIME_FOR_A_PAGE = 30_000;

/** What the app is for, in four pictures without words. */
export function OnboardingScreen({ route }: ScreenProps<'OnboardingScreen'>) {
  const { onDone } = route.params;
  const { primary, mediumTint } = useColorTheme();
  const { width } = useWindowDimensions();
  const isStill = useIsStill();
  const pager = useRef<ComponentRef<typeof ScrollView>>(null);
  const [page, setPage] = useState(0);

  const show = (next: number) => pager.current?.scrollTo({ x: next * width, animated: !isStill });
  const goOn = useEffectEvent(() => show(page + 1));
  useEffect(() => {
    const timer = page < LAST ? setTimeout(() => goOn(), TIME_FOR_A_PAGE) : undefined;
    return () => clearTimeout(timer);
  }, [page]);

  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {PICTURES.map((picture, index) => (
          <View key={picture} style={[styles.page, { width }]}>
            <Icon name={picture} width="100%" height="100%" style={styles.picture} />
            {index > 0 && (
              <Touchable aria-label={I18n.t('back')} onPress={() => show(index - 1)} style={styles.arrow}>
                <Icon name="ic_chevron_left" size={28} />
              </Touchable>
            )}
            <Touchable
              aria-label={I18n.t('next')}
              onPress={index < LAST ? () => show(index + 1) : onDone}
              style={[styles.arrow, styles.next]}
            >
              <Icon name="ic_chevron" size={28} />
            </Touchable>
            {index === LAST && (
              <Touchable onPress={onDone} style={styles.start}>
                <MediumText style={{ color: primary }}>{I18n.t('startApp')}</MediumText>
              </Touchable>
            )}
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {PICTURES.map((picture, index) => (
          <View key={picture} style={[styles.dot, { backgroundColor: index === page ? primary : mediumTint }]} />
        ))}
      </View>
    </SafeAreaScreenContainer>
  );
}

const styles = StyleSheet.create({
  page: { height: '100%', flexDirection: 'row', alignItems: 'center' },
  picture: { position: 'absolute' },
  arrow: { padding: 10 },
  next: { marginLeft: 'auto' },
  start: { position: 'absolute', right: 10, bottom: 30, padding: 10 },
  dots: { position: 'absolute', bottom: 10, alignSelf: 'center', flexDirection: 'row', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
