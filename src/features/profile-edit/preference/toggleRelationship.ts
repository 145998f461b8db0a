type Toggle = { name: string; stored: readonly string[]; offered: readonly string[] };

/** The dating style with one relationship more, or less: its other words come first and stay as they are. */
export const toggleRelationship = ({ name, stored, offered }: Toggle): string[] => [
  ...stored.filter((word) => !offered.includes(word)),
  ...offered.filter((word) => stored.includes(word) !== (word === name)),
];
