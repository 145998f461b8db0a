import type { BottomSheetOperations } from '@/ui/sheets';

import { NearbyMessageComponent } from './NearbyMessageComponent';

type TipQuestion = {
  /** The tip that the user shares now. */
  message?: string;
  /** What the user wrote before the server refused it. */
  draft?: string;
  messageTotalCount?: number;
};

/** Asks for a tip about the neighbourhood, a feature of the Korean market. */
export const askForTip = (
  sheets: Pick<BottomSheetOperations, 'ask'>,
  { message, draft, messageTotalCount }: TipQuestion,
) =>
  sheets.ask<{ action: 'primary'; value: { message: string } }>((choose, close) => ({
    title: '나만 알고 있는 동네 꿀팁은?',
    Body1Component: (
      <NearbyMessageComponent
        prevMessage={message}
        draft={draft}
        messageTotalCount={messageTotalCount}
        onPressDone={(text) => {
          choose({ action: 'primary', value: { message: text } });
          close();
        }}
      />
    ),
  }));
