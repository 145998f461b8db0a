import { readFileSync } from 'node:fs';

const files = {
  Pretendard: 'pretendard/dist/public/static/Pretendard-',
  PretendardJP: 'pretendard-jp/dist/public/static/PretendardJP-',
} as const;

export type Font = keyof typeof files;

/** The app's own fonts for pictures with writing in them. */
export const fontFaces = (): string =>
  Object.entries(files)
    .flatMap(([family, path]) =>
      (['SemiBold', 'ExtraBold'] as const).map((cut) => {
        const data = readFileSync(require.resolve(`${path}${cut}.otf`)).toString('base64');
        return `@font-face{font-family:${family};font-weight:${cut === 'SemiBold' ? 600 : 800};src:url(data:font/otf;base64,${data})}`;
      }),
    )
    .join('');

type Writing = { font: Font; size: number; color: string; weight?: 600 | 800; middle?: boolean };

export const write = (text: string, x: number, y: number, writing: Writing) =>
  `<text x="${x}" y="${y}" font-family="${writing.font}" font-size="${writing.size}" font-weight="${writing.weight ?? 600}" fill="${writing.color}" letter-spacing="${-writing.size * 0.02}"${writing.middle ? ' text-anchor="middle"' : ''}>${text}</text>`;
