import { ScrollView } from 'react-native';
import { MiniPlayerSpacer } from '@/components/containers/MiniPlayerSpacer';
import { TitledScreen } from '@/components/containers/TitledScreen';
import { Loading } from '@/design/Loading';
import { ListItem } from '@/design/rows/ListItem';

interface ChoiceScreenProps {
  title: string;
  choices: { code: string; name: string; value: boolean }[];
  isSaving: boolean;
  onChoose: (code: string) => void;
}

/** A list of which one row is chosen. */
export const ChoiceScreen = ({ title, choices, isSaving, onChoose }: ChoiceScreenProps) => (
  <TitledScreen title={title}>
    <ScrollView showsVerticalScrollIndicator={false}>
      {choices.map(({ code, name, value }) => (
        <ListItem
          key={code}
          text={name}
          selected={value}
          role="radio"
          aria-checked={value}
          onPress={() => onChoose(code)}
        />
      ))}
      <MiniPlayerSpacer />
    </ScrollView>
    {isSaving && <Loading type="full" />}
  </TitledScreen>
);
