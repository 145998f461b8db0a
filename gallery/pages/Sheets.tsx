/*
 * Offers a button for each kind of bottom sheet and prints what the last one answered as JSON at
 * the top. SheetsPage reads the route parameters and sets up the local server and both sheet
 * providers. Beneath them SheetList picks the texts for the current language and collects the
 * openers from two hooks, adding the simple sheets itself. Every group is drawn by Openers, and
 * answers flow back through the `show` callback into one state.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useCountry } from '@/core/market';
import { useMyProfile } from '@/core/session';
import { askForReview } from '@/features/explore/detail/askForReview';
import { askForTip } from '@/features/nearby/message/askForTip';
import { askForArea } from '@/features/profile-edit/preference/askForArea';
import { askForPoints } from '@/people/points/askForPoints';
import { askForLike } from '@/people/sheets/askForLike';
import { askForSpark } from '@/people/sheets/askForSpark';
import { OutlinedButton } from '@/ui/components/OutlinedButton';
import { Typography } from '@/ui/components/Typography';
import {
  BottomSheetProvider,
  pauseBetweenSheets,
  SimpleBottomSheetProvider,
  useBottomSheet,
  useSimpleBottomSheet,
} from '@/ui/sheets';
import { openTextMenu } from '@/ui/sheets/openTextMenu';
import { useLocationPermissionSheet } from '@/ui/sheets/useLocationPermissionSheet';
import { MirvoColor } from '@/ui/tokens/colors';

import { LocalServer } from '../LocalServer';
import { Sheet, Specimen } from '../Specimen';
import { sheetTexts, type SheetTexts } from './sheetTexts';

/**
 * All of these come from the route and may be absent. Without `server` the portraits have no URL,
 * and without `token` the profile query is not enabled.
 */
type Params = { server?: string; token?: string; userId?: string; profileId?: string };

/** What the last sheet answered stands at the top of the page. */
type Show = (answer: unknown) => void;

/**
 * The name is both the button's label and its React key, so it must be unique within a group. The
 * result is `unknown` because some openers return a promise and others nothing.
 */
type Opener = [name: string, open: () => unknown];

/**
 * Without a server this gives undefined, not a broken address that begins with the word
 * "undefined".
 */
const portrait = (server?: string) =>
  server ? `${server}/photo/portrait/KR-F-100020-0.svg` : undefined;

/**
 * Builds the sheets that are described by plain options. Nothing is awaited here: a sheet makes
 * itself known through its onClose, which writes a fixed word to the page.
 */
function useOptionSheets(texts: SheetTexts, show: Show): Opener[] {
  const { open, close, forceClose, update } = useBottomSheet();
  // The handler returns true at once. The server example further down gives the same answer late,
  // so the two can be compared.
  const ok = { label: texts.ok, onPress: () => true };
  const onClose = () => show('onClose');
  // Spread first in the entries below, so that a key written after it wins. The last entry relies
  // on this: its own onClose replaces this one and opens a second sheet, which then reports as
  // usual.
  const plain = { title: texts.short, description: texts.long, onClose };
  return [
    ['two buttons', () => open({ ...plain, primaryButton: ok, secondaryButton: ok })],
    [
      'replaced in place after 1 s',
      () => {
        // This sheet has its own closing message, so the page tells whether being replaced counts
        // as a close for the first sheet.
        open({ title: texts.short, primaryButton: ok, onClose: () => show('the first closed') });
        // The timer is independent of the first sheet. If that one is dismissed within the second,
        // the next still opens, but then nothing is being replaced.
        setTimeout(() => open({ ...plain, Body2Component: <Block />, primaryButton: ok }), 1000);
      },
    ],
    [
      'closed by its button alone',
      () => open({ ...plain, preventClosingUnlessClickButton: true, primaryButton: ok }),
    ],
    [
      'asks the server for 2 s',
      () =>
        open({
          ...plain,
          primaryButton: {
            label: texts.ok,
            // Resolves with true after 2000 ms, like a slow request, which leaves time to watch
            // how the sheet behaves while its button is waiting.
            onPress: () => new Promise((done) => setTimeout(() => done(true), 2000)),
          },
          secondaryButton: ok,
        }),
    ],
    [
      'loading for 2 s',
      () => {
        // Keeps the label and handler of `ok` and adds the loading flag, so the sheet starts out
        // busy.
        open({ ...plain, primaryButton: { ...ok, loading: true } });
        // Passes the same button without the flag. Title, description and onClose are not
        // repeated, as this is an update of the open sheet and not a new one.
        setTimeout(() => update({ primaryButton: ok }), 2000);
      },
    ],
    [
      'higher than the screen',
      () => open({ ...plain, Body2Component: <Block height={900} />, primaryButton: ok }),
    ],
    [
      'scrollable',
      () =>
        open({
          ...plain,
          scrollable: true,
          Body2Component: <Block height={900} />,
          primaryButton: ok,
          secondaryButton: ok,
        }),
    ],
    [
      'closed before it is up',
      () => {
        // Both calls run in the same tick, so the close request arrives before the sheet has had a
        // frame to appear. A pause between them would turn this into an ordinary close.
        open(plain);
        close();
      },
    ],
    [
      'followed by the next sheet',
      async () => {
        // Opens the sheet that is about to be taken away. The steps that follow depend on their
        // order: pause, close by force, pause, open the next.
        open({ ...plain, primaryButton: ok });
        // Lets the first sheet get going before it is closed; otherwise this would repeat the
        // example above, where closing comes at once.
        await pauseBetweenSheets();
        forceClose();
        // Keeps the close and the next open apart, so the new sheet is not requested while the old
        // one has only just been told to go.
        await pauseBetweenSheets();
        open({ title: texts.short, onClose });
      },
    ],
    [
      'opened by onClose',
      () => open({ ...plain, onClose: () => open({ title: texts.short, onClose }) }),
    ],
  ];
}

