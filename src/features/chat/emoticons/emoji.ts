/** The emoji of the keyboard's default page, in its order. Three of them stand there twice. */
export const EMOJI: readonly string[] = Array.from(
  '😀😃😄😁😆😅🤣😂🙂🙃😉😊😇🥰🤩😘😗😚😙😋😛😜🤪😝🤑🤗🤭🤫' +
    '🤔🤐🤨😐😑😶😶😏😒🙄😬😮🤥😌😔😪🤤😴😷🤒🤕🤢🤮🤧😵😵🤯🤠' +
    '😎🤓🧐😕😟🙁😮😯😲😳😦😧😨😰😥😢😭😱😖😣😞😓😩😫😤😡😠🤬' +
    '😈👿💀💌💘💝💖💗💓💞💕💟💔🧡💛💚💙💜🖤💋💯💢💥💫💦💨💭💤',
);

/** Letters in squares and circles, and words in squares. */
export const EMOTICON: readonly string[] = Array.from(
  '🄸🄹🄺🄻🄼🄽🄾🄿🅀🅁🅂🅃🅄🅅🅆🅇🅈🅉' +
    '🅘🅙🅚🅛🅜🅝🅞🅟🅠🅡🅢🅣🅤🅥🅦🅧🅨🅩' +
    '🅸🅹🅺🅻🅼🅽🅾🅿🆀🆁🆂🆃🆄🆅🆆🆇🆈🆉' +
    '🅊🅋🅌🅍🅎🆑🆒🆓🆔🆕🆖🆗🆘🆙🆚',
);
