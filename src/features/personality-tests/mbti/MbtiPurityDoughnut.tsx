import { StyleSheet, View, type TransformsStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { MbtiChip } from '@/ui/components/MbtiChip';
import { Typography } from '@/ui/components/Typography';
import type { ColorInput } from '@/ui/tokens/colorToken';

import { mbtiResultStyles } from './mbtiResultStyles';

const SIZE = 196;
const RADIUS = 66;
const LENGTH = 2 * Math.PI * RADIUS;

export type MbtiPurity = {
  mbti: string;
  subMbti?: string;
  /** The main type's share in percent. */
  purity: number;
  onClickSubMbti: () => void;
};

const ring = {
  cx: SIZE / 2,
  cy: SIZE / 2,
  r: RADIUS,
  fill: 'none',
  strokeWidth: 64,
};

type ShareLabelProps = {
  percent: number;
  color: ColorInput;
  /** Where on the ring, in degrees from the top. */
  angle: number;
  moveX?: number;
  moveY?: number;
};

function ShareLabel({ percent, color, angle, moveX = 0, moveY = 0 }: ShareLabelProps) {
  const upright: TransformsStyle['transform'] = [
    { rotate: `${-angle}deg` },
    { translateX: moveX },
    { translateY: moveY },
  ];
  return (
    <View style={[styles.layer, { transform: [{ rotate: `${angle}deg` }] }]}>
      <Typography variant="subButtonSb" color={color} align="center" style={{ transform: upright }}>
        {`${percent}%`}
      </Typography>
    </View>
  );
}

/** The main type's share begins at the top and runs clockwise; the sub type has the rest. */
export function MbtiPurityDoughnut({ mbti, subMbti, purity, onClickSubMbti }: MbtiPurity) {
  const main = mbtiResultStyles[mbti];
  if (!main) return null;

  const isSplit = purity < 100;
  const subPercent = 100 - purity;
  const sub = subMbti ? mbtiResultStyles[subMbti] : undefined;
  return (
    <View style={styles.block}>
      <View style={styles.drawing}>
        <Svg aria-hidden width={SIZE} height={SIZE} viewBox={`0 0 ${SIZE} ${SIZE}`}>
          <Circle {...ring} stroke={(sub ?? main).color} />
          <Circle
            {...ring}
            stroke={main.color}
            strokeDasharray={[(LENGTH * purity) / 100, (LENGTH * subPercent) / 100]}
            strokeDashoffset={LENGTH / 4}
          />
        </Svg>
        {isSplit ? (
          <ShareLabel
            percent={purity}
            color={main.text}
            angle={purity * 1.8}
            moveX={7}
            moveY={purity > 50 ? 7 : 0}
          />
        ) : (
          <ShareLabel percent={purity} color={main.text} angle={0} moveY={-7} />
        )}
        {isSplit && sub && (
          <ShareLabel
            percent={subPercent}
            color={main.text}
            angle={-subPercent * 1.8}
            moveX={subPercent >= 50 ? -7 : -3.5}
            moveY={subPercent >= 50 ? 0 : -7}
          />
        )}
      </View>
      <View style={styles.chips}>
        <MbtiChip mbti={mbti} theme="unique" size="md" />
        {isSplit && subMbti ? (
          <MbtiChip mbti={subMbti} theme="unique" size="md" onPress={onClickSubMbti} />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: 24 },
  drawing: { width: SIZE, height: SIZE },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', paddingTop: 32 },
  chips: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
});
