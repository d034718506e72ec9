interface CommentPart {
  text: string;
  link?: string;
}

/** Matches "[name](address)". The sender of the money wrote the comment, so only accept links to web pages. */
const LINK = /\[([^[\]\n]+)\]\s?\(\s*(https?:\/\/[^\s()]+)\s*\)/gi;

export function splitComment(comment: string): CommentPart[] {
  const parts: CommentPart[] = [];
  let end = 0;
  for (const match of comment.matchAll(LINK)) {
    const [whole, name = "", link] = match;
    parts.push({ text: comment.slice(end, match.index) }, { text: name.trim(), link });
    end = match.index + whole.length;
  }
  return [...parts, { text: comment.slice(end) }].filter(({ text }) => text !== "");
}
