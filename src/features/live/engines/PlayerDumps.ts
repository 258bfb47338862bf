import { showAlert } from '@/platform/alert';
import { saveTextFile } from '@/platform/textFile';
import type { PageMessage } from './readPageMessage';

const END = 'dumpLogEnd';

async function save(kind: string, fileName: string, text: string) {
  try {
    // Only the last part of the name is used, since the page may not choose a folder.
    await saveTextFile(fileName.split(/[/\\]/).at(-1)!, text);
    showAlert({ title: `${kind} 다운로드 완료`, buttons: [{ text: 'OK' }] });
  } catch (error) {
    console.warn('player dump', error);
  }
}

/** Writes the logs that testers ask the player's page for into files. The page sends its log line by line. */
export class PlayerDumps {
  private readonly lines: string[] = [];

  take({ action, data }: PageMessage) {
    if (action === 'web-dumpEventLog-messages') {
      void save('dumpEventLog', data.dumpEventLogFileName, data.dumpEventLogMessage);
    }
    if (action !== 'web-dumpLog-messages') return;
    if (data.dumpLogMessage !== END) this.lines.push(data.dumpLogMessage);
    else void save('dumpLog', data.dumpLogFileName.replaceAll(':', '_'), this.lines.join('\n'));
  }
}
