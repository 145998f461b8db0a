type AlertButton = {
  label: string;
  /** "cancel" leaves everything as it is, "destructive" can't be undone. */
  style?: 'cancel' | 'destructive';
  onPress?: () => void;
};

/** The system's own dialog. Without buttons it has one that closes it. */
export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[]) => void;
