import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { useMerchantQuery } from '#/services/channel/salesChannelQuery';
import { QueryClientProvider } from '#/services/query/queryClient.provider';
import { CustomText } from '#/ui/Text/Text';

export const App = () => (
  <SafeAreaProvider>
    <QueryClientProvider>
      <Channels />
    </QueryClientProvider>
  </SafeAreaProvider>
);

const Channels = () => {
  const { data: channels, isLoading } = useMerchantQuery(true);
  if (isLoading) return <ActivityIndicator style={styles.page} />;
  return (
    <View style={styles.page}>
      {channels?.map(({ salesChannelId, salesChannelName }) => (
        <CustomText key={salesChannelId}>{salesChannelName}</CustomText>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
