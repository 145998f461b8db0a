import * as v from 'valibot';

import { isRoute } from '@/core/navigation/isRoute';

import { Action } from './Action';
import { InvalidRequestError } from './InvalidRequestError';

const nothing = v.unknown();
const record = v.record(v.string(), v.unknown());
const flag = v.boolean();

/** Pages also send null for what they don't have. */
const maybe = <Schema extends v.GenericSchema>(schema: Schema) =>
  v.pipe(
    v.nullish(schema),
    v.transform((value): v.InferOutput<Schema> | undefined => value ?? undefined),
  );

/** For data of which nothing is needed: none at all means the same. */
const orEmpty = <Entries extends v.ObjectEntries>(entries: Entries) =>
  v.pipe(
    v.unknown(),
    v.transform((data) => data ?? {}),
    v.object(entries),
  );

export const route = v.pipe(v.string(), v.check(isRoute, 'Not a route of the app'));
const screen = v.object({ screenName: route, params: maybe(record) });

const style = maybe(v.record(v.string(), v.union([v.string(), v.number()])));
const webAddress = v.pipe(v.string(), v.regex(/^(https?:|data:image\/)/i));
/** Content without a place isn't shown. */
const place = v.nullish(v.string(), '');
const slot = v.picklist(['header', 'body1', 'body2', 'footer']);
const person = v.object({ imageUrl: maybe(v.string()), nickname: v.string() });

const sheet = v.object({
  title: maybe(v.string()),
  description: maybe(v.string()),
  preventClosingUnlessClickButton: maybe(flag),
  primaryButtonLabel: maybe(v.string()),
  primaryButtonLoading: maybe(flag),
  secondaryButtonLabel: maybe(v.string()),
  profile: maybe(v.object({ ...person.entries, position: place })),
  reservedImage: maybe(v.object({ source: v.string(), position: place })),
  image: maybe(
    v.object({
      source: v.union([webAddress, v.object({ uri: webAddress })]),
      style,
      imageStyle: style,
      position: place,
    }),
  ),
  graphic: maybe(v.object({ type: v.string(), style, position: place })),
});

/** The other options of a navigator are components and functions, which no page can send. */
const navigatorOptions = v.object({
  title: v.string(),
  headerShown: flag,
  gestureEnabled: flag,
  fullScreenGestureEnabled: flag,
  gestureDirection: v.picklist(['horizontal', 'vertical']),
  animation: v.picklist([
    'default',
    'fade',
    'fade_from_bottom',
    'flip',
    'ios_from_left',
    'ios_from_right',
    'none',
    'simple_push',
    'slide_from_bottom',
    'slide_from_left',
    'slide_from_right',
  ]),
  statusBarStyle: v.picklist(['auto', 'light', 'dark', 'inverted']),
});

/** One that this navigator doesn't have leaves the others in force. */
function pickNavigatorOptions(wanted: Record<string, unknown>) {
  const known = Object.entries(navigatorOptions.entries).filter(([name, schema]) =>
    v.is(schema, wanted[name]),
  );
  return Object.fromEntries(known.map(([name]) => [name, wanted[name]])) as Partial<
    v.InferOutput<typeof navigatorOptions>
  >;
}

const targets = maybe(v.array(v.string()));
const productPurchase = v.object({ product: record, context: maybe(v.string()) });
const userStates = [
  'sign_up_progressing',
  'active',
  'review',
  'suspended',
  'delete_pending',
] as const;
const reviewStates = [
  'not_set',
  'liveness_image_server_request',
  'liveness_image_requested',
  'liveness_image_rejected',
] as const;

/** A page that doesn't know these takes nothing away from what the app knows. */
const lastingFacts = ['hasCommunityProfile', 'userId', 'profileId', 'gender', 'age'];
const withoutMissingFacts = (session: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(session).filter(
      ([name, value]) => value !== null || !lastingFacts.includes(name),
    ),
  );

