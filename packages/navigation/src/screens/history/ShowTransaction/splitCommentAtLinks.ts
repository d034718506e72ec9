interface CommentPart {
  text: string;
  link?: string;
}

/**
 * Matches "[name](link)", but only if the link opens a web page. The sender of the money may have written the comment,
 * so it can't be trusted.
 */
const LINK = /\[([^[\]\n]+)\]\s?\(\s*(https?:\/\/[^\s()]+)\s*\)/gi;

export function splitCommentAtLinks(comment: string): CommentPart[] {
  const parts: CommentPart[] = [];
  let end = 0;
  for (const match of comment.matchAll(LINK)) {
    const [whole, name = "", link] = match;
    parts.push({ text: comment.slice(end, match.index) }, { text: name.trim(), link });
    end = match.index + whole.length;
  }
  return [...parts, { text: comment.slice(end) }].filter(({ text }) => text !== "");
}
