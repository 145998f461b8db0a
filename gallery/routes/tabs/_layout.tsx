export { TopTabsLayout as default } from '../../pages/TopTabs';
