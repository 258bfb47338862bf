import type { ChannelSeed } from './channels';

/** What people of one language are called and say. "{}" stands for the name of a category. */
interface Voice {
  region: ChannelSeed['region'];
  /** Channel ids with their nicknames. */
  people: [channelId: string, nickname: string][];
  about: string;
  titles: string[];
  posts: string[];
}

export const voices: Record<ChannelSeed['language'], Voice> = {
  EN: {
    region: 'NA',
    people: [
      ['nell', 'Nell_Again'],
      ['hugo', 'HugoTries'],
      ['wren', 'Wren'],
      ['ravi', 'Ravi_After_Six'],
      ['tess', 'Tess-Tube'],
      ['otis', 'Otis_Slowly'],
      ['lena', 'LenaLate'],
      ['milo', 'Milo'],
      ['jude', 'Jude_Unplugged'],
      ['opal', 'OpalOnAir'],
      ['cass', 'Cass'],
      ['ezra', 'Ezra_Explains'],
      ['faye', 'FayeAway'],
      ['iker', 'Ike_Likes_It'],
    ],
    about: 'Small channel, big kettle. Come in and say hello.',
    titles: [
      '{}: first try, be gentle',
      'One quiet hour of {}',
      '{} with your questions',
      'What I got wrong about {}',
      '{}, the long version',
      'Late night {}',
      'A friend shows me {}',
    ],
    posts: ['A picture from last time. Thank you all for coming.', 'What should we do next? I read everything.'],
  },
  TH: {
    region: 'TH',
    people: [
      ['fahsai', 'ฟ้าใส'],
      ['tonkla', 'ต้นกล้า_มาแล้ว'],
      ['namwan', 'น้ำหวาน'],
      ['phupha', 'ภูผา_ไปเรื่อย'],
      ['kaohom', 'ข้าวหอม'],
      ['daodao', 'ดาว_ดาว'],
      ['tawan', 'ตะวัน'],
      ['mokmok', 'หมอก_เช้า'],
    ],
    about: 'ช่องเล็กๆ อบอุ่น แวะมาทักทายกันนะ',
    titles: ['{} ครั้งแรก อย่าขำนะ', 'คืนนี้ {} ยาวๆ', '{} ถามได้ตอบได้', 'มาลอง {} ไปด้วยกัน', '{} แบบชิลๆ'],
    posts: ['รูปจากครั้งที่แล้ว คิดถึงทุกคน', 'ครั้งหน้าอยากดูอะไร พิมพ์บอกได้เลย'],
  },
  ZH: {
    region: 'GC',
    people: [
      ['xiaoyu', '小雨'],
      ['anning', '安宁_慢慢来'],
      ['dashan', '大山'],
      ['qiqi', '七七'],
      ['mingyue', '明月_夜谈'],
      ['tangtang', '糖糖'],
    ],
    about: '小小的频道，欢迎常来坐坐。',
    titles: ['第一次玩{}，请多关照', '今晚一起{}', '{}问答时间', '慢慢聊{}', '{}完整版'],
    posts: ['上次的照片，谢谢大家来。', '下次想看什么？留言告诉我。'],
  },
  KO: {
    region: 'GLOBAL',
    people: [
      ['haneul', '하늘'],
      ['bada', '바다_산책'],
      ['sori', '소리'],
      ['byeol', '별_헤는밤'],
      ['dami', '다미'],
      ['noeul', '노을'],
    ],
    about: '작지만 따뜻한 채널이에요. 편하게 인사해요.',
    titles: ['{} 처음 해봐요', '오늘 밤은 {}', '{} 질문 받아요', '천천히 즐기는 {}', '{} 풀버전'],
    posts: ['지난 방송 사진이에요. 고마워요!', '다음엔 뭐 할까요? 댓글로 알려주세요.'],
  },
  JA: {
    region: 'GLOBAL',
    people: [
      ['hinata', 'ひなた'],
      ['minato', 'みなと_散歩'],
      ['kaede', 'かえで'],
      ['yuzu', 'ゆず'],
    ],
    about: '小さなチャンネルです。気軽に声をかけてください。',
    titles: ['はじめての{}', '今夜は{}', '{}の質問に答えます', 'のんびり{}'],
    posts: ['この前の写真です。来てくれてありがとう。', '次は何をしましょうか？'],
  },
  ES: {
    region: 'NA',
    people: [
      ['luna', 'LunaLunera'],
      ['mateo', 'Mateo_en_casa'],
      ['sofi', 'Sofi'],
      ['bruno', 'Bruno'],
    ],
    about: 'Un canal pequeño con sitio para todos.',
    titles: ['{} por primera vez', 'Esta noche: {}', '{}: preguntas y respuestas', 'Con calma: {}'],
    posts: ['Una foto de la última vez. ¡Gracias por venir!', '¿Qué hacemos la próxima vez?'],
  },
};
