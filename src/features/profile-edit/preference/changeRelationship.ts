type Change = {
  name: string;
  isWanted: boolean;
  stored: readonly string[];
  offered: readonly string[];
};

/** The dating style with or without a relationship: its other words come first and stay as they are. */
export const changeRelationship = ({ name, isWanted, stored, offered }: Change): string[] => [
  ...stored.filter((word) => !offered.includes(word)),
  ...offered.filter((word) => (word === name ? isWanted : stored.includes(word))),
];
