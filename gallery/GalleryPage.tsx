import { useLocalSearchParams } from 'expo-router';
import { Suspense } from 'react';

import { Typography } from '@/ui/components/Typography';

import { galleryPages } from './GalleryIndex';

export function GalleryPage() {
  const { page } = useLocalSearchParams<{ page: string }>();
  const Page = galleryPages[page];
  if (!Page) return <Typography>No such page: {page}</Typography>;
  return (
    <Suspense fallback={null}>
      <Page />
    </Suspense>
  );
}
