import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Divider } from '@/ui/components/Divider';
import { KeyboardAvoidingView } from '@/ui/components/KeyboardAvoidingView';
import type { TextField } from '@/ui/components/MirvoTextInput';

import { CommunityCreateContentInput } from './CommunityCreateContentInput';
import { CommunityCreateGalleryContainer } from './CommunityCreateGalleryContainer';
import { CommunityCreateHeaderSection } from './CommunityCreateHeaderSection';
import { useCommunityCreateContext } from './CommunityCreateProvider';
import { CommunityCreateRegionField } from './CommunityCreateRegionField';
import { CommunityCreateTitleInput } from './CommunityCreateTitleInput';

export function CommunityCreateContainer() {
  const { bottom } = useSafeAreaInsets();
  const { form, region } = useCommunityCreateContext();
  const contentInput = useRef<TextField>(null);
  return (
    <>
      <KeyboardAvoidingView style={styles.fill}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="interactive"
          style={styles.fill}
          contentContainerStyle={styles.content}
        >
          <CommunityCreateHeaderSection />
          <Divider margin={16} />
          {region && (
            <>
              <CommunityCreateRegionField
                displayName={region.displayName}
                onPress={region.openPicker}
              />
              <Divider margin={16} />
            </>
          )}
          <CommunityCreateTitleInput
            value={form.title}
            onChangeText={form.changeTitle}
            onSubmit={() => contentInput.current?.focus()}
          />
          <CommunityCreateContentInput
            ref={contentInput}
            value={form.content}
            onChangeText={form.changeContent}
          />
        </ScrollView>
        <CommunityCreateGalleryContainer />
      </KeyboardAvoidingView>
      <View style={{ height: bottom }} />
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
});
