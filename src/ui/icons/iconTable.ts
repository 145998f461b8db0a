/**
 * Every icon of the app on one 24-point grid with one stroke, so that any two of them
 * can stand side by side. A new icon is one line here.
 */
export type IconPart = {
  d: string;
  /** `line` strokes the path, `fill` fills it, `body` does both, `cut` draws over a body. */
  draw: 'line' | 'fill' | 'body' | 'cut';
  width?: number;
  opacity?: number;
  /** Keeps its own colour whatever colour the icon is given. */
  color?: string;
};

type PartOption = Omit<IconPart, 'd' | 'draw'>;

const line = (d: string, option?: PartOption): IconPart => ({ d, draw: 'line', ...option });
const fill = (d: string, option?: PartOption): IconPart => ({ d, draw: 'fill', ...option });
const body = (d: string, option?: PartOption): IconPart => ({ d, draw: 'body', ...option });
const cut = (d: string, option?: PartOption): IconPart => ({ d, draw: 'cut', ...option });

const circle = (cx: number, cy: number, r: number) =>
  `M${cx - r} ${cy}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;

const DISC = circle(12, 12, 9);
const SQUARE =
  'M6.2 4h11.6A2.2 2.2 0 0 1 20 6.2v11.6a2.2 2.2 0 0 1-2.2 2.2H6.2A2.2 2.2 0 0 1 4 17.8V6.2A2.2 2.2 0 0 1 6.2 4z';
const CROSS_IN_DISC = 'm9 9 6 6M15 9l-6 6';
const CHECK_IN_DISC = 'm8.2 12.3 2.6 2.6 5-5.4';
const HEART =
  'M12 20.3 4.4 12.8a4.85 4.85 0 0 1 0-6.9 4.9 4.9 0 0 1 6.9 0l.7.7.7-.7a4.9 4.9 0 0 1 6.9 0 4.85 4.85 0 0 1 0 6.9z';
const SPARK = 'M13.4 3 5.6 13.1h5.2L9.9 21l8.5-10.9h-5.6z';
const STAR = 'M12 3.7l2.6 5.2 5.8.9-4.2 4.1 1 5.8-5.2-2.7-5.2 2.7 1-5.8-4.2-4.1 5.8-.9z';
const THUMB_UP =
  'M7.2 10.6 11 3.5c1.5 0 2.7 1.2 2.7 2.7v3h4.8a2 2 0 0 1 2 2.3l-1 6.6a2 2 0 0 1-2 1.7H7.2z';
const THUMB_DOWN =
  'M7.2 13.4l3.8 7.1c1.5 0 2.7-1.2 2.7-2.7v-3h4.8a2 2 0 0 0 2-2.3l-1-6.6a2 2 0 0 0-2-1.7H7.2z';
const BISCUIT =
  'M9.3 3.8a3 3 0 0 1 5.4 0 3 3 0 0 1 4.3 3.1 3 3 0 0 1 1.6 5.1A3 3 0 0 1 19 17.1a3 3 0 0 1-4.3 3.1 3 3 0 0 1-5.4 0A3 3 0 0 1 5 17.1 3 3 0 0 1 3.4 12 3 3 0 0 1 5 6.9a3 3 0 0 1 4.3-3.1z';
const BISCUIT_HEART = 'M12 15.9l-3.5-3.4a2.15 2.15 0 0 1 3.5-2.5 2.15 2.15 0 0 1 3.5 2.5z';
const SEAL =
  'M8.6 3.7a3.8 3.8 0 0 1 6.8 0 3.8 3.8 0 0 1 4.9 4.9 3.8 3.8 0 0 1 0 6.8 3.8 3.8 0 0 1-4.9 4.9 3.8 3.8 0 0 1-6.8 0 3.8 3.8 0 0 1-4.9-4.9 3.8 3.8 0 0 1 0-6.8 3.8 3.8 0 0 1 4.9-4.9z';
const HOUSE = 'M4 10.4 12 3.8l8 6.6v8a1.8 1.8 0 0 1-1.8 1.8H5.8A1.8 1.8 0 0 1 4 18.4z';
const BUBBLE =
  'M12 4.2c5 0 8.8 3.2 8.8 7.4S17 19 12 19c-.9 0-1.8-.1-2.6-.3L5.6 20.7l.5-3.5c-1.8-1.4-2.9-3.3-2.9-5.6 0-4.2 3.8-7.4 8.8-7.4z';
const BELL =
  'M12 3.6a5.9 5.9 0 0 1 5.9 5.9v3.6l1.6 3a.9.9 0 0 1-.8 1.3H5.3a.9.9 0 0 1-.8-1.3l1.6-3V9.5A5.9 5.9 0 0 1 12 3.6z';
const PIN = 'M12 21c-4.3-4.1-6.9-7.3-6.9-10.7a6.9 6.9 0 0 1 13.8 0c0 3.4-2.6 6.6-6.9 10.7z';
const CARD_BACK = 'M15.5 4.3 18.9 5a1.9 1.9 0 0 1 1.5 2.3l-1.9 9.5';
const CARD_FRONT =
  'M5.6 5.2h7.9a1.9 1.9 0 0 1 1.9 1.9v11a1.9 1.9 0 0 1-1.9 1.9H5.6a1.9 1.9 0 0 1-1.9-1.9v-11a1.9 1.9 0 0 1 1.9-1.9z';
const SMALL_HEART = 'm9.5 15.5-2.7-2.6a1.75 1.75 0 0 1 2.7-2.2 1.75 1.75 0 0 1 2.7 2.2z';
const PERSON_BODY = 'M4.6 20c.6-3.7 3.6-5.9 7.4-5.9s6.8 2.2 7.4 5.9z';
const LOCK_BODY =
  'M6.3 10.6h11.4a1.6 1.6 0 0 1 1.6 1.6v6.4a1.6 1.6 0 0 1-1.6 1.6H6.3a1.6 1.6 0 0 1-1.6-1.6v-6.4a1.6 1.6 0 0 1 1.6-1.6z';
const LOCK_BOW = 'M7.9 10.4V7.9a4.1 4.1 0 0 1 8.2 0v2.5';
const GEAR =
  'M10.3 5.3l.5-2.2h2.4l.5 2.2 1.9.8 1.8-1.3 1.8 1.8-1.3 1.8.8 1.9 2.2.5v2.4l-2.2.5-.8 1.9 1.3 1.8-1.8 1.8-1.8-1.3-1.9.8-.5 2.2h-2.4l-.5-2.2-1.9-.8-1.8 1.3-1.8-1.8 1.3-1.8-.8-1.9-2.2-.5v-2.4l2.2-.5.8-1.9-1.3-1.8 1.8-1.8 1.8 1.3z';
const PENCIL = 'm4 20 .9-4.2L15.7 5a2.3 2.3 0 0 1 3.3 3.3L8.2 19.1z';
const PICTURE_FRAME =
  'M6 4.2h12A1.8 1.8 0 0 1 19.8 6v12a1.8 1.8 0 0 1-1.8 1.8H6A1.8 1.8 0 0 1 4.2 18V6A1.8 1.8 0 0 1 6 4.2z';
const RELOAD = 'M19.4 9.5A8 8 0 1 0 20 12M19.8 4.6v4.9h-4.9';
const CLOCK_HANDS = 'M12 7.3V12l3.1 2';

/** The letters of personality types, thin in a choice and bold in a title. */
const LETTERS = {
  E: 'M16.8 4.5H7.5v15h9.3M7.5 12h8',
  I: 'M8.5 4.5h7M12 4.5v15M8.5 19.5h7',
  N: 'M6.5 19.5v-15l11 15v-15',
  S: 'M17 7.7c-.6-2-2.4-3.2-5-3.2-2.9 0-4.9 1.4-4.9 3.6 0 4.9 10.2 2.9 10.2 7.8 0 2.3-2.2 3.6-5.2 3.6-2.8 0-4.9-1.2-5.5-3.4',
  F: 'M16.8 4.5H7.5v15M7.5 12h8',
  T: 'M6 4.5h12M12 4.5v15',
  P: 'M7.5 19.5v-15h5a4.3 4.3 0 0 1 0 8.6h-5',
  J: 'M16 4.5v10.7a4.3 4.3 0 0 1-8.6 0',
};
const BOLD = { width: 3.4 };

const table = {
  // Direction
  LeftOutlined: [line('M14.8 4.8 7.6 12l7.2 7.2')],
  RightOutlined: [line('M9.2 4.8 16.4 12l-7.2 7.2')],
  RightThinOutlined: [line('M9.2 4.8 16.4 12l-7.2 7.2', { width: 1.5 })],
  IcAngleRegularDown16: [line('M5.5 9.2 12 15.7l6.5-6.5', { width: 2.3 })],
  UpFilled: [body('M12 8.5 17.8 15H6.2z')],
  DownFilled: [body('M12 15.5 6.2 9h11.6z')],
  IcTriangleWhite: [fill('M12 18.5 3 6h18z', { color: '#FCFCFC' })],
  ScrollTopBtn: [
    fill(circle(12, 12, 11.5), { color: '#FCFCFC' }),
    line(circle(12, 12, 11.4), { width: 0.5, color: '#DEDEDE' }),
    line('M12 16.8V7.7M8.3 11.2 12 7.5l3.7 3.7', { width: 1.5 }),
  ],

  // Close, check, add
  CloseOutlined: [line('m5.7 5.7 12.6 12.6M18.3 5.7 5.7 18.3')],
  CloseFilled: [body(DISC), cut(CROSS_IN_DISC)],
  RoundClose: [body(DISC), cut(CROSS_IN_DISC)],
  ResetFilled: [body(DISC), cut(CROSS_IN_DISC)],
  DeleteFilled: [body(DISC), cut(CROSS_IN_DISC)],
  CheckOutlined: [line('m4.8 12.6 4.7 4.7L19.2 7')],
  CircleCompleted: [body(DISC), cut(CHECK_IN_DISC)],
  AgreementCheckbox: [body(SQUARE), cut('m7.8 12.3 2.9 2.9 5.6-6.1', { width: 2.3 })],
  CrossedSquare: [body(SQUARE), cut('m8.6 8.6 6.8 6.8M15.4 8.6l-6.8 6.8', { width: 2.3 })],
  VerifiedCheckBadge: [
    body(SEAL, { color: '#773BEB', width: 1.2 }),
    cut(CHECK_IN_DISC, { width: 2.1 }),
  ],
  PlusOutlined: [line('M12 4.5v15M4.5 12h15')],
  PlusSolid: [line('M12 5v14M5 12h14', { width: 3 })],
  PlusFilled: [body(DISC), cut('M12 8v8M8 12h8')],
  CircleAdd: [line(DISC), line('M12 8v8M8 12h8')],

  // Menu and tools
  MoreOutlined: [line('M12 5.2v0M12 12v0M12 18.8v0', { width: 2.8 })],
  MoreIosOutlined: [line('M5.2 12h0M12 12h0M18.8 12h0', { width: 2.8 })],
  DotdotdotCircle: [body(DISC), cut('M8 12h0M12 12h0M16 12h0', { width: 2.2 })],
  SearchOutlined: [line(circle(10.8, 10.8, 6.8)), line('m15.8 15.8 4.4 4.4')],
  PreferenceOutlined: [
    line('M3.8 7.5h6M15.6 7.5h4.6M3.8 16.5h4.6M14.2 16.5h6'),
    line(circle(12.7, 7.5, 2.7)),
    line(circle(11.3, 16.5, 2.7)),
  ],
  PreferenceFilled: [
    line('M3.8 7.5h6M15.6 7.5h4.6M3.8 16.5h4.6M14.2 16.5h6'),
    body(circle(12.7, 7.5, 2.7)),
    body(circle(11.3, 16.5, 2.7)),
  ],
  SettingOutlined: [line(GEAR), line(circle(12, 12, 3))],
  Pencil: [line(PENCIL), line('m13.6 7.2 3.2 3.2')],
  EditPen: [line(PENCIL), line('M13.5 20h6.7')],
  CopyOutlined: [
    line(
      'M9.8 8.2h8.4a1.6 1.6 0 0 1 1.6 1.6v8.4a1.6 1.6 0 0 1-1.6 1.6H9.8a1.6 1.6 0 0 1-1.6-1.6V9.8a1.6 1.6 0 0 1 1.6-1.6z',
    ),
    line('M15.8 5.3a1.6 1.6 0 0 0-1.6-1.1H5.8a1.6 1.6 0 0 0-1.6 1.6v8.4c0 .7.4 1.3 1.1 1.6'),
  ],
  UploadOutlined: [
    line('M12 15.5V4.2M7.6 8.5 12 4.2l4.4 4.3'),
    line('M4.2 15.6v2.8a1.8 1.8 0 0 0 1.8 1.8h12a1.8 1.8 0 0 0 1.8-1.8v-2.8'),
  ],
  ReloadArrow: [line(RELOAD)],
  ChatInputSend: [body(DISC), cut('M12 16.5v-9M8.2 11.1 12 7.3l3.8 3.8')],
  CommunitySendArrow: [body(DISC), cut('M12 16.5v-9M8.2 11.1 12 7.3l3.8 3.8')],

  // Notices
  InfoOutlined: [line(DISC), line('M12 11.5v4.7'), line('M12 8v0', { width: 2.3 })],
  IcWarningInnermarkFilled: [body(DISC), cut('M12 7.7v4.8'), cut('M12 16v0', { width: 2.3 })],
  NotiBellOutline: [line(BELL), line('M9.6 20a2.6 2.6 0 0 0 4.8 0')],
  ProfileLock: [body(LOCK_BODY), line(LOCK_BOW), cut('M12 14.3v2.2')],
  Loading: [1, 0.9, 0.81, 0.72, 0.63, 0.54, 0.46, 0.38, 0.3, 0.23, 0.16, 0.1].map(
    (opacity, step) => {
      // The brightest spoke leads: twelve turns of 30 degrees chase it round the ring.
      const angle = -Math.PI / 2 - (step * Math.PI) / 6;
      const at = (radius: number) =>
        `${(12 + radius * Math.cos(angle)).toFixed(2)} ${(12 + radius * Math.sin(angle)).toFixed(2)}`;
      return line(`M${at(5.8)}L${at(9.6)}`, { opacity, width: 2 });
    },
  ),
  HeartOverlap: [
    line(
      'M9.3 19 3.7 13.4a3.85 3.85 0 0 1 0-5.4 3.85 3.85 0 0 1 5.4 0l.2.2.2-.2a3.85 3.85 0 0 1 5.4 0 3.85 3.85 0 0 1 0 5.4z',
    ),
    line('M13.5 5.3a3.85 3.85 0 0 1 5.3-.2 3.85 3.85 0 0 1 .3 5.6L17.7 12'),
  ],
  SparkFilled: [body(SPARK, { width: 1.5 })],
  SparkCircleBorder: [
    fill(circle(12, 12, 12), { color: '#FCFCFC' }),
    fill(circle(12, 12, 10.3), { color: '#773BEB' }),
    cut('M12.9 6.5 8 12.8h3.5l-.6 4.7 5.2-6.6h-3.6z', { width: 1 }),
    fill('M12.9 6.5 8 12.8h3.5l-.6 4.7 5.2-6.6h-3.6z', { color: '#FCFCFC' }),
  ],
  OutlineStar: [line(STAR)],
  FilledStar: [body(STAR)],
  RatingUp: [line(THUMB_UP), line('M3.7 10.6v9.2')],
  RatingUpFilled: [body(THUMB_UP), line('M3.7 10.6v9.2')],
  RatingDown: [line(THUMB_DOWN), line('M3.7 13.4V4.2')],
  RatingDownFilled: [body(THUMB_DOWN), line('M3.7 13.4V4.2')],
  RatingDoubleUp: [
    line(
      'M6.5 12.3l3.2-6.1c1.3 0 2.3 1 2.3 2.3v2.6h4.1a1.7 1.7 0 0 1 1.7 2l-.9 5.6a1.7 1.7 0 0 1-1.7 1.5H6.5zM3.5 12.3v7.9',
    ),
    line('M15.5 6.7l.8-2.7M18.7 8.3l2.1-1.8'),
  ],
  RatingDoubleUpFilled: [
    body(
      'M6.5 12.3l3.2-6.1c1.3 0 2.3 1 2.3 2.3v2.6h4.1a1.7 1.7 0 0 1 1.7 2l-.9 5.6a1.7 1.7 0 0 1-1.7 1.5H6.5z',
    ),
    line('M3.5 12.3v7.9M15.5 6.7l.8-2.7M18.7 8.3l2.1-1.8'),
  ],
  AddFriend: [
    line(circle(9.8, 7.7, 3.7)),
    line('M3.2 19.7c.5-3.5 3.2-5.5 6.6-5.5 1.4 0 2.6.3 3.7.9M17.6 13.7v6M14.6 16.7h6'),
  ],
  Pass: [line('m6.2 6.2 11.6 11.6M17.8 6.2 6.2 17.8', { width: 2.6, color: '#FCFCFC' })],
  FaceSmiling: [
    line(DISC),
    line('M8.2 14.2a4.5 4.5 0 0 0 7.6 0'),
    line('M9.2 9.8v0M14.8 9.8v0', { width: 2.3 }),
  ],
  PersonOutlined: [line(circle(12, 7.9, 3.9)), line(PERSON_BODY)],
  PersonFilled: [body(circle(12, 7.9, 3.9)), body(PERSON_BODY)],

  // Tab bar
  HomeOutlined: [line(HOUSE), line('M9.5 20v-4.7a2.5 2.5 0 0 1 5 0V20')],
  HomeFilled: [body(HOUSE), cut('M12 20.3v-4.5', { width: 2.6 })],
  CommunityOutlined: [
    line(circle(8.7, 8.3, 3.4)),
    line('M2.8 19.3c.4-3.4 2.8-5.4 5.9-5.4s5.5 2 5.9 5.4z'),
    line('M15.3 5.1a3.4 3.4 0 0 1 .5 6.5M17.6 14.3c2 .7 3.3 2.5 3.6 5'),
  ],
  CommunityFilled: [
    body(circle(8.7, 8.3, 3.4)),
    body('M2.8 19.3c.4-3.4 2.8-5.4 5.9-5.4s5.5 2 5.9 5.4z'),
    line('M15.3 5.1a3.4 3.4 0 0 1 .5 6.5M17.6 14.3c2 .7 3.3 2.5 3.6 5', { width: 2.3 }),
  ],
  CardOutlined: [line(CARD_FRONT), line(CARD_BACK), line(SMALL_HEART, { width: 1.5 })],
  CardFilled: [body(CARD_FRONT), line(CARD_BACK, { width: 2.3 }), cut(SMALL_HEART, { width: 1.5 })],
  StationOutlined: [line(HEART)],
  StationFilled: [body(HEART)],
  ConnectionOutlined: [line(BUBBLE), line('M8.3 11.7h0M12 11.7h0M15.7 11.7h0', { width: 2.2 })],
  ConnectionFilled: [body(BUBBLE), cut('M8.3 11.7h0M12 11.7h0M15.7 11.7h0', { width: 2.2 })],
  BiscuitEnabledFilled: [fill(BISCUIT + BISCUIT_HEART)],
  BiscuitColored: [
    fill(BISCUIT, { color: '#E3B04D' }),
    line(circle(12, 12, 6.4), { color: '#F3CF83', width: 0.9 }),
    body(BISCUIT_HEART, { color: '#A86A1C', width: 0.8 }),
  ],
  Gallery: [
    line(PICTURE_FRAME),
    line(circle(8.8, 8.9, 1.5)),
    line('m4.6 17.5 4.3-4 2.7 2.4 4-4.3 4 4'),
  ],
  IcCropFill24: [line('M7.2 3v11.8a2 2 0 0 0 2 2H21M3 7.2h11.8a2 2 0 0 1 2 2V21')],
  TimeWhite: [line(DISC, { color: '#FCFCFC' }), line(CLOCK_HANDS, { color: '#FCFCFC' })],
  PhoneOutlined: [
    line(
      'M5.8 3.9h2.7l1.7 4.3-2 1.6a11.5 11.5 0 0 0 6 6l1.6-2 4.3 1.7v2.7a1.9 1.9 0 0 1-2 1.9A15 15 0 0 1 3.9 5.9a1.9 1.9 0 0 1 1.9-2z',
    ),
  ],
  PhoneGreen: [
    body(
      'M5.8 3.9h2.7l1.7 4.3-2 1.6a11.5 11.5 0 0 0 6 6l1.6-2 4.3 1.7v2.7a1.9 1.9 0 0 1-2 1.9A15 15 0 0 1 3.9 5.9a1.9 1.9 0 0 1 1.9-2z',
    ),
  ],
  CommunityLocation: [line(PIN), line(circle(12, 10.3, 2.5))],
  MapCurrentLocationGpsInactive: [
    line(circle(12, 12, 6.5)),
    line('M12 2.8v2.7M12 18.5v2.7M2.8 12h2.7M18.5 12h2.7'),
  ],
  MapCurrentLocationGpsActive: [
    line(circle(12, 12, 6.5)),
    line('M12 2.8v2.7M12 18.5v2.7M2.8 12h2.7M18.5 12h2.7'),
    fill(circle(12, 12, 3.2)),
  ],
  HotSpotFootwear: [
    fill(
      'M8.3 3.5c2.1-.2 3.3 1.7 3.2 4.2-.1 2.1-.9 3.5-.8 5L6.5 13c-.2-1.5-1.3-2.8-1.4-4.9-.1-2.5 1.1-4.4 3.2-4.6zM6.6 14.5l4.2-.3c.2 1.7-.6 2.9-1.9 3-1.3.1-2.2-1-2.3-2.7z',
    ),
    fill(
      'M15.7 6.8c-2.1-.2-3.3 1.7-3.2 4.2.1 2.1.9 3.5.8 5l4.2.3c.2-1.5 1.3-2.8 1.4-4.9.1-2.5-1.1-4.4-3.2-4.6zM17.4 17.8l-4.2-.3c-.2 1.7.6 2.9 1.9 3 1.3.1 2.2-1 2.3-2.7z',
    ),
  ],
  Meet: [
    line(PIN),
    line('m12 13.3-2.4-2.3a1.56 1.56 0 0 1 2.4-2 1.56 1.56 0 0 1 2.4 2z', { width: 1.5 }),
  ],

  // Community and profile sections
  CommunityPost: [
    line(
      'M6 4h12a1.7 1.7 0 0 1 1.7 1.7v12.6A1.7 1.7 0 0 1 18 20H6a1.7 1.7 0 0 1-1.7-1.7V5.7A1.7 1.7 0 0 1 6 4zM8 8.5h8M8 12h8M8 15.5h4.5',
    ),
  ],
  CommunityHangout: [
    line(
      'M5.3 4.2h5.2v4.6a2.6 2.6 0 0 1-5.2 0zM7.9 11.5v8M5.7 19.8h4.4M13.5 7.4h5.2V12a2.6 2.6 0 0 1-5.2 0zM16.1 14.7v4.9M13.9 19.8h4.4',
    ),
  ],
  ReplyThread: [line('M5.5 4.5v6.8a3.7 3.7 0 0 0 3.7 3.7h10M15 10.8l4.2 4.2-4.2 4.2')],
  CornerMark: [line('M6 5v8.2A2.8 2.8 0 0 0 8.8 16H18', { width: 1.5 })],
  MessageArrow: [fill('M1 0h22L13.9 15.4a2.2 2.2 0 0 1-3.8 0z')],
  PromptMessage: [line(BUBBLE), line('M8.3 10h7.4M8.3 13.3h4.6')],
  CardOverlap: [line(CARD_FRONT), line(CARD_BACK)],
  HomeSimple: [line(HOUSE)],
  ShapesMenu: [
    line(circle(7.3, 7.3, 3.3)),
    line('M13.5 4h6.6v6.6h-6.6zM7.3 13.4l3.7 6.6H3.6zM16.8 13.2l3.6 3.6-3.6 3.6-3.6-3.6z'),
  ],

  // Basic information of a profile
  ProfileHeight: [
    line('M15.3 3.7 20.3 8.7 8.7 20.3 3.7 15.3zM12.6 6.4l2 2M9.7 9.3l2.8 2.8M6.8 12.2l2 2'),
  ],
  ProfileJob: [
    line(
      'M5.3 8h13.4a1.7 1.7 0 0 1 1.7 1.7v8.2a1.7 1.7 0 0 1-1.7 1.7H5.3a1.7 1.7 0 0 1-1.7-1.7V9.7A1.7 1.7 0 0 1 5.3 8zM8.7 7.8V6a1.6 1.6 0 0 1 1.6-1.6h3.4A1.6 1.6 0 0 1 15.3 6v1.8M3.8 13.2h16.4',
    ),
  ],
  ProfileEducation: [
    line(
      'M12 5 2.8 9.6 12 14.2l9.2-4.6zM6.5 11.7v4.6c1.5 1.5 3.4 2.3 5.5 2.3s4-.8 5.5-2.3v-4.6M21.2 9.6v5.2',
    ),
  ],
  ProfileReligion: [
    line(
      'M12 3.4c1.7 1.9 2.5 3.1 2.5 4.3a2.5 2.5 0 0 1-5 0c0-1.2.8-2.4 2.5-4.3zM8.5 12.700h7v5.800h-7zM5.5 20.5h13',
    ),
  ],
  ProfileSmoking: [
    line(
      'M3.5 14.5h13v4.2h-13zM12.5 14.7v3.8M19.8 14.5v4.2M16.5 11.5c0-2.5-3.3-2-3.3-4.2M19.8 11.5c0-4-3.5-3.2-3.5-6.7',
    ),
  ],
  ProfileDrink: [line('M5 4.5h14l-7 8.5zM12 13v6.7M8 20h8M7.5 7.5h9')],

  // Personality types
  MbtiE: [line(LETTERS.E)],
  MbtiI: [line(LETTERS.I)],
  MbtiN: [line(LETTERS.N)],
  MbtiS: [line(LETTERS.S)],
  MbtiF: [line(LETTERS.F)],
  MbtiT: [line(LETTERS.T)],
  MbtiP: [line(LETTERS.P)],
  MbtiJ: [line(LETTERS.J)],
  MbtiManualE: [line(LETTERS.E, BOLD)],
  MbtiManualI: [line(LETTERS.I, BOLD)],
  MbtiManualN: [line(LETTERS.N, BOLD)],
  MbtiManualS: [line(LETTERS.S, BOLD)],
  MbtiManualF: [line(LETTERS.F, BOLD)],
  MbtiManualT: [line(LETTERS.T, BOLD)],
  MbtiManualP: [line(LETTERS.P, BOLD)],
  MbtiManualJ: [line(LETTERS.J, BOLD)],
} satisfies Record<string, IconPart[]>;

export type IconName = keyof typeof table;

export const iconTable: Record<IconName, IconPart[]> = table;

export const isIconName = (name: string): name is IconName => Object.hasOwn(table, name);
