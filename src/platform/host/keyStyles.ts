/**
 * Elements such as a sheet, which take the focus only for what is in them, and don't show it. Buttons and links show it
 * even if the tab key passes them: an arrow key may have led there, or the tab key stopped there until now.
 */
const holder = '[tabindex="-1"]:not(button, [role="link"])';

/**
 * What a page must be told for keys and small targets.
 *
 * The focus is a blue line with a white one inside, seen on light and dark grounds and on pictures. It lies over what
 * the control holds and within its edge, where most are cut. What can't hold anything has an outline in its place, as
 * has what marks itself by `data-scrolls`, since the line would scroll along. Editors have a frame of their own.
 *
 * `data-reach` marks controls that are smaller than a fingertip: they answer on 44 by 44 points around their centre. So
 * it's their content that is cut, in their own shape, and not they themselves.
 */
export const keyStyles = `
:where(:focus-visible) { outline: 2px solid #3d7fff; outline-offset: -2px; }
:focus-visible:not(${holder}, [contenteditable], [data-scrolls])::after {
  content: ""; position: absolute; inset: 0; z-index: 1; pointer-events: none;
  border: 2px solid #3d7fff; border-radius: inherit; box-shadow: inset 0 0 0 1px #fff;
}
${holder}:focus { outline: none; }
[data-reach] { overflow: visible !important; }
[data-reach] > * { overflow: hidden; border-radius: inherit; }
[data-reach]::before { content: ""; position: absolute; inset: min(0px, (100% - 44px) / 2); }
`;
