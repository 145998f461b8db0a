import { showsEars } from './hair';
import type { Person } from './person';
import { circle, ellipse, fill, group, line, mirrored, path, shade } from './shapes';

export type Expression = 'smile' | 'laugh' | 'calm' | 'beam';

type Look = {
  expression: Expression;
  /** How far the face is turned to the side: the features wander by this much. */
  turn: number;
};

const LASH = '#2B1A1A';

/** The face is drawn around the middle of its eye line. */
function faceOutline(person: Person): string {
  const { cheek, jaw, chin, chinY } = person;
  return path(
    ...['M', -cheek, -20, 'C', -cheek, 62, -jaw, 104, -chin, chinY - 10],
    ...['Q', 0, chinY + 14, chin, chinY - 10],
    ...['C', jaw, 104, cheek, 62, cheek, -20],
    ...['C', cheek, -205, -cheek, -205, -cheek, -20, 'Z'],
  );
}

function eye(person: Person, expression: Expression): string {
  const isWoman = person.gender === 'F';
  if (expression === 'beam') {
    return (
      line('M-22 6C-12-10 12-10 24 4', LASH, isWoman ? 6 : 5) +
      (isWoman ? line('M22 2l7-5', LASH, 4) : '')
    );
  }
  const lid = 'M-23 6C-14-17 10-20 26-4';
  return (
    fill('M-22 5C-14-17 10-20 25-3C18 15-10 17-22 5Z', '#FFFDFB') +
    circle(1, -1, 14.2, person.iris) +
    circle(1, -1, 7, '#140C0C') +
    circle(6, -7, 4.2, '#FFFFFF') +
    circle(-4, 4, 1.8, '#FFFFFF', 0.7) +
    line(lid, LASH, isWoman ? 5.5 : 4.5) +
    (isWoman ? line('M24-5l8-6', LASH, 4) : '') +
    line('M-16-18C-6-27 12-27 25-15', shade(person.skin, -0.35), 2, 0.7) +
    line('M-10 14C-2 17 10 16 18 9', shade(person.skin, -0.3), 1.6, 0.5)
  );
}

function brow(person: Person): string {
  const { browWeight: weight, browArch: arch } = person;
  const isWoman = person.gender === 'F';
  const lift = isWoman ? -47 : -43;
  return fill(
    path(
      ...['M', -25, lift + 1, 'C', -8, lift - arch, 14, lift - arch, 34, lift + 8],
      ...['C', 16, lift - arch + weight, -8, lift - arch + weight + 2, -23, lift + weight],
      ...['C', -28, lift + weight - 1, -29, lift + 2, -25, lift + 1, 'Z'],
    ),
    shade(person.hair, 0.06),
    0.9,
  );
}

function mouth(person: Person, expression: Expression): string {
  const w = person.mouthWidth;
  const dark = shade(person.lip, -0.35);
  if (expression === 'laugh' || expression === 'beam') {
    return (
      fill(
        path('M', -w, 92, 'Q', 0, 99, w, 92, 'C', w - 6, 126, -w + 6, 126, -w, 92, 'Z'),
        '#8E3138',
      ) +
      fill(
        path(
          'M',
          -w + 3,
          93,
          'Q',
          0,
          100,
          w - 3,
          93,
          'Q',
          w - 8,
          108,
          0,
          109,
          'Q',
          -w + 8,
          108,
          -w + 3,
          93,
          'Z',
        ),
        '#FFFFFF',
      ) +
      line(
        path('M', -w, 92, 'Q', 0, 99, w, 92, 'C', w - 6, 126, -w + 6, 126, -w, 92, 'Z'),
        person.lip,
        person.gender === 'F' ? 5 : 3,
      )
    );
  }
  const curve = expression === 'smile' ? 11 : 7;
  const corner = 100 - curve / 2;
  return (
    fill(
      path(
        'M',
        -w,
        corner,
        'C',
        -w / 2,
        93,
        -7,
        88,
        0,
        92,
        'C',
        7,
        88,
        w / 2,
        93,
        w,
        corner,
        'Q',
        0,
        corner + curve,
        -w,
        corner,
        'Z',
      ),
      person.lip,
      0.92,
    ) +
    fill(
      path(
        'M',
        -w + 4,
        corner + 1,
        'Q',
        0,
        corner + curve,
        w - 4,
        corner + 1,
        'C',
        w / 2,
        corner + curve + 11,
        -w / 2,
        corner + curve + 11,
        -w + 4,
        corner + 1,
        'Z',
      ),
      shade(person.lip, 0.14),
    ) +
    line(path('M', -w - 2, corner - 1, 'Q', 0, corner + curve + 1, w + 2, corner - 1), dark, 2.6)
  );
}

