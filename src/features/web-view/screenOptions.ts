import type { ParamValue } from '@/core/navigation/routeParams';

const headerTypes = ['default', 'float', 'none'] as const;
const backButtonTypes = ['back', 'close'] as const;

type HeaderType = (typeof headerTypes)[number];
type BackButtonType = (typeof backButtonTypes)[number];

export type WebViewOptions = {
  /** Absolute, or a path of the web front end. */
  uri: string;
  backButtonType: BackButtonType;
  title?: string;
  headerType?: HeaderType;
  showHeaderComponent?: boolean;
  showProgress?: boolean;
};

const pick = <Choice extends string>(choices: readonly Choice[], value: ParamValue) =>
  choices.find((choice) => choice === value);

const toText = (value: ParamValue) => (value == null ? undefined : String(value));

const toFlag = (value: ParamValue) => (typeof value === 'boolean' ? value : undefined);

/** Links from outside open web views too, so nothing about the parameters is certain. */
export const readScreenOptions = (
  params: Record<string, ParamValue>,
  backButtonType: BackButtonType,
): WebViewOptions => ({
  uri: toText(params.uri) ?? '',
  backButtonType: pick(backButtonTypes, params.backButtonType) ?? backButtonType,
  title: toText(params.title),
  headerType: pick(headerTypes, params.headerType),
  showHeaderComponent: toFlag(params.showHeaderComponent),
  showProgress: toFlag(params.showProgress),
});
