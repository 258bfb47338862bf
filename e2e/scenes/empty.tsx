import { ScrollView, StyleSheet, View } from 'react-native';
import { EditProfileBox } from '@/components/empty/EditProfileBox';
import { EmptyBox } from '@/components/empty/EmptyBox';
import { EmptyChannel } from '@/components/empty/EmptyChannel';
import { LoadingPlayer } from '@/components/empty/LoadingPlayer';
import { NonContents } from '@/components/empty/NonContents';
import { Text } from '@/design/Text';
import { IcoCharacterGem, IcoError } from '@/design/icons';

export default function Empty() {
  return (
    <ScrollView>
      <EmptyBox title="No gifts yet" description="Gems that viewers give you are listed here.">
        <EmptyBox.Icon icon={IcoCharacterGem} size={80} />
        <EmptyBox.Icon icon={IcoError} size={80} />
        <EmptyBox.Button text="Later" size="40" hierarchy="tertiary" />
        <EmptyBox.Button text="Share" size="40" />
        <EmptyBox.Button text="Third" size="40" />
        <Text>Not drawn</Text>
      </EmptyBox>
      <EmptyChannel contentText="You have blocked nobody." />
      <NonContents text="This video was deleted." buttonText="Back" />
      <View style={styles.players}>
        <LoadingPlayer style={styles.player} />
        <LoadingPlayer type="initial" style={styles.player} />
      </View>
      <EditProfileBox />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  players: { flexDirection: 'row', height: 100 },
  player: { width: '50%' },
});
