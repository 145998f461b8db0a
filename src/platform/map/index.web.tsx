import type { Map as LeafletMap } from 'leaflet';
import {
  createContext,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import { Animated, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';

import type { Coordinates } from '@/platform/location';

import { onSeenLayout } from '../seenLayout';
import { loadLibrary, readRegion, toLatLng, zoomFor, type Library } from './leafletMap';
import { tileAddress } from './tileAddress';
import type { MapCircleProps, MapMarkerProps, MapViewProps } from './types';

type Stage = { map: LeafletMap; library: Library };

const StageContext = createContext<Stage | undefined>(undefined);

function createTiles(library: Library) {
  const layer = library.tileLayer('', { keepBuffer: 4 });
  layer.getTileUrl = tileAddress;
  return layer;
}

/** A zoom that differs by less is left as it is, so that the map only glides. */
const SAME_ZOOM = 0.1;

const inputs = ['dragging', 'touchZoom', 'doubleClickZoom', 'scrollWheelZoom', 'keyboard'] as const;

/** A map that the user moves. */
export function MapView({
  ref,
  label,
  region,
  zoomLevels,
  bottomSpace,
  isMovable,
  ground,
  onReady,
  onRegionChange,
  onRegionChangeComplete,
  children,
}: MapViewProps) {
  const frame = useRef<View>(null);
  const [stage, setStage] = useState<Stage>();
  /** Who moves the map at the moment. */
  const mover = useRef<'user' | 'app'>(undefined);

  const tell = useEffectEvent((map: LeafletMap, isDone: boolean) => {
    const change = { isGesture: mover.current === 'user' };
    if (isDone) mover.current = undefined;
    (isDone ? onRegionChangeComplete : onRegionChange)(readRegion(map, bottomSpace), change);
  });

  const moveTo = (target: Coordinates, zoom: number, durationMs: number) => {
    if (!stage) return;
    const { map } = stage;
    const duration = durationMs / 1000;
    map.stop();
    mover.current = 'app';
    if (duration === 0) map.setView(toLatLng(target), zoom, { animate: false });
    else if (Math.abs(map.getZoom() - zoom) < SAME_ZOOM)
      map.panTo(toLatLng(target), { animate: true, duration });
    else map.flyTo(toLatLng(target), zoom, { duration });
  };

  useImperativeHandle(ref, () => ({
    animateToRegion: (target, duration) => {
      if (stage) moveTo(target, zoomFor(stage.map, stage.library, target, bottomSpace), duration);
    },
    animateToZoom: moveTo,
  }));

  const create = useEffectEvent((library: Library, container: HTMLElement) => {
    const map = library.map(container, {
      minZoom: zoomLevels.min,
      maxZoom: zoomLevels.max,
      zoomSnap: 0,
      zoomControl: false,
      attributionControl: false,
      trackResize: false,
      renderer: library.svg({ padding: 1 }),
      // Zooming leaves the middle where it is: the place that the user looks at.
      scrollWheelZoom: 'center',
      touchZoom: 'center',
      doubleClickZoom: 'center',
    });
    map.setView(toLatLng(region), zoomLevels.min);
    map.setZoom(zoomFor(map, library, region, bottomSpace), { animate: false });
    createTiles(library).addTo(map);
    map
      .on('movestart', () => {
        mover.current ??= 'user';
      })
      .on('dragstart', () => {
        mover.current = 'user';
      })
      .on('move', () => tell(map, false))
      .on('moveend', () => tell(map, true));
    setStage({ map, library });
    onReady();
    return map;
  });

  useEffect(() => {
    let map: LeafletMap | undefined;
    let isGone = false;
    // In the browser a view is an element. The map writes classes into its own, which React would undo.
    const container = document.createElement('div');
    container.style.cssText = 'position: absolute; inset: 0';
    (frame.current as unknown as HTMLElement).append(container);
    void loadLibrary(() => !isGone).then((library) => {
      if (library && !isGone) map = create(library, container);
    });
    return () => {
      isGone = true;
      map?.remove();
      container.remove();
    };
  }, []);

  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const goToRegion = useEffectEvent(({ map, library }: Stage) =>
    moveTo(region, zoomFor(map, library, region, bottomSpace), 0),
  );
  useEffect(() => {
    if (stage) goToRegion(stage);
  }, [stage, latitude, longitude, latitudeDelta, longitudeDelta]);

  useEffect(() => {
    for (const input of inputs) stage?.map[input][isMovable ? 'enable' : 'disable']();
  }, [stage, isMovable]);

  return (
    <View
      aria-label={label}
      role="region"
      style={[styles.frame, { backgroundColor: ground }]}
      onLayout={onSeenLayout(() => stage?.map.invalidateSize({ animate: false }))}
    >
      <View ref={frame} style={[StyleSheet.absoluteFill, { top: -bottomSpace }]} />
      <StageContext value={stage}>{stage && children}</StageContext>
    </View>
  );
}

function useStage(): Stage {
  const stage = useContext(StageContext);
  if (!stage) throw new Error('Markers and circles stand on a map');
  return stage;
}

const percent = (part: number) => `${-100 * part}%` as const;

/** React Native's types leave out what only browsers know. */
const keyboardProps = (onPress: () => void) =>
  ({
    tabIndex: 0,
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      onPress();
    },
  }) as ViewProps;

export function MapMarker({
  coordinate: { latitude, longitude },
  anchor = { x: 0.5, y: 0.5 },
  label,
  opacity,
  onPress,
  children,
}: MapMarkerProps) {
  const { map, library } = useStage();
  const [host] = useState(() => document.createElement('div'));
  const [marker] = useState(() =>
    library.marker([latitude, longitude], {
      icon: library.divIcon({ html: host, iconSize: [0, 0], className: '' }),
      keyboard: false,
    }),
  );
  const press = useEffectEvent(onPress);

  useEffect(() => {
    // Unlike a click on the content, this one doesn't come when the user has dragged the map by it.
    marker.on('click', () => press()).addTo(map);
    return () => {
      marker.off().remove();
    };
  }, [marker, map]);

  useEffect(() => {
    marker.setLatLng([latitude, longitude]);
  }, [marker, latitude, longitude]);

  return createPortal(
    <Animated.View
      role="button"
      aria-label={label}
      {...keyboardProps(onPress)}
      style={[
        styles.marker,
        {
          opacity,
          transform: [{ translateX: percent(anchor.x) }, { translateY: percent(anchor.y) }],
        },
      ]}
    >
      {children}
    </Animated.View>,
    host,
  );
}

export function MapCircle({ center: { latitude, longitude }, radius, color }: MapCircleProps) {
  const { map, library } = useStage();
  const [circle] = useState(() =>
    library.circle([latitude, longitude], {
      radius,
      stroke: false,
      fillOpacity: 1,
      interactive: false,
    }),
  );

  useEffect(() => {
    circle.addTo(map);
    return () => {
      circle.remove();
    };
  }, [circle, map]);

  useEffect(() => {
    circle.setLatLng([latitude, longitude]).setRadius(radius).setStyle({ fillColor: color });
  }, [circle, latitude, longitude, radius, color]);

  return null;
}

const styles = StyleSheet.create({
  // What is only hidden would be scrolled to a marker out of sight that takes the focus.
  frame: { position: 'absolute', inset: 0, overflow: 'clip' } as unknown as ViewStyle,
  marker: { position: 'absolute', width: 'max-content' } as unknown as ViewStyle,
});

export type { MapHandle, MapRegion, MapStyleRule } from './types';
