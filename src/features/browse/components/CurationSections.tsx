import type { ComponentProps } from 'react';
import { useEffect, useState } from 'react';
import type { CurationSection } from '@/api/records/browse';
import { ErrorBoundary } from '@/components/boundary/ErrorBoundary';
import { CurationRow } from './CurationRow';

interface CurationSectionsProps extends Omit<ComponentProps<typeof CurationRow>, 'section'> {
  sections: CurationSection[];
}

/**
 * The sections of the Home tab, drawn in ever larger parts. What else the page has to show comes in between: the
 * carousel's picture doesn't wait for all of them, and its video can't keep them waiting.
 */
export function CurationSections({ sections, ...row }: CurationSectionsProps) {
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (count < sections.length) setCount(2 * count + 1);
  }, [count, sections.length]);

  return sections.slice(0, count).map((section, position) => (
    <ErrorBoundary key={position} of={section}>
      <CurationRow {...row} section={section} />
    </ErrorBoundary>
  ));
}
