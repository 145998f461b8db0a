import type { StatusBarSetting } from './types';

const TAG_NAME = 'theme-color';

const findTag = () => document.querySelector<HTMLMetaElement>(`meta[name="${TAG_NAME}"]`);

function createTag() {
  const tag = document.createElement('meta');
  tag.name = TAG_NAME;
  document.head.append(tag);
  return tag;
}

/** Browsers colour their own bar and pick the text colour by themselves. */
export function setStatusBar({ backgroundColor }: StatusBarSetting): void {
  const color = backgroundColor?.color ?? 'transparent';
  if (color === 'transparent') findTag()?.remove();
  else (findTag() ?? createTag()).content = color;
}
