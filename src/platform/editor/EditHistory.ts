export interface Content {
  html: string;
  /** What stands behind the cursor: characters, and pictures as one each. */
  rest: number;
}

/** The steps that undo goes back through. The browser's own don't survive what the application puts into the editor. */
export class EditHistory {
  private steps: Content[] = [{ html: '', rest: 0 }];
  private position = 0;
  private kind?: string;

  /** A change goes into the same step as the last one of its kind when it continues it at the same place. */
  record(content: Content, kind?: string): void {
    const isContinued = kind !== undefined && kind === this.kind && content.rest === this.steps[this.position]?.rest;
    if (!isContinued) this.position += 1;
    this.steps.splice(this.position, Infinity, content);
    this.kind = kind;
  }

  /** Puts a content that the application has set in the place of the last change, as if that one had never happened. */
  amend(content: Content): void {
    if (this.steps[this.position - 1]?.html === content.html) this.position -= 1;
    this.steps.splice(this.position, Infinity, content);
  }

  /** The cursor goes to the end of what has changed. */
  undo(): Content | undefined {
    const undone = this.steps[this.position];
    const content = this.steps[this.position - 1];
    if (!undone || !content) return undefined;
    this.position -= 1;
    this.kind = undefined;
    return { html: content.html, rest: undone.rest };
  }

  redo(): Content | undefined {
    const content = this.steps[this.position + 1];
    if (!content) return undefined;
    this.position += 1;
    this.kind = undefined;
    return content;
  }
}
