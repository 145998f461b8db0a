import { useState } from 'react';

type ChipContent<Id extends string> = { id: Id; name: string };

export type RadioChip<Id extends string = string> = ChipContent<Id> & { isSelected: boolean };

type Choice<Id extends string> = {
  initialData: readonly ChipContent<Id>[];
  initialSelectedId: Id;
};

/** One of several chips is chosen. */
export function useScrollableRadioChips<Id extends string>({
  initialData,
  initialSelectedId,
}: Choice<Id>) {
  const [selectedId, setSelectedId] = useState(initialSelectedId);
  return {
    data: initialData.map((chip): RadioChip<Id> => ({
      ...chip,
      isSelected: chip.id === selectedId,
    })),
    handleChangeSelectedId: ({ id }: { id: Id }) => setSelectedId(id),
  };
}
