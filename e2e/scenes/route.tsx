import { NavigationIndependentTree } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApplicationWindow } from '@/app/ApplicationWindow';
import { InitializationProvider } from '@/app/InitializationProvider';
import { signIn } from '@/api/testSignIn';
import { Button } from '@/design/buttons/Button';
import type { RouteName } from '@/navigation/routes';
import type { NavigationRequest } from '@/navigation/NavigationEventEmitter';
import { useNavigationEvent } from '@/navigation/useNavigationEvent';

const choices = new URLSearchParams(window.location.search);
const route = choices.get('route') as RouteName;

/** The whole application as the member `&as=`, and above it a button that opens the screen `&route=`. */
export default function Route() {
  const { navigate } = useNavigationEvent();
  const [isIn, setIsIn] = useState(false);
  useEffect(() => void signIn(choices.get('as')!).then(() => setIsIn(true)), []);
  if (!isIn) return null;
  return (
    <InitializationProvider>
      <NavigationIndependentTree>
        <ApplicationWindow />
      </NavigationIndependentTree>
      <View style={styles.bar}>
        <Button
          text={`Open ${route}`}
          onPress={() => navigate({ action: 'navigate', navigateName: route } as NavigationRequest)}
        />
      </View>
    </InitializationProvider>
  );
}

const styles = StyleSheet.create({ bar: { flexDirection: 'row' } });
