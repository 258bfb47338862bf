import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { DirectRoutes } from '@/navigation/routes';
import { useStackNavigation } from '@/navigation/useStackNavigation';

const WAIT = 600;

/** Leads into a new studio once the old one has closed. */
export function BroadcastRedirect() {
  const { navigation } = useStackNavigation();
  useEffect(() => {
    const timer = setTimeout(() => navigation.replace(DirectRoutes.BROADCAST), WAIT);
    return () => clearTimeout(timer);
  }, [navigation]);
  return <View style={styles.screen} />;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#000' } });
