import type { ComponentType } from 'react';

import { useMyProfile } from '@/core/session';

/**
 * Editors take their starting values as they mount. One that opens ahead of the profile, as by a link,
 * mounts again with it.
 */
export const remountWithProfile = <Props extends object>(
  Editor: ComponentType<Props>,
): ComponentType<Props> =>
  function EditorScreen(props) {
    const { data } = useMyProfile();
    return <Editor key={data ? 'known' : 'unknown'} {...props} />;
  };
