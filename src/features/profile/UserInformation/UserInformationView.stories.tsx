import type { Meta, StoryObj } from '@storybook/react-native';

import { withBottomSheet } from '#/devtools/storyWrappers';
import type { UserProfile } from '#/features/auth/data/profile';
import { useForm } from '#/ui/Form/useForm';

import { informationOf } from '../rules/userInformation';
import { userInformationRules } from '../rules/userInformationRules';
import { EmailVerificationNotice } from './EmailVerificationNotice';
import { UserInformationView } from './UserInformationView';

const nothing = () => undefined;

/** The page of one person, whose changes go nowhere. */
function Page(profile: UserProfile) {
  const form = useForm({
    initial: informationOf(profile),
    rules: userInformationRules,
    onSubmit: nothing,
  });
  return (
    <UserInformationView
      form={form}
      profile={profile}
      teams={[{ teamId: 1, name: 'Boğaz Yıldızı' }]}
      emailNotice={
        <EmailVerificationNotice
          profile={profile}
          isSentRecently
          timeLeft="04:59"
          disabled={false}
          onSend={nothing}
        />
      }
      isBusy={false}
    />
  );
}

const meta = {
  title: 'Profile/UserInformationView',
  component: Page,
  decorators: [withBottomSheet],
  args: { firstname: 'Deniz', lastname: 'Yılmaz', telephoneNumber: '+905551112233' },
} satisfies Meta<typeof Page>;

export default meta;

type Story = StoryObj<typeof meta>;

export const WithoutEmail: Story = {};

export const UnconfirmedEmail: Story = {
  args: { email: 'deniz@example.com', isEmailVerified: false },
};

export const DuplicatedEmail: Story = {
  args: { email: 'deniz@example.com', isEmailVerified: false, isDuplicatedEmail: true },
};
