import type Cropper from 'react-easy-crop';
import type { Area } from 'react-easy-crop';
import { useState } from 'react';

import type { CropRequest } from './types';

/** What the user has chosen; the area lies on the picture as it stands after turning. */
export type Crop = { area: Area; rotation: number };

type CropWindowProps = CropRequest & {
  Cropper: typeof Cropper;
  onCancel: () => void;
  onConfirm: (crop: Crop) => void;
};

const css = `
.cropper { box-sizing: border-box; display: flex; flex-direction: column; width: 100vw; height: 100dvh;
  max-width: none; max-height: none; margin: 0; padding: 0; border: 0; color: #fff; background: #0f0f0f;
  font: 16px/1.4 PretendardMedium, system-ui, sans-serif; }
.cropper header { display: flex; align-items: center; justify-content: space-between; min-height: 52px; }
.cropper h2 { margin: 0; font: 18px/1.4 PretendardBold, system-ui, sans-serif; }
.cropper section { position: relative; flex: 1; }
.cropper footer { display: flex; justify-content: center; padding: 12px 0 calc(12px + env(safe-area-inset-bottom)); }
.cropper button { min-width: 72px; min-height: 44px; padding: 0 16px; border: 0; color: inherit; font: inherit;
  background: none; cursor: pointer; }
.cropper button:disabled { opacity: 0.4; }
`;

export function CropWindow({
  Cropper: Frame,
  uri,
  width,
  height,
  title,
  confirmLabel,
  cancelLabel,
  rotateLabel,
  onCancel,
  onConfirm,
}: CropWindowProps) {
  const [position, setPosition] = useState({ x: 0, y: 0 });
  const [zoom, setZoom] = useState(1);
  const [rotation, setRotation] = useState(0);
  const [area, setArea] = useState<Area>();
  return (
    <>
      <style>{css}</style>
      <header>
        <button onClick={onCancel}>{cancelLabel}</button>
        <h2>{title}</h2>
        <button disabled={!area} onClick={() => area && onConfirm({ area, rotation })}>
          {confirmLabel}
        </button>
      </header>
      <section>
        <Frame
          image={uri}
          aspect={width / height}
          crop={position}
          zoom={zoom}
          rotation={rotation}
          onCropChange={setPosition}
          onZoomChange={setZoom}
          onCropAreaChange={(_, pixels) => setArea(pixels)}
        />
      </section>
      <footer>
        <button onClick={() => setRotation((turned) => (turned + 90) % 360)}>
          ↻ {rotateLabel}
        </button>
      </footer>
    </>
  );
}
