import { Text } from '../Text';
import type { TypographyKey } from '../tokens';
import { darkToken } from '../tokens';
import { Section } from './Section';

const types = Object.entries(darkToken)
  .filter(([key, value]) => typeof value === 'object' && !key.startsWith('display/'))
  .map(([key]) => key as TypographyKey);

export const Typography = () => (
  <Section title="Typography">
    {types.map((type) => (
      <Text key={type} type={type} color="label/labelPrimary">
        {type.split('/')[1]}
      </Text>
    ))}
  </Section>
);
