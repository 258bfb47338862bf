import type { VideoRefusal } from '../videos';

interface VideoSeed {
  vodNo: number;
  channelId: string;
  title: string;
  fileType: 'replay' | 'clip';
  categoryIdx: number;
  minutesLong: number;
  daysAgo: number;
  views: number;
  likes: number;
  isAdult?: boolean;
  /** Hidden by its owner, or by the administrators. */
  hidden?: 'owner' | 'admin';
  /** Opening it is refused with this code. */
  refusal?: VideoRefusal;
  /** The detail opens, but the playlist is refused as blocked. */
  isPlaylistBlocked?: boolean;
}

type Row = [
  vodNo: number,
  channelId: string,
  categoryIdx: number,
  minutesLong: number,
  daysAgo: number,
  views: number,
  likes: number,
  title: string,
];

const replays: Row[] = [
  [101, 'ann', 3, 164, 1, 18420, 2210, 'Dumplings for forty: we folded every single one'],
  [102, 'ann', 3, 141, 6, 22760, 2784, 'Sourdough rescue hour'],
  [103, 'ann', 3, 152, 13, 15980, 1630, 'Market haul, five dishes, one pan'],
  [104, 'bob', 8, 118, 0.6, 11870, 1320, 'League night 14: rain, fog and a goat'],
  [105, 'bob', 8, 134, 4, 16240, 1904, 'Learning the hairpins with the community'],
  [106, 'mali', 3, 96, 2, 9870, 1145, 'ส้มตำสามรส ตำไปคุยไป'],
  [107, 'mali', 3, 102, 19, 12430, 1390, 'ขนมครกเตาถ่าน หอมทั้งซอย'],
  [108, 'cleo', 2, 183, 0.8, 14310, 2655, 'Three hours of quiet songs'],
  [109, 'cleo', 2, 157, 9, 20870, 3318, 'You hum it, I play it'],
  [110, 'hana', 19, 88, 3, 8920, 1274, '처음부터 배우는 기본 스텝'],
  [111, 'wei', 15, 126, 1.5, 10560, 988, '清晨五点的海鲜市场'],
  [112, 'wei', 15, 143, 24, 13790, 1203, '坐慢车去看雪'],
  [113, 'ploy', 7, 208, 1, 7640, 840, 'Lanternfall บทที่ 6 ร้องไห้ไปสามรอบ'],
  [114, 'tara', 10, 171, 5, 9310, 1082, 'The lighthouse that took all week'],
  [115, 'dex', 11, 122, 2, 6870, 590, 'Route lab: the tram skip explained'],
  [116, 'finn', 5, 147, 0.7, 24310, 3911, 'Walking the ridge before sunrise'],
  [117, 'joon', 4, 134, 7, 5930, 871, '겨울 바다 수채화 처음부터 끝까지'],
  [118, 'ivy', 16, 73, 0.4, 7220, 1690, 'New dog, old dogs, first dinner'],
  [119, 'lin', 20, 81, 11, 4380, 462, '春播第一天，把种子叫醒'],
  [120, 'yuna', 17, 240, 1, 3960, 288, '4시간 집중 기록, 빗소리와 함께'],
  [121, 'zoe', 23, 112, 16, 5140, 733, 'Saturn through a kitchen window'],
  [122, 'mei', 18, 94, 33, 3720, 405, '烧窑那一夜，开门见蓝'],
  [123, 'sora', 12, 156, 2, 12980, 1877, '雲の上の畑、はじめての収穫'],
  [124, 'rio', 24, 129, 41, 2870, 214, 'Campaña de los jueves, capítulo nueve'],
  [125, 'vera', 4, 138, 58, 6410, 927, 'Painting the harbour in the rain'],
  [126, 'gil', 22, 151, 96, 3350, 301, 'The shelf of games nobody finished'],
];

