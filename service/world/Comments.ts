import { Refusal } from './Refusal';
import { Relation } from './Relation';

export interface Comment {
  /** Comments and replies are numbered together: most requests name either by its number alone. */
  idx: number;
  /** The post or video that it stands under. */
  contentIdx: number;
  /** The comment that a reply answers. */
  answers?: number;
  channelId: string;
  text: string;
  createdAt: number;
  isPinned: boolean;
  otherLikes: number;
}

type CommentOrder = 'latest' | 'liked';

/** What people write under posts, or under videos. */
export class Comments {
  readonly likes = new Relation<number>();
  private readonly byIdx = new Map<number, Comment>();

  constructor(
    private readonly nextNumber: () => number,
    private readonly now: () => number,
  ) {}

  get(idx: number): Comment {
    const comment = this.byIdx.get(idx);
    if (!comment) throw new Refusal('CHA30061');
    return comment;
  }

  write(comment: Pick<Comment, 'contentIdx' | 'channelId' | 'text'> & Partial<Comment>): Comment {
    const added = { idx: this.nextNumber(), createdAt: this.now(), isPinned: false, otherLikes: 0, ...comment };
    this.byIdx.set(added.idx, added);
    return added;
  }

  answer(idx: number, reply: Pick<Comment, 'channelId' | 'text'> & Partial<Comment>): Comment {
    const { contentIdx } = this.get(idx);
    return this.write({ ...reply, contentIdx, answers: idx });
  }

  /** The comments under a post or a video. The pinned one stands first in every order. */
  under(contentIdx: number, order: CommentOrder): Comment[] {
    const comments = this.filter((comment) => comment.contentIdx === contentIdx && comment.answers === undefined);
    return comments.sort(
      (a, b) =>
        Number(b.isPinned) - Number(a.isPinned) ||
        (order === 'liked' ? this.countLikes(b) - this.countLikes(a) : 0) ||
        b.createdAt - a.createdAt ||
        b.idx - a.idx,
    );
  }

  /** Latest first. */
  answersTo(idx: number): Comment[] {
    return this.filter(({ answers }) => answers === idx).sort((a, b) => b.createdAt - a.createdAt || b.idx - a.idx);
  }

  /** A comment takes its replies with it. */
  remove(idx: number) {
    this.answersTo(idx).forEach((reply) => this.byIdx.delete(reply.idx));
    this.byIdx.delete(idx);
  }

  /** One comment at a time is pinned; the new one replaces the old. */
  pin(idx: number, isPinned: boolean) {
    const chosen = this.get(idx);
    if (isPinned) this.under(chosen.contentIdx, 'latest').forEach((comment) => (comment.isPinned = false));
    chosen.isPinned = isPinned;
  }

  countLikes({ idx, otherLikes }: Comment): number {
    return otherLikes + this.likes.count(idx);
  }

  private filter(isWanted: (comment: Comment) => boolean): Comment[] {
    return [...this.byIdx.values()].filter(isWanted);
  }
}
