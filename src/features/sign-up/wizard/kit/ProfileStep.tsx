import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { AnswerInput } from '@/ui/components/AnswerInput';

import {
  ProfileStepBottomButtonGroup,
  ProfileStepPrimaryButton,
  ProfileStepSkipButton,
} from './ProfileStepButtons';
import { ProfileStepCheckboxList } from './ProfileStepCheckboxList';
import { ProfileStepOptionButton } from './ProfileStepOptionButton';
import { ProfileStepSelectList } from './ProfileStepSelectList';
import { ProfileStepTitle, type ProfileStepTitleProps } from './ProfileStepTitle';

type ProfileStepProps = Omit<ProfileStepTitleProps, 'style'> & {
  children?: ReactNode;
  bottom?: ReactNode;
  contentStyle?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<ViewStyle>;
};

const ProfileStepPage = ({
  children,
  bottom,
  contentStyle,
  bodyStyle,
  titleStyle,
  ...title
}: ProfileStepProps) => (
  <View style={styles.page}>
    <View style={[styles.content, contentStyle]}>
      <ProfileStepTitle {...title} style={titleStyle} />
      <View style={[styles.body, bodyStyle]}>{children}</View>
    </View>
    {bottom ? <View style={styles.bottom}>{bottom}</View> : null}
  </View>
);

/** One question to a new user, and what its page is made of. */
export const ProfileStep = Object.assign(ProfileStepPage, {
  Title: ProfileStepTitle,
  OptionButton: ProfileStepOptionButton,
  SelectList: ProfileStepSelectList,
  CheckboxList: ProfileStepCheckboxList,
  PrimaryButton: ProfileStepPrimaryButton,
  BottomButtonGroup: ProfileStepBottomButtonGroup,
  SkipButton: ProfileStepSkipButton,
  TextInput: AnswerInput,
});

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 20, paddingTop: 20 },
  content: { flex: 1 },
  body: { flex: 1, width: '100%', paddingTop: 28 },
  bottom: { paddingVertical: 12 },
});
