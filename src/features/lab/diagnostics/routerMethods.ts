import { ScreenName } from '@/core/navigation/ScreenName';

/** Operations that lead to a route and take options. */
const targetMethods = ['navigate', 'push', 'replace', 'dismissTo'] as const;
type TargetMethod = (typeof targetMethods)[number];

export const methods = [
  'navigate',
  'push',
  'replace',
  'back',
  'dismiss',
  'dismissTo',
  'dismissAll',
  'canGoBack',
  'canDismiss',
  'setParams',
  'reset',
] as const;
type Method = (typeof methods)[number];

export const isTargetMethod = (method: Method): method is TargetMethod =>
  targetMethods.some((each) => each === method);

export const targetGroups = [
  { title: '(active)', targets: [ScreenName.RatingTabScreen] },
  { title: '(review)', targets: [ScreenName.WaitingForApproval] },
  { title: '(sign_up_progressing)', targets: [ScreenName.LoginScreen] },
  { title: '(suspended)', targets: [ScreenName.SuspensionOfUseScreen] },
  { title: '(delete_pending)', targets: [ScreenName.DeleteAccountPendingScreen] },
  {
    title: 'Root Level',
    targets: [
      ScreenName.TolvaneProfileCardScreen,
      ScreenName.ModalCommonWebViewScreen,
      ScreenName.LabScreen,
      ScreenName.RouterTestLabScreen,
    ],
  },
];

export type RouterTest = {
  method: Method;
  target: string;
  /** Keeps the first screen of the target's group beneath it. */
  withAnchor: boolean;
  /** Stacks no second screen of the same route. */
  dangerouslySingular: boolean;
  count: string;
  preset: string;
  paramKey: string;
  paramValue: string;
};

/** The options that are on, or nothing when all are off. */
export function getOptions({ withAnchor, dangerouslySingular }: RouterTest) {
  if (!withAnchor && !dangerouslySingular) return undefined;
  return {
    ...(withAnchor && { withAnchor }),
    ...(dangerouslySingular && { dangerouslySingular }),
  };
}

/** The call that the test will make, as code. */
export function getPreviewLabel(test: RouterTest): string {
  const { method } = test;
  if (isTargetMethod(method)) {
    const options = getOptions(test);
    const tail = options ? `, ${JSON.stringify(options)}` : '';
    return `router.${method}("${test.target}"${tail})`;
  }
  switch (method) {
    case 'dismiss':
      return `router.dismiss(${test.count || '1'})`;
    case 'reset':
      return `localReset(${test.preset})`;
    case 'setParams':
      return `router.setParams({ ${test.paramKey}: "${test.paramValue}" })`;
    default:
      return `router.${method}()`;
  }
}