function glasses(person: Person): string {
  const gap = person.eyeGap;
  const frame = '#2C2326';
  const lens =
    person.glasses === 'round'
      ? `<circle cx="${gap}" cy="4" r="39" fill="#FFFFFF" fill-opacity=".14" stroke="${frame}" stroke-width="5"/>`
      : `<rect x="${gap - 40}" y="-25" width="80" height="56" rx="17" fill="#FFFFFF" fill-opacity=".14" stroke="${frame}" stroke-width="6"/>`;
  return (
    mirrored(lens + line(path('M', gap + 40, -4, 'L', person.cheek, -10), frame, 4)) +
    line(path('M', -gap + 39, 0, 'Q', 0, -11, gap - 39, 0), frame, 5)
  );
}

export function drawFace(person: Person, look: Look): string {
  const { skin, eyeGap, eyeSize, eyeTilt } = person;
  const skinShade = shade(skin, -0.16);
  const isWoman = person.gender === 'F';
  const near = 1 - Math.abs(look.turn) / 260;
  const eyeAt = (side: 1 | -1) => {
    // The eye on the far side of a turned face looks a little narrower.
    const width = side * eyeSize * (Math.sign(look.turn) === side ? near : 1);
    return group(
      `translate(${side * eyeGap} 0) scale(${width.toFixed(3)} ${eyeSize.toFixed(3)}) rotate(${(-eyeTilt).toFixed(1)})`,
      eye(person, look.expression),
    );
  };
  const ears = showsEars(person.hairStyle)
    ? mirrored(
        ellipse(person.cheek + 3, 14, 15, 27, skin) +
          line(`M${(person.cheek + 6).toFixed(1)} 2q8 8 0 22`, skinShade, 3),
      )
    : '';
  const nose = person.noseLength;
  const features =
    mirrored(
      ellipse(eyeGap + 16, 50, 27, 17, isWoman ? '#F58A83' : '#E88F78', isWoman ? 0.2 : 0.11),
    ) +
    (person.freckles
      ? mirrored(
          circle(48, 44, 2, skinShade) +
            circle(58, 50, 2, skinShade) +
            circle(66, 42, 2, skinShade),
        )
      : '') +
    eyeAt(1) +
    eyeAt(-1) +
    mirrored(group(`translate(${eyeGap} 0)`, brow(person))) +
    fill(
      path(
        'M',
        5,
        nose - 32,
        'C',
        12,
        nose - 14,
        17,
        nose - 2,
        12,
        nose + 5,
        'Q',
        4,
        nose + 9,
        -3,
        nose + 6,
        'Q',
        8,
        nose - 4,
        5,
        nose - 32,
        'Z',
      ),
      skinShade,
      0.75,
    ) +
    line(path('M', -9, nose + 3, 'Q', 0, nose + 11, 9, nose + 3), shade(skin, -0.34), 2.8) +
    mouth(person, look.expression) +
    (person.mole ? circle(person.mole * 44, 78, 2.6, '#6B4234') : '') +
    (person.glasses === 'none' ? '' : glasses(person));
  return (
    ears + fill(faceOutline(person), skin) + group(`translate(${look.turn.toFixed(1)} 0)`, features)
  );
}
