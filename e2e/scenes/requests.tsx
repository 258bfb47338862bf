import { NavigationIndependentTree } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationWindow } from '@/app/ApplicationWindow';
import { InitializationProvider } from '@/app/InitializationProvider';
import { Button } from '@/design/buttons/Button';
import { DirectRoutes } from '@/navigation/routes';
import { useCheckLogin } from '@/navigation/useCheckLogin';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';

const channel = { destRoute: DirectRoutes.CHANNEL_DETAIL, paramsRoute: { channelId: 'ann' } };

/** The whole application, and above it a view that is no screen and asks for pages and members. */
export default function Requests() {
  const { navigate } = useNavigationEvent();
  const { onCheckLogin } = useCheckLogin();
  const [follows, setFollows] = useState(0);
  const follow = () => setFollows((count) => count + 1);
  return (
    <InitializationProvider>
      <NavigationIndependentTree>
        <ApplicationWindow />
      </NavigationIndependentTree>
      <View style={styles.bar}>
        <Button
          text="Channel"
          onPress={() => navigate({ action: 'push', navigateName: channel.destRoute, params: channel.paramsRoute })}
        />
        <Button
          text={`Follows: ${follows}`}
          onPress={() => onCheckLogin({ ...channel, onLogin: follow, onSuccessAuth: follow })}
        />
      </View>
    </InitializationProvider>
  );
}

const styles = StyleSheet.create({ bar: { flexDirection: 'row' } });
