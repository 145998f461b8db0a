import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Whose words a line of a conversation is: the post's author's, the one's who began it, or somebody else's. */
type Speaker = 'author' | 'beginner' | 'reader';

interface Line {
  speaker: Speaker;
  words: string;
}

interface Thread extends Line {
  replies: Line[];
}

export interface BoardScript {
  title: string;
  content: string;
  /** Where the post proposes to meet. */
  regionCode?: string;
  /** A drawn scene that stands for the post's photo. */
  photo?: string;
  threads: Thread[];
}

const speakers: Record<string, Speaker> = { '>': 'author', '<': 'beginner', '-': 'reader' };

function readScript(text: string): BoardScript {
  const [heading = '', ...lines] = text.trim().split('\n');
  const [, regionCode, title = ''] = /^(?:\[(\d+)\] )?(.*)$/.exec(heading) ?? [];
  const script: BoardScript = { title, content: '', regionCode, threads: [] };
  for (const line of lines) {
    const [, indent, mark = '', words = ''] = /^( *)([-<>]) (.*)$/.exec(line) ?? [];
    const speaker = speakers[mark];
    if (speaker === undefined) {
      const [, photo] = /^photo: (.*)$/.exec(line) ?? [];
      if (photo) script.photo = photo;
      else script.content += `${line}\n`;
    } else if (indent) script.threads.at(-1)?.replies.push({ speaker, words });
    else script.threads.push({ speaker, words, replies: [] });
  }
  return { ...script, content: script.content.trim() };
}

/**
 * The posts of a category, the oldest first. They are written down like this:
 *
 *     # [1113] Title, behind the code of the region where one meets
 *     photo: cat
 *     What the post says.
 *     - A reader's comment
 *       - Another reader's reply
 *       < A reply of the comment's writer
 *       > A reply of the post's author
 */
export const readScripts = (category: string): BoardScript[] =>
  readFileSync(join(__dirname, `${category}.txt`), 'utf8')
    .split(/^# /m)
    .slice(1)
    .map(readScript);
