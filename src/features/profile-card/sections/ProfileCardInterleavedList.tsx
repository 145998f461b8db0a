import { Fragment, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import type { ProfileImage } from '@/core/api/records/person';

import { interleave } from './interleave';
import { ProfileCardImageView } from './ProfileCardImageView';

type ProfileCardInterleavedListProps = {
  infoElements: readonly ReactElement[];
  /** All of the person's; the first one stands at the top of the card. */
  images: readonly ProfileImage[];
};

/** The further photos, with what there is to know of the person between them. */
export const ProfileCardInterleavedList = ({
  infoElements,
  images,
}: ProfileCardInterleavedListProps) =>
  interleave(images.slice(1), infoElements).map((entry, index) =>
    'photo' in entry ? (
      <ProfileCardImageView
        key={`image-${index}`}
        path={entry.photo.path}
        containerStyle={entry.gap && styles.gap}
      />
    ) : (
      <Fragment key={`info-${index}`}>{entry.info}</Fragment>
    ),
  );

const styles = StyleSheet.create({ gap: { marginBottom: 24 } });
