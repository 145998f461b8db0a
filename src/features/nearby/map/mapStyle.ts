import type { MapStyleRule } from '@/platform/map';

/** Quiet colours and few names, so that people stand out. */
export const mapStyle: MapStyleRule[] = [
  { elementType: 'geometry', stylers: [{ color: '#eae8e5' }] },
  { elementType: 'labels.icon', stylers: [{ color: '#c4bfba' }] },
  { elementType: 'labels.text', stylers: [{ color: '#c4bfba' }] },
  { elementType: 'labels.text.stroke', stylers: [{ visibility: 'off' }] },
  {
    featureType: 'administrative.land_parcel',
    elementType: 'labels',
    stylers: [{ visibility: 'off' }],
  },
  { featureType: 'landscape', elementType: 'labels.text', stylers: [{ visibility: 'off' }] },
  {
    featureType: 'landscape.natural',
    elementType: 'geometry.fill',
    stylers: [{ color: '#d0dcc1' }],
  },
  { featureType: 'poi', stylers: [{ color: '#e0e9d7' }] },
  { featureType: 'poi', elementType: 'geometry.fill', stylers: [{ color: '#d0dcc1' }] },
  { featureType: 'poi', elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
  { featureType: 'poi.business', stylers: [{ visibility: 'off' }] },
  { featureType: 'poi.park', elementType: 'labels.text', stylers: [{ visibility: 'off' }] },
  { featureType: 'road', elementType: 'geometry.fill', stylers: [{ color: '#efefed' }] },
  { featureType: 'road', elementType: 'geometry.stroke', stylers: [{ color: '#d7d1cb' }] },
  { featureType: 'road', elementType: 'labels.icon', stylers: [{ visibility: 'off' }] },
  { featureType: 'road.local', elementType: 'labels', stylers: [{ visibility: 'off' }] },
  { featureType: 'transit.station', stylers: [{ visibility: 'simplified' }] },
  {
    featureType: 'transit.station',
    elementType: 'labels.icon',
    stylers: [{ visibility: 'simplified' }],
  },
  { featureType: 'transit.station.bus', stylers: [{ visibility: 'off' }] },
  { featureType: 'water', stylers: [{ color: '#dce1ea' }, { visibility: 'on' }] },
];
