import type { FormEvent } from 'react';
import { useState } from 'react';
import { Icon } from './Icon';
import { openLink } from './system';

/** Opens a link to the application, as a press on one in a message does. */
export function LinkOpener() {
  const [link, setLink] = useState('kivo://channel-detail/ann');

  const submit = (event: FormEvent) => {
    event.preventDefault();
    openLink(link.trim());
  };

  return (
    <form className="push" onSubmit={submit}>
      <input aria-label="Link" required spellCheck={false} value={link} onChange={({ target }) => setLink(target.value)} />
      <button>
        <Icon name="link" /> Open
      </button>
    </form>
  );
}
