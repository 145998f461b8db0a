/** Layout constants in points. */
export const Size = {
  Navigation: { HeaderHeight: 44, MainBottomTabHeight: 48 },
  ImageCrop: { width: 1024, height: 1365 },
} as const;
