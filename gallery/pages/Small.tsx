/*
 * Collects the small building blocks: checkboxes, radios, tooltips, skeleton bars, a dot and the
 * pager. Marks, Tooltips and Pager each keep their own state, so their specimens can be tried
 * without affecting one another. The remaining specimens are fixed drawings.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';

import { useCountry } from '@/core/market';
import { Checkbox } from '@/ui/components/Checkbox';
import { CountryVariant } from '@/ui/components/CountryVariant';
import { Dot } from '@/ui/components/Dot';
import { MirvoPager, type MirvoPagerHandle } from '@/ui/components/MirvoPager';
import { OutlinedButton } from '@/ui/components/OutlinedButton';
import { Radio } from '@/ui/components/Radio';
import { SkeletonBar } from '@/ui/components/SkeletonBar';
import { Tooltip } from '@/ui/components/Tooltip';
import { Touchable } from '@/ui/components/Touchable';
import { Typography } from '@/ui/components/Typography';
import { Icon } from '@/ui/icons/Icon';
import { MirvoColor } from '@/ui/tokens/colors';

import { Sheet, Specimen } from '../Specimen';

/**
 * Keyed by the language from useCountry, and destructured without a fallback, so a language with
 * no entry here would throw on render. The short text is for the tooltip at the top, the long one
 * for the tooltip at the bottom.
 */
const hints = {
  ko: {
    short: '먼저 인사해보세요',
    long: '별점을 남기면 나와 잘 맞는 친구를 더 많이 추천해드려요',
  },
  ja: {
    short: '先にあいさつしてみましょう',
    long: '星をつけると、あなたと相性の良い友達をもっとおすすめします',
  },
};

/**
 * The colours are the pager's data and also its keys, so no colour may appear twice.
 */
const pages = [MirvoColor.MirvoPurpleOp10, MirvoColor.Gray200, MirvoColor.MirvoPurpleOp20];

/**
 * One boolean drives the first four marks, and the second of each pair shows the opposite, so both
 * looks are always visible. The marks get no press handler; pressing, role and checked state for
 * screen readers come from the Touchable around them. The two at size 18 stay checked.
 */
function Marks() {
  const [checked, setChecked] = useState(true);
  // Shared by the checkbox and the radio, so pressing either flips both.
  const toggle = () => setChecked(!checked);
  return (
    <View style={styles.row}>
      <Touchable label="Checkbox" role="checkbox" aria-checked={checked} onPress={toggle}>
        <Checkbox checked={checked} />
      </Touchable>
      <Checkbox checked={!checked} />
      <Touchable label="Radio" role="radio" aria-checked={checked} onPress={toggle}>
        <Radio checked={checked} />
      </Touchable>
      <Radio checked={!checked} />
      <Checkbox checked size={18} />
      <Radio checked size={18} />
    </View>
  );
}

/**
 * Both tooltips hang on the same `visible` flag. The button toggles them together, and a press on
 * the lower one hides the upper one too; the button then brings both back.
 */
function Tooltips() {
  const { lang } = useCountry();
  const { t } = useTranslation();
  const [visible, setVisible] = useState(true);
  const { short, long } = hints[lang];
  return (
    <View style={styles.tooltips}>
      <OutlinedButton onPress={() => setVisible(!visible)}>{t('다시 시도.t')}</OutlinedButton>
      <Tooltip visible={visible} message={short} style={{ top: 46 }} />
      <Tooltip
        visible={visible}
        message={long}
        direction="down"
        arrowOffset="25%"
        duration={600}
        onPress={() => setVisible(false)}
        rightComponent={<Icon name="CloseOutlined" size={16} />}
        bubbleStyle={{ gap: 8 }}
        style={{ bottom: 8 }}
      />
    </View>
  );
}

/**
 * The pager keeps its own position. A button moves it through the ref, and the label follows only
 * when onChangeIndex reports the new page, so `index` is a copy and setting it would not turn a
 * page.
 */
function Pager({ swipeEnabled }: { swipeEnabled: boolean }) {
  const { t } = useTranslation();
  // Null until the pager is mounted, hence the optional call in the button. The target wraps
  // round: from page index 2 of three, (2 + 1) % 3 gives 0, the first page.
  const pager = useRef<MirvoPagerHandle>(null);
  // Counts from zero, while the label adds one: index 0 of three pages reads "1 / 3".
  const [index, setIndex] = useState(0);
  return (
    <View style={styles.pager}>
      <MirvoPager
        ref={pager}
        data={pages}
        keyExtractor={(color) => color}
        swipeEnabled={swipeEnabled}
        onChangeIndex={(page) => setIndex(page.index)}
        renderItem={({ item, index: page }) => (
          <View style={[styles.page, { backgroundColor: item }]}>
            <OutlinedButton
              onPress={() => pager.current?.scrollToIndex({ index: (page + 1) % pages.length })}
            >
              {`${t('다음.t')} ${page + 1}`}
            </OutlinedButton>
          </View>
        )}
      />
      <Typography variant="caption1M">{`${index + 1} / ${pages.length}`}</Typography>
    </View>
  );
}

/**
 * Mounts Pager twice with separate state. The first has swiping turned off, which leaves its
 * buttons as the way to move; the second allows both.
 */
export default function SmallPage() {
  return (
    <Sheet>
      <Specimen name="Checkbox, Radio">
        <Marks />
      </Specimen>
      <Specimen name="Tooltip: up, down with a press">
        <Tooltips />
      </Specimen>
      <Specimen name="SkeletonBar" style={{ gap: 8 }}>
        <SkeletonBar width={104} height={20} />
        <SkeletonBar width="70%" height={20} />
        <View style={styles.ground}>
          <SkeletonBar width={120} height={20} colorMode="dark" borderRadius={10} />
        </View>
      </Specimen>
      <Specimen name="Dot between details" style={styles.row}>
        <Typography variant="caption1M">28</Typography>
        <Dot color={MirvoColor.Black} />
        <CountryVariant
          KR={<Typography variant="caption1M">서울 마포구</Typography>}
          JP={<Typography variant="caption1M">東京都 渋谷区</Typography>}
        />
      </Specimen>
      <Specimen name="MirvoPager, turned by its buttons">
        <Pager swipeEnabled={false} />
      </Specimen>
      <Specimen name="MirvoPager, swiped too">
        <Pager swipeEnabled />
      </Specimen>
    </Sheet>
  );
}

/**
 * The fixed heights matter. The tooltips are offset from the top and bottom edges of a box 190
 * high, and the pager's pages use flex: 1, which needs a parent of limited height to fill.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tooltips: { height: 190, alignItems: 'center' },
  ground: { padding: 12, backgroundColor: MirvoColor.Gray200 },
  pager: { height: 140, gap: 4 },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
