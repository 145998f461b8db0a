import type { BottomTabBadgeCounts } from '@/core/badges/useBadge';
import type { TextKey } from '@/core/i18n';
import type { IconName } from '@/ui/icons/iconTable';

type Tab = {
  /** What screen readers say; the bar shows no texts. */
  label: TextKey;
  badgeName: keyof BottomTabBadgeCounts;
  badgeType: 'dot' | 'number';
  /** Filled while the tab is focused; the own photo stands in for the missing pair. */
  icons?: { active: IconName; inactive: IconName };
};

/** The tabs by route name, in the order in which both markets show them. */
export const MAIN_BOTTOM_TABS = {
  home: {
    label: '홈.t',
    badgeName: 'home',
    badgeType: 'dot',
    icons: { active: 'HomeFilled', inactive: 'HomeOutlined' },
  },
  community: {
    label: '커뮤니티.t',
    badgeName: 'community',
    badgeType: 'dot',
    icons: { active: 'CommunityFilled', inactive: 'CommunityOutlined' },
  },
  rating: {
    label: '평가.t',
    badgeName: 'rating',
    badgeType: 'dot',
    icons: { active: 'CardFilled', inactive: 'CardOutlined' },
  },
  station: {
    label: '스테이션.t',
    badgeName: 'station',
    badgeType: 'dot',
    icons: { active: 'StationFilled', inactive: 'StationOutlined' },
  },
  'chat-list': {
    label: '대화.t',
    badgeName: 'chat',
    badgeType: 'number',
    icons: { active: 'ConnectionFilled', inactive: 'ConnectionOutlined' },
  },
  'my-page': { label: '마이페이지.t', badgeName: 'myPage', badgeType: 'dot' },
} as const satisfies Record<string, Tab>;

type MainTabName = keyof typeof MAIN_BOTTOM_TABS;

export const isMainTab = (name: string): name is MainTabName => name in MAIN_BOTTOM_TABS;
