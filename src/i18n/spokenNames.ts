/**
 * What a screen reader says for controls that show no text, by their English names. In the order of `languages`.
 * A name that is missing here is a type error where it is used.
 */
const names = {
  Accepted: ['사용 가능', 'ใช้ได้', '可用', '可用'],
  Back: ['뒤로', 'ย้อนกลับ', '返回', '返回'],
  'Chat bans': ['채팅 차단', 'แบนจากแชท', '聊天封禁', '聊天封鎖'],
  'Chat tools': ['채팅 도구', 'เครื่องมือแชท', '聊天工具', '聊天工具'],
  Clear: ['지우기', 'ล้าง', '清除', '清除'],
  Clip: ['클립', 'คลิป', '切片', '剪輯'],
  Close: ['닫기', 'ปิด', '关闭', '關閉'],
  Debug: ['디버그', 'ดีบัก', '调试', '偵錯'],
  'Edit picture': ['사진 편집', 'แก้ไขรูปภาพ', '编辑图片', '編輯圖片'],
  Emoticon: ['이모티콘', 'อีโมติคอน', '表情', '表情'],
  Emoticons: ['이모티콘', 'อีโมติคอน', '表情', '表情'],
  Error: ['오류', 'ข้อผิดพลาด', '错误', '錯誤'],
  Expand: ['크게 보기', 'ขยาย', '展开', '展開'],
  'Forbidden words': ['금칙어', 'คำต้องห้าม', '违禁词', '禁用詞'],
  'Freeze the chat': ['채팅 얼리기', 'ระงับแชท', '冻结聊天', '凍結聊天'],
  'Full screen': ['전체 화면', 'เต็มหน้าจอ', '全屏', '全螢幕'],
  'Gift gems': ['젬 선물', 'ส่ง Gem', '赠送宝石', '贈送寶石'],
  'Go live': ['방송하기', 'เริ่มไลฟ์', '开始直播', '開始直播'],
  'Hide text': ['글자 숨기기', 'ซ่อนข้อความ', '隐藏文字', '隱藏文字'],
  'Hide the chat': ['채팅 숨기기', 'ซ่อนแชท', '隐藏聊天', '隱藏聊天'],
  Information: ['정보', 'ข้อมูล', '信息', '資訊'],
  Keyboard: ['키보드', 'แป้นพิมพ์', '键盘', '鍵盤'],
  'Leave full screen': ['전체 화면 종료', 'ออกจากเต็มหน้าจอ', '退出全屏', '離開全螢幕'],
  Like: ['좋아요', 'ถูกใจ', '点赞', '按讚'],
  Minimise: ['작게 보기', 'ย่อ', '最小化', '最小化'],
  More: ['더보기', 'เพิ่มเติม', '更多', '更多'],
  Mute: ['음소거', 'ปิดเสียง', '静音', '靜音'],
  Notice: ['공지', 'ประกาศ', '公告', '公告'],
  Options: ['옵션', 'ตัวเลือก', '选项', '選項'],
  Pause: ['일시정지', 'หยุดชั่วคราว', '暂停', '暫停'],
  'Pinned message': ['고정된 메시지', 'ข้อความที่ปักหมุด', '置顶消息', '置頂訊息'],
  Play: ['재생', 'เล่น', '播放', '播放'],
  Ranking: ['랭킹', 'อันดับ', '排行榜', '排行榜'],
  Search: ['검색', 'ค้นหา', '搜索', '搜尋'],
  Send: ['보내기', 'ส่ง', '发送', '傳送'],
  Share: ['공유', 'แชร์', '分享', '分享'],
  'Show text': ['글자 보기', 'แสดงข้อความ', '显示文字', '顯示文字'],
  'Show the chat': ['채팅 보기', 'แสดงแชท', '显示聊天', '顯示聊天'],
  'Show the controls': ['조작 버튼 보기', 'แสดงปุ่มควบคุม', '显示控制按钮', '顯示控制按鈕'],
  'Show the profile': ['프로필 보기', 'ดูโปรไฟล์', '查看个人资料', '查看個人資料'],
  Stop: ['정지', 'หยุด', '停止', '停止'],
  'Thaw the chat': ['채팅 녹이기', 'ยกเลิกระงับแชท', '解冻聊天', '解凍聊天'],
  'To the end': ['맨 아래로', 'ไปล่างสุด', '前往底部', '前往底部'],
  'To the top': ['맨 위로', 'ไปบนสุด', '前往顶部', '前往頂部'],
  Unlike: ['좋아요 취소', 'เลิกถูกใจ', '取消点赞', '收回讚'],
  'Unlock the player': ['플레이어 잠금 해제', 'ปลดล็อกเครื่องเล่น', '解锁播放器', '解鎖播放器'],
  Unmute: ['음소거 해제', 'เปิดเสียง', '取消静音', '取消靜音'],
} satisfies Record<string, [string, string, string, string]>;

const languages = ['ko-KR', 'th-TH', 'zh-CN', 'zh-TW'];

export type SpokenName = keyof typeof names;

export const getSpokenName = (name: SpokenName, language: string): string =>
  names[name][languages.indexOf(language)] ?? name;
