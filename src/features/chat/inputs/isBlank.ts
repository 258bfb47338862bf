/** Whether an editor's content is nothing but blanks and line ends. */
export const isBlank = (html: string) => !html.replace(/<(?!img)[^>]*>|&nbsp;|\s/g, '');
