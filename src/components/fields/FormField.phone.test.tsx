import { TextInput } from 'react-native';
import type { ReactTestRenderer } from 'react-test-renderer';
import { act, create } from 'react-test-renderer';
import { emptyField } from '@/hooks/useForm';
import { FormField } from './FormField';

it('takes an address without the blank that a keyboard adds to what it has suggested', async () => {
  const onChangeText = jest.fn();
  let field!: ReactTestRenderer;
  await act(async () => void (field = create(<FormField kind="email" field={emptyField} onChangeText={onChangeText} />)));
  act(() => field.root.findByType(TextInput).props.onChangeText('ann@kivo.test '));
  expect(onChangeText).toHaveBeenCalledWith('ann@kivo.test');
});
