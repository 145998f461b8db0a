import { laterScreen } from '@/app/screens/laterScreen';

export default laterScreen((screens) => screens.CommunityCreateScreenWithProvider);