/** What each action reads from a request. Whatever else a page sends goes no further. */
const requestSchemas = {
  [Action.NAVIGATION_NAVIGATE]: screen,
  [Action.NAVIGATION_GO_BACK]: nothing,
  [Action.NAVIGATION_CAN_GO_BACK]: nothing,
  [Action.NAVIGATION_PUSH]: screen,
  [Action.NAVIGATION_POP_TO_TOP]: nothing,
  [Action.NAVIGATION_POP]: maybe(v.pipe(v.number(), v.integer(), v.minValue(1))),
  [Action.NAVIGATION_REPLACE]: screen,
  [Action.NAVIGATION_RESET]: v.object({ routes: v.array(screen) }),
  [Action.NAVIGATION_RELOAD]: nothing,
  [Action.NAVIGATION_SET_OPTIONS]: v.pipe(record, v.transform(pickNavigatorOptions)),
  [Action.NATIVE_INFO_ALL_INFO]: nothing,
  [Action.LOGGER_DEBUG]: nothing,
  [Action.BOTTOM_SHEET_OPEN]: sheet,
  [Action.BOTTOM_SHEET_UPDATE]: sheet,
  [Action.BOTTOM_SHEET_CLOSE]: nothing,
  [Action.BOTTOM_SHEET_OPEN_REPORT]: v.object({
    targetUserId: v.number(),
    targetProfileId: v.number(),
    path: v.string(),
  }),
  [Action.BOTTOM_SHEET_OPEN_BLOCK]: v.object({ profileId: v.number(), path: v.string() }),
  [Action.BOTTOM_SHEET_OPEN_PURCHASE]: orEmpty({
    title: maybe(v.string()),
    description: maybe(v.string()),
    primaryButtonLabel: maybe(v.string()),
    primaryButtonLoading: maybe(flag),
    secondaryButtonLabel: maybe(v.string()),
    purchase: maybe(v.object({ position: slot })),
    profile: maybe(v.object({ ...person.entries, position: slot })),
    subscriptionType: maybe(v.picklist(['send_like', 'unlock_profile'])),
    context: maybe(v.string()),
  }),
  [Action.BOTTOM_SHEET_OPEN_SUBSCRIPTION]: v.object({
    type: v.string(),
    primaryButtonLoading: maybe(flag),
  }),
  [Action.BOTTOM_SHEET_OPEN_TEXT_MENU]: v.object({
    title: v.string(),
    textMenuList: v.array(
      v.object({ id: v.string(), label: v.string(), style, disabled: maybe(flag) }),
    ),
  }),
  [Action.BOTTOM_SHEET_OPEN_SEND_LIKE]: v.object({
    title: v.string(),
    description: maybe(v.string()),
    profile: maybe(person),
    point: maybe(v.number()),
    showPoint: maybe(flag),
    showOnboarding: maybe(flag),
  }),
  [Action.BOTTOM_SHEET_OPEN_SEND_SPECIAL_LIKE]: v.object({
    title: v.string(),
    description: maybe(v.string()),
    message: maybe(v.string()),
    profile: maybe(person),
    myProfile: maybe(person),
    point: maybe(v.number()),
    showPoint: maybe(flag),
    buttonLabel: maybe(v.string()),
  }),
  [Action.BOTTOM_SHEET_OPEN_CONSUME_POINT]: v.object({
    title: v.string(),
    description: maybe(v.string()),
    profile: maybe(person),
    point: v.number(),
    buttonTitle: v.string(),
  }),
  [Action.BOTTOM_SHEET_OPEN_LOCATION_PERMISSION]: nothing,
  [Action.BOTTOM_SHEET_OPEN_AREA_OF_ACTIVITY_SELECT]: orEmpty({ geolocation: maybe(v.string()) }),
  [Action.TAG_NOTIFICATION_OPEN]: v.object({
    type: v.picklist(['accent', 'positive', 'negative', 'warn']),
    message: v.string(),
  }),
  [Action.STATUS_BAR_CURRENT_HEIGHT]: nothing,
  [Action.STATUS_BAR_SET_BACKGROUND_COLOR]: v.object({ color: v.string(), animated: maybe(flag) }),
  [Action.STATUS_BAR_SET_HIDDEN]: v.object({
    hidden: flag,
    animation: maybe(v.picklist(['none', 'fade', 'slide'])),
  }),
  [Action.STATUS_BAR_SET_NETWORK_ACTIVITY_INDICATOR_VISIBLE]: v.object({ visible: flag }),
  [Action.STATUS_BAR_SET_TRANSLUCENT]: v.object({ visible: flag }),
  [Action.STATISTICS_LOG]: v.object({ eventName: v.string(), params: maybe(record), targets }),
  [Action.STATISTICS_LOG_PURCHASE]: v.object({
    orderId: v.string(),
    productId: v.string(),
    price: v.number(),
    currency: v.string(),
    receiptDetail: v.string(),
    params: maybe(record),
    signature: maybe(v.string()),
    targets,
  }),
  [Action.STATISTICS_CONVERSION]: v.object({ code: v.string(), targets }),
  [Action.STATISTICS_UPDATE_USER_PROPERTIES]: orEmpty({
    userId: maybe(v.union([v.string(), v.number()])),
    userProperties: maybe(record),
  }),
  [Action.SESSION_GET_CUSTOM_HEADER]: nothing,
  [Action.SESSION_GET_TOKEN]: nothing,
  [Action.SESSION_GET_SESSION]: nothing,
  [Action.SESSION_STORE_SESSION]: v.pipe(
    record,
    v.transform(withoutMissingFacts),
    v.partial(
      v.object({
        accessToken: v.string(),
        refreshToken: v.string(),
        userState: v.picklist(userStates),
        userStateMeta: maybe(v.string()),
        reviewState: maybe(v.picklist(reviewStates)),
        hasCommunityProfile: flag,
        userId: v.number(),
        profileId: v.number(),
        gender: v.picklist(['M', 'F']),
        age: v.number(),
      }),
    ),
  ),
  [Action.SESSION_REVOKE_SESSION]: nothing,
  [Action.SESSION_ROTATE_REFRESH_TOKEN]: nothing,
  [Action.SESSION_REFRESH_SESSION]: orEmpty({ invalidateMessage: v.optional(v.unknown()) }),
  [Action.STORE_PURCHASE]: productPurchase,
  [Action.STORE_SUBSCRIPTION]: productPurchase,
  [Action.VIBRATION_VIBRATE]: v.object({
    pattern: v.union([v.number(), v.array(v.number())]),
    repeat: maybe(flag),
  }),
  [Action.VIBRATION_CANCEL]: nothing,
  [Action.VIBRATION_HAPTIC]: orEmpty({ type: maybe(v.string()) }),
  [Action.PERMISSION_CHECK]: v.object({ permission: v.string() }),
  [Action.PERMISSION_REQUEST]: v.object({
    permission: v.string(),
    rationale: maybe(
      v.object({
        title: v.string(),
        message: v.string(),
        buttonPositive: v.string(),
        buttonNegative: maybe(v.string()),
      }),
    ),
  }),
  [Action.PERMISSION_CHECK_NOTIFICATIONS]: nothing,
  [Action.PERMISSION_REQUEST_NOTIFICATIONS]: orEmpty({ options: maybe(v.array(v.string())) }),
  [Action.PERMISSION_CHECK_MULTIPLE]: v.object({ permissions: v.array(v.string()) }),
  [Action.PERMISSION_REQUEST_MULTIPLE]: v.object({ permissions: v.array(v.string()) }),
  [Action.PERMISSION_OPEN_SETTINGS]: nothing,
  [Action.PERMISSION_CHECK_LOCATION_ACCURACY]: nothing,
  [Action.PERMISSION_REQUEST_LOCATION_ACCURACY]: v.object({
    options: v.object({ purposeKey: v.string() }),
  }),
  [Action.NETWORK_ERROR_CAPTURED]: nothing,
} satisfies Record<Action, v.GenericSchema>;

/** Checked data of each action. */
export type RequestData = {
  [Name in Action]: v.InferOutput<(typeof requestSchemas)[Name]>;
};

/** Throws when the data doesn't fit the action. The error names fields only: values can be secrets. */
export function checkRequestData<Name extends Action>(
  action: Name,
  data: unknown,
): RequestData[Name] {
  const result = v.safeParse(requestSchemas[action], data);
  if (result.success) return result.output as RequestData[Name];
  const faults = result.issues.map((issue) => v.getDotPath(issue) ?? 'data');
  throw new InvalidRequestError(`${action} can't read ${faults.join(', ')}`);
}