const clips: Row[] = [
  [201, 'ann', 3, 0.7, 0.2, 31240, 4120, 'The egg. THE EGG.'],
  [202, 'bob', 8, 0.4, 0.5, 44610, 7544, 'Sideways past everyone'],
  [203, 'ivy', 16, 0.5, 0.3, 42870, 8230, 'He found the treat drawer'],
  [204, 'sora', 12, 0.9, 1, 19330, 2381, '橋が落ちた瞬間'],
  [205, 'dex', 11, 0.6, 2, 17420, 1874, 'Saved three seconds by falling'],
  [206, 'hana', 19, 0.8, 1, 15870, 2266, '15초 안무 챌린지 성공!'],
  [207, 'mali', 3, 0.6, 4, 12440, 1519, 'พริกกระเด็นเข้าตาแต่ยังยิ้ม'],
  [208, 'cleo', 2, 1, 6, 20190, 3107, 'The whole chat sang along'],
  [209, 'tara', 10, 0.5, 9, 9860, 1033, 'The roof was fine until it was not'],
  [210, 'wei', 15, 0.7, 3, 11230, 1190, '老板多送了三串'],
  [211, 'ploy', 7, 0.9, 2, 8970, 1004, 'ตกใจจนทำจอยหล่น'],
  [212, 'finn', 5, 0.8, 12, 13580, 2245, 'An owl sat on the tent'],
  [213, 'boon', 6, 0.4, 0.9, 7640, 812, 'ยิงไกลจากครึ่งสนาม เข้า!'],
  [214, 'joon', 4, 0.6, 21, 6120, 934, '고양이가 그림을 완성했습니다'],
  [215, 'zoe', 23, 0.7, 28, 8340, 1456, 'Caught a shooting star'],
  [216, 'omar', 14, 0.5, 47, 3980, 377, 'Thirty seconds that fix your neck'],
];

const toSeed =
  (fileType: VideoSeed['fileType']) =>
  ([vodNo, channelId, categoryIdx, minutesLong, daysAgo, views, likes, title]: Row): VideoSeed => ({
    vodNo,
    channelId,
    title,
    fileType,
    categoryIdx,
    minutesLong,
    daysAgo,
    views,
    likes,
  });

/** Old tapes, one for each way in which a video can fail to open. */
const attic = { channelId: 'otto', fileType: 'replay', categoryIdx: 22, minutesLong: 42, daysAgo: 120 } as const;

export const videoSeeds: VideoSeed[] = [
  ...replays.map(toSeed('replay')),
  ...clips.map(toSeed('clip')),
  { ...attic, vodNo: 301, title: 'Tape 1: the late late show', views: 210, likes: 12, isAdult: true },
  { ...attic, vodNo: 302, title: 'Tape 2: erased', views: 90, likes: 4, refusal: 'VOD1000' },
  { ...attic, vodNo: 303, title: 'Tape 3: recorded over', views: 88, likes: 3, refusal: 'VOD1014' },
  { ...attic, vodNo: 304, title: 'Tape 4: not for your eyes', views: 85, likes: 2, hidden: 'owner' },
  { ...attic, vodNo: 305, title: 'Tape 5: put away by the staff', views: 80, likes: 2, hidden: 'admin' },
  { ...attic, vodNo: 306, title: 'Tape 6: locked in the safe', views: 77, likes: 1, refusal: 'VOD1008' },
  { ...attic, vodNo: 307, title: 'Tape 7: stopped halfway', views: 70, likes: 1, refusal: 'VOD1017' },
  { ...attic, vodNo: 308, title: 'Tape 8: stopped for good', views: 66, likes: 1, refusal: 'VOD1018' },
  { ...attic, vodNo: 309, title: 'Tape 9: members of another club', views: 61, likes: 0, refusal: 'VOD1011' },
  { ...attic, vodNo: 310, title: 'Tape 10: the other side of the sea', views: 54, likes: 0, refusal: 'VOD1005' },
  {
    ...attic,
    vodNo: 311,
    title: 'Tape 11: the cover is here, the tape is not',
    views: 43,
    likes: 0,
    isPlaylistBlocked: true,
  },
  { ...attic, vodNo: 312, title: 'Tape 12: a draw from far away', views: 31, likes: 0, categoryIdx: 25 },
];
