import type { ComponentProps } from 'react';

import { CommonSafeAreaView } from '@/ui/components/CommonSafeAreaView';
import { MirvoColor } from '@/ui/tokens/colors';
import { CommonWebView } from '@/ui/web-view/CommonWebView';

type LivenessWebPageProps = Pick<ComponentProps<typeof CommonWebView>, 'onInitializeWebBridge'> & {
  path: string;
  /** Lets the page film the user's face without a question or a press in between. */
  hasCamera?: boolean;
  /** For the page that shows the camera's picture, which fills the screen. */
  isBlack?: boolean;
};

const cameraSettings = {
  javaScriptEnabled: true,
  mediaCapturePermissionGrantType: 'grant',
  mediaPlaybackRequiresUserAction: false,
  allowsInlineMediaPlayback: true,
} as const;

const black = { backgroundColor: MirvoColor.Black };

/** A page of the face check. It leads on to the next one by itself, through the bridge. */
export const LivenessWebPage = ({
  path,
  hasCamera = false,
  isBlack = false,
  onInitializeWebBridge,
}: LivenessWebPageProps) => (
  <CommonSafeAreaView edges={isBlack ? ['top', 'bottom'] : ['top']} style={isBlack && black}>
    <CommonWebView
      source={{ uri: path }}
      style={isBlack && black}
      onInitializeWebBridge={onInitializeWebBridge}
      {...(hasCamera && cameraSettings)}
    />
  </CommonSafeAreaView>
);
