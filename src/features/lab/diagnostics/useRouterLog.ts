import { useState } from 'react';

const longestLog = 30;

const timeOfDay = () =>
  new Date().toLocaleTimeString('ko-KR', {
    hour: '2-digit',
    minute: '2-digit',
    second: '2-digit',
    hourCycle: 'h23',
  });

/** The newest lines, the last one on top. */
export function useRouterLog() {
  const [lines, setLines] = useState<string[]>([]);
  const addLine = (text: string) => {
    const line = `[${timeOfDay()}] ${text}`;
    setLines((before) => [line, ...before].slice(0, longestLog));
  };
  return { lines, addLine };
}
