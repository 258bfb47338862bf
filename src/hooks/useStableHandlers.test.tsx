import { fireEvent, render, screen } from '@testing-library/react';
import { memo } from 'react';
import { useStableHandlers } from './useStableHandlers';

test('a memoised component stays as it is, and its press does the latest thing', () => {
  const draw = jest.fn();
  const said = jest.fn();
  const Child = memo(function Child({ onPress }: { onPress: (name: string) => void }) {
    draw();
    return <button onClick={() => onPress('Ann')} />;
  });
  function Host({ greeting }: { greeting: string }) {
    const handlers = useStableHandlers({ onPress: (name: string) => said(`${greeting}, ${name}`) });
    return <Child {...handlers} />;
  }

  const { rerender } = render(<Host greeting="Hello" />);
  rerender(<Host greeting="Goodbye" />);
  fireEvent.click(screen.getByRole('button'));
  expect(said.mock.calls).toEqual([['Goodbye, Ann']]);
  expect(draw).toHaveBeenCalledTimes(1);
});
