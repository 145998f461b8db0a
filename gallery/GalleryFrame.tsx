import { useGlobalSearchParams, useRouter } from 'expo-router';
import { useEffect, useState, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { i18n, initI18n } from '@/core/i18n';
import { CountryContext, type Country, type Language } from '@/core/market';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { GlobalLoadingProvider, PopupProvider, TagNotificationProvider } from '@/ui/overlays';
import { MirvoColor } from '@/ui/tokens/colors';

import { galleryMarket, readMarket, type MarketParams } from './market';

const deviceLanguage = Intl.DateTimeFormat().resolvedOptions().locale.slice(0, 2);

function useLanguage(language: Language) {
  const [shown, setShown] = useState<Language>();
  useEffect(() => {
    const change = async () => {
      await (i18n.isInitialized ? i18n.changeLanguage(language) : initI18n(language));
      setShown(language);
    };
    change().catch((error: unknown) => console.error(error));
  }, [language]);
  return shown !== undefined;
}

function Choice<T extends string>(props: {
  label: string;
  options: readonly T[];
  value: T;
  onChange: (value: T) => void;
}) {
  return (
    <View style={styles.choice} role="radiogroup" aria-label={props.label}>
      {props.options.map((option) => (
        <Touchable
          key={option}
          label={option}
          role="radio"
          aria-checked={option === props.value}
          onPress={() => props.onChange(option)}
          style={[styles.option, option === props.value && styles.chosen]}
        >
          <Typography
            variant="caption2LinkSb"
            color={option === props.value ? 'white' : 'black-op-60'}
          >
            {option}
          </Typography>
        </Touchable>
      ))}
    </View>
  );
}

/** In the app's own order, so that one lies over another here as there. */
function Overlays({ children }: PropsWithChildren) {
  return (
    <View style={styles.fill}>
      <GlobalLoadingProvider>
        <PopupProvider>
          <TagNotificationProvider>{children}</TagNotificationProvider>
        </PopupProvider>
      </GlobalLoadingProvider>
    </View>
  );
}

/** Puts the kit's surroundings around every page, and a market and language switch above it. */
export function GalleryFrame({ children }: PropsWithChildren) {
  const router = useRouter();
  const { country, language } = readMarket(useGlobalSearchParams<MarketParams>(), deviceLanguage);
  const isReady = useLanguage(language);
  const choose = (market: Country, lang: Language) => router.setParams({ market, lang });
  const chooseMarket = (next: Country) => choose(next, next === 'JP' ? 'ja' : 'ko');

  if (!isReady) return null;
  return (
    <GestureHandlerRootView style={styles.fill}>
      <SafeAreaProvider>
        <CountryContext.Provider value={galleryMarket(country, language, chooseMarket)}>
          <View style={styles.bar}>
            <Touchable label="Gallery" onPress={() => router.navigate({ pathname: '/' })}>
              <Typography variant="subButtonSb" color="mirvo-purple">
                Gallery
              </Typography>
            </Touchable>
            <View style={styles.choices}>
              <Choice
                label="Market"
                options={['KR', 'JP']}
                value={country}
                onChange={chooseMarket}
              />
              <Choice
                label="Language"
                options={['ko', 'ja']}
                value={language}
                onChange={(next) => choose(country, next)}
              />
            </View>
          </View>
          <Overlays>{children}</Overlays>
        </CountryContext.Provider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, backgroundColor: MirvoColor.White },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    height: 40,
    backgroundColor: MirvoColor.Gray200,
  },
  choices: { flexDirection: 'row', gap: 8 },
  choice: { flexDirection: 'row', borderRadius: 6, backgroundColor: MirvoColor.BlackOp05 },
  option: { paddingHorizontal: 8, paddingVertical: 4, borderRadius: 6 },
  chosen: { backgroundColor: MirvoColor.Gray800 },
});
