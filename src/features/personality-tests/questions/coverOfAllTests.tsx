import { Dimensions } from 'react-native';

import { getClampedThumbnailSize } from '@/people/personality-tests/qnaTestList';
import { Illustration } from '@/ui/illustrations';

const size = getClampedThumbnailSize(Dimensions.get('window').width * 0.7);

/** Stands for the questions of all tests in a row. */
export const coverOfAllTests = () => (
  <Illustration type="CompletedQnaImage" width={size} height={size} />
);
