export { TopTabsPage as default } from '../../pages/TopTabs';
