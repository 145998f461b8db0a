import { Link } from 'expo-router';
import { lazy, type ComponentType } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Typography } from '@/ui/components/Typography';

/**
 * One page a component family: its address, and the component that `pages/<Family>.tsx` exports by
 * default. Pages load when opened, so a fault in one leaves the others working.
 */
export const galleryPages: Record<string, ComponentType> = {
  banners: lazy(() => import('./pages/BannersAndModal')),
  sheets: lazy(() => import('./pages/Sheets')),
  typography: lazy(() => import('./pages/Typography')),
  buttons: lazy(() => import('./pages/Buttons')),
  overlays: lazy(() => import('./pages/Overlays')),
  small: lazy(() => import('./pages/Small')),
  inputs: lazy(() => import('./pages/Inputs')),
  states: lazy(() => import('./pages/States')),
  zoom: lazy(() => import('./pages/Zoom')),
  cells: lazy(() => import('./pages/Cells')),
  ratings: lazy(() => import('./pages/Ratings')),
  device: lazy(() => import('./pages/Device')),
  codes: lazy(() => import('./pages/Codes')),
  lists: lazy(() => import('./pages/Lists')),
  frames: lazy(() => import('./pages/Frames')),
  badges: lazy(() => import('./pages/Badges')),
  cards: lazy(() => import('./pages/Cards')),
  chat: lazy(() => import('./pages/Chat')),
  store: lazy(() => import('./pages/Store')),
  people: lazy(() => import('./pages/People')),
  prompts: lazy(() => import('./pages/Prompts')),
};

export function GalleryIndex() {
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {Object.keys(galleryPages).map((page) => (
        <Link key={page} href={{ pathname: '/[page]', params: { page } }}>
          <Typography variant="bigBody2Sb">{page}</Typography>
        </Link>
      ))}
      <Link href={{ pathname: '/tabs' }}>
        <Typography variant="bigBody2Sb">tabs</Typography>
      </Link>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { padding: 16, gap: 16 } });