/**
 * Builds the sheets that have a function of their own. Most of these functions take the `sheets`
 * handle and return a promise, which `answer` waits for. The text menu reports through onSuccess
 * instead, and the location permission sheet reports nothing to the page.
 */
function useTypedSheets(texts: SheetTexts, show: Show, params: Params): Opener[] {
  const sheets = useBottomSheet();
  const describeLocationPermission = useLocationPermissionSheet();
  const profile = { imageUrl: portrait(params.server), nickname: texts.name };
  // Common base of the like, spark and points sheets. Each spreads it and adds its own fields,
  // such as point: 30 for the priced like, so a change here reaches all of them.
  const like = { title: texts.like, description: texts.likeNote, profile };
  // Receives a promise that is already running and shows its value. If it rejects, `show` is not
  // called and the previous answer stays on the page.
  const answer = async (result: Promise<unknown>) => show(await result);
  return [
    ['like, free', () => answer(askForLike(sheets, like))],
    [
      'like, priced, first time',
      () =>
        answer(askForLike(sheets, { ...like, showPoint: true, point: 30, showOnboarding: true })),
    ],
    [
      'spark',
      () =>
        answer(
          askForSpark(sheets, {
            ...like,
            myProfile: profile,
            buttonLabel: texts.ok,
            showPoint: true,
            point: 50,
          }),
        ),
    ],
    ['points', () => answer(askForPoints(sheets, { ...like, point: 30, buttonTitle: texts.ok }))],
    [
      'text menu',
      () =>
        openTextMenu(sheets, {
          title: texts.short,
          textMenuList: [
            { id: 'first', label: texts.ok },
            { id: 'off', label: texts.name, disabled: true },
            { id: 'last', label: texts.danger, style: { color: MirvoColor.NotiRed } },
          ],
          // Shows only the id, for example "last" for the red entry.
          onSuccess: ({ id }) => show(id),
        }),
    ],
    ['area', () => answer(askForArea(sheets, { geolocation: texts.area }))],
    [
      'tag review, edited',
      () =>
        answer(
          askForReview(sheets, {
            title: `🚲 ${texts.name}`,
            category: 'interest',
            mode: 'edit',
            prevRating: 3,
          }),
        ),
    ],
    ['location permission', () => void sheets.open(describeLocationPermission())],
    ['neighbourhood tip', () => answer(askForTip(sheets, { messageTotalCount: 12345 }))],
  ];
}

/**
 * Filler of a known height: 120 by default, 900 to outgrow a screen, 60 for list rows. It is a
 * const declared below the hooks that use it, which works because they touch it only when called,
 * after the module has loaded.
 */
const Block = ({ height = 120, name = 'Body2Component' }) => (
  <View style={[styles.block, { height }]}>
    <Typography>{name}</Typography>
  </View>
);

/**
 * Draws one group of buttons. The opener itself is the press handler, so it is passed the press
 * event, which the openers here ignore by taking no parameter.
 */
function Openers({ name, openers }: { name: string; openers: Opener[] }) {
  return (
    <Specimen name={name} style={styles.openers}>
      {openers.map(([label, open]) => (
        <OutlinedButton key={label} size="small" onPress={open} textStyle={styles.opener}>
          {label}
        </OutlinedButton>
      ))}
    </Specimen>
  );
}

/**
 * Has to be rendered below both providers, since it uses their hooks. The two opener hooks are
 * called inside the JSX, so those lines must not be made conditional: React needs the same hooks
 * in the same order on every render.
 */
function SheetList({ params }: { params: Params }) {
  const texts = sheetTexts[useCountry().lang];
  // Starts as an empty string, which prints as a pair of quotes. An answer of undefined prints
  // nothing, because JSON.stringify returns undefined for it.
  const [answer, setAnswer] = useState<unknown>('');
  const simple = useSimpleBottomSheet();
  // Called for its effect alone, as the returned value is not read here.
  useMyProfile({ enabled: params.token !== undefined });
  return (
    <Sheet>
      <Typography testID="answer">{JSON.stringify(answer)}</Typography>
      <Openers name="Typed sheets" openers={useTypedSheets(texts, setAnswer, params)} />
      <Openers name="Option sheets" openers={useOptionSheets(texts, setAnswer)} />
      <Openers
        name="Simple sheets"
        openers={[
          [
            'fits its content',
            () => simple.open({ title: texts.short, ContentComponent: <Block /> }),
          ],
          [
            'two heights',
            () =>
              simple.open({
                title: texts.short,
                snapPoints: ['60%', '90%'],
                ContentComponent: (
                  <ScrollView>
                    {Array.from({ length: 12 }, (_, index) => (
                      <Block key={index} height={60} name={`${index + 1}`} />
                    ))}
                  </ScrollView>
                ),
              }),
          ],
        ]}
      />
    </Sheet>
  );
}

/**
 * Sets up the providers one level above SheetList, because a component cannot read a context that
 * it provides itself.
 */
export default function SheetsPage() {
  const params = useLocalSearchParams<Params>();
  return (
    <LocalServer server={params.server} token={params.token}>
      <BottomSheetProvider>
        <SimpleBottomSheetProvider>
          <SheetList params={params} />
        </SimpleBottomSheetProvider>
      </BottomSheetProvider>
    </LocalServer>
  );
}

const styles = StyleSheet.create({
  openers: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  opener: { fontSize: 13 },
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    margin: 16,
    borderRadius: 12,
    backgroundColor: MirvoColor.Gray200,
  },
});
