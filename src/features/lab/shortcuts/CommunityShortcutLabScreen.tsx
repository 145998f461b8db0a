import { useEffect, useState } from 'react';

import { safeRouter } from '@/core/navigation/safeRouter';
import { ScreenName } from '@/core/navigation/ScreenName';
import { getStoredObject, setStoredObject, storeKey } from '@/core/storage';
import { useCommunityMetadataQuery } from '@/features/community/core/useCommunityMetadataQuery';
import { showAlert } from '@/platform/alert';
import { Typography } from '@/ui/components/Typography';

import { ChipGroup } from '../ChipGroup';
import { LabScreenTemplate } from '../LabScreenTemplate';
import { LabTextInput } from '../LabTextInput';
import { parseId } from './parseId';

type Shortcut = { postId: string; categoryId: number };

type CategoryChoiceProps = { selected: number | undefined; onSelect: (id: number) => void };

function CategoryChoice({ selected, onSelect }: CategoryChoiceProps) {
  const { data, isLoading } = useCommunityMetadataQuery();
  const categories = data?.categories ?? [];
  if (isLoading) return <Typography color="black-op-40">불러오는 중…</Typography>;
  if (categories.length === 0) {
    return <Typography color="black-op-40">카테고리를 불러오지 못했습니다.</Typography>;
  }
  return (
    <ChipGroup
      choices={categories.map(({ id, name }) => ({ label: name, value: id }))}
      selected={selected}
      onSelect={onSelect}
    />
  );
}

/** Opens any post of the community. */
export function CommunityShortcutLabScreen() {
  const [postId, setPostId] = useState('');
  const [categoryId, setCategoryId] = useState<number>();

  useEffect(() => {
    void getStoredObject<Partial<Shortcut>>(storeKey.labCommunityShortcut).then((last) => {
      if (last?.postId) setPostId(last.postId);
      if (typeof last?.categoryId === 'number') setCategoryId(last.categoryId);
    });
  }, []);

  const openPost = async () => {
    const id = parseId(postId);
    if (id === undefined) return showAlert('유효한 postId를 입력하세요.');
    if (categoryId === undefined) return showAlert('카테고리를 선택하세요.');
    await setStoredObject(storeKey.labCommunityShortcut, { postId: postId.trim(), categoryId });
    return safeRouter.navigate({
      pathname: ScreenName.CommunityDetailScreen,
      params: { postId: id, categoryId },
    });
  };

  return (
    <LabScreenTemplate
      title="커뮤니티 상세 바로가기"
      cta={{ label: '게시글 상세로 이동', onPress: () => void openPost() }}
    >
      <Typography variant="body2Sb">postId</Typography>
      <LabTextInput
        value={postId}
        placeholder="예: 1024"
        keyboardType="number-pad"
        onChangeText={setPostId}
      />
      <Typography variant="body2Sb">카테고리</Typography>
      <CategoryChoice selected={categoryId} onSelect={setCategoryId} />
    </LabScreenTemplate>
  );
}
