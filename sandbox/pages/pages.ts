/**
 * Holds the English and Thai words of the web pages that can be shown, keyed by the end of their
 * address, such as home-value/dashboard. samplePage looks up a visit's name here, takes the pair
 * for its language, and lets kind decide which controls the page gets and how its script reaches
 * the app. Without a kind, as for calculator, there are no controls. Whatever stands in links has
 * to be a key of this table, because samplePage reads the linked page's title without a check.
 * Pages may link to each other, as terms-of-service and privacy-policy do: links are followed one
 * step only.
 */
interface SamplePage {
  /**
   * The title serves as the heading, as the window's title and as the label of links from other
   * pages, so it has to make sense there without the text. Email-preferences links to alerts, for
   * example, and that link reads Alerts in English. Where a visit brings an article, the article's
   * title replaces this one in the heading and the window, but not in links. Both strings go into
   * the HTML as they stand, so a less-than sign or an ampersand has to be written as an entity.
   */
  en: [title: string, text: string]
  /**
   * The order has to match the English pair, because samplePage takes either apart by position.
   * The member names are also the language codes of a visit: another language needs a member here,
   * an entry in texts and a place in the type of Visit's language.
   */
  th: [title: string, text: string]
  /** A tool starts with a login, the renter's page holds a form, and home owners' pages remember what was asked before the login. */
  kind?: 'tool' | 'renter' | 'seller' | 'owner' | 'dashboard'
  /** Other pages that it leads to. */
  links?: string[]
}

/** The pages of the web site that the app shows. */
export const pages: Record<string, SamplePage | undefined> = {
  'about-us': {
    en: ['About us', 'Who we are, and how we help people find a home.'],
    th: ['เกี่ยวกับเรา', 'เราคือใคร และช่วยให้คุณหาที่อยู่อาศัยได้อย่างไร'],
    links: ['terms-of-service', 'privacy-policy'],
  },
  'affordability-calculator': {
    en: ['Affordability calculator', 'How much home your income and savings can buy.'],
    th: ['คำนวณกำลังซื้อ', 'รายได้และเงินออมซื้อที่อยู่อาศัยได้ในราคาเท่าไร'],
    kind: 'tool',
  },
  alerts: {en: ['Alerts', 'The searches that we watch for you.'], th: ['การแจ้งเตือน', 'การค้นหาที่เราติดตามให้']},
  calculator: {
    en: ['Mortgage calculator', 'What this home costs a month with our partner bank.'],
    th: ['คำนวณสินเชื่อบ้าน', 'บ้านหลังนี้ผ่อนเดือนละเท่าไรกับธนาคารพันธมิตร'],
  },
  eligibility: {
    en: ['Home loan eligibility', 'How likely a bank is to approve your home loan.'],
    th: ['ตรวจสอบสิทธิ์สินเชื่อบ้าน', 'โอกาสที่ธนาคารจะอนุมัติสินเชื่อบ้าน'],
    kind: 'tool',
  },
  'email-preferences': {
    en: ['Email preferences', 'Which emails you get from us.'],
    th: ['ตั้งค่าอีเมล', 'เลือกอีเมลที่อยากรับจากเรา'],
    links: ['alerts'],
  },
  feedback: {
    en: ['Feedback', 'Tell us what works well and what doesn’t.'],
    th: ['ความคิดเห็น', 'บอกเราว่าอะไรดีและอะไรควรปรับปรุง'],
  },
  'home-finance': {en: ['Home finance', 'All about loans for your home.'], th: ['สินเชื่อบ้าน', 'ทุกเรื่องสินเชื่อเพื่อที่อยู่อาศัย'], kind: 'tool'},
  'home-loan-eligibility': {
    en: ['Home loan eligibility', 'How much a bank would lend you for this home.'],
    th: ['ตรวจสอบสิทธิ์สินเชื่อบ้าน', 'ธนาคารจะให้คุณกู้ซื้อบ้านหลังนี้ได้เท่าไร'],
  },
  'home-seller': {
    en: ['Sell your home', 'Find an agent who sells homes like yours.'],
    th: ['ขายบ้าน', 'หาตัวแทนที่เชี่ยวชาญในย่านของคุณ'],
    kind: 'seller',
  },
  'home-seller/property-search': {
    en: ['Your home', 'Which home would you like to sell?'],
    th: ['บ้านที่จะขาย', 'อยากขายบ้านหลังไหน'],
    kind: 'seller',
  },
  'home-services': {en: ['Home services', 'Movers, cleaners and other help.'], th: ['บริการสำหรับบ้าน', 'ขนย้าย ทำความสะอาด และบริการอื่นๆ']},
  'home-value': {en: ['Home value', 'What your home is worth today.'], th: ['มูลค่าบ้าน', 'บ้านมีมูลค่าเท่าไรในวันนี้'], kind: 'owner'},
  'home-value/dashboard': {
    en: ['My homes', 'What your homes are worth over time.'],
    th: ['บ้านของฉัน', 'มูลค่าบ้านที่เปลี่ยนไปตามเวลา'],
    kind: 'dashboard',
  },
  'in-principle-approval': {en: ['In-principle approval', 'A few questions from the bank.'], th: ['การอนุมัติเบื้องต้น', 'คำถามสั้นๆ จากธนาคาร']},
  'past-sales': {
    en: ['Past sales', 'Where these prices come from, and what they tell of a home.'],
    th: ['ราคาที่ขายแล้ว', 'ราคาเหล่านี้มาจากไหน และบอกอะไรเกี่ยวกับที่อยู่อาศัยได้บ้าง'],
    links: ['terms-of-service'],
  },
  'pre-qualification': {
    en: ['Home loan pre-qualification', 'See how much you can borrow before you view homes.'],
    th: ['ประเมินสินเชื่อบ้านเบื้องต้น', 'รู้วงเงินกู้ก่อนไปดูบ้าน'],
    kind: 'tool',
  },
  'pre-qualification/questions': {
    en: ['What you can borrow', 'A few questions about your income and savings.'],
    th: ['วงเงินที่กู้ได้', 'คำถามสั้นๆ เกี่ยวกับรายได้และเงินออม'],
    kind: 'tool',
  },
  'privacy-policy': {
    en: ['Privacy policy', 'What we know about you, why, and how to have it deleted.'],
    th: ['นโยบายความเป็นส่วนตัว', 'ข้อมูลที่เราเก็บ เหตุผล และวิธีขอลบ'],
    links: ['terms-of-service'],
  },
  profile: {
    en: ['My profile', 'Your name, contact details and password.'],
    th: ['โปรไฟล์ของฉัน', 'ชื่อ ข้อมูลติดต่อ และรหัสผ่าน'],
    links: ['email-preferences'],
  },
  project: {en: ['Project', 'Floor plans, prices and everything else about it.'], th: ['โครงการ', 'แบบแปลน ราคา และข้อมูลทั้งหมดของโครงการ']},
  'project/green-score': {
    en: ['Green score', 'How we rate the sustainability of buildings.'],
    th: ['คะแนนอาคารเขียว', 'วิธีให้คะแนนความเป็นมิตรกับสิ่งแวดล้อมของอาคาร'],
  },
  'project/reviews': {en: ['Reviews', 'What residents say about the project.'], th: ['รีวิว', 'ผู้อยู่อาศัยพูดถึงโครงการว่าอย่างไร']},
  'property-guides': {
    en: ['Property guides', 'Buying, selling and renting, step by step.'],
    th: ['คู่มืออสังหาฯ', 'ซื้อ ขาย และเช่า ทีละขั้นตอน'],
    links: ['home-finance'],
  },
  refinancing: {en: ['Refinancing', 'What a new home loan would save you.'], th: ['รีไฟแนนซ์', 'สินเชื่อใหม่ช่วยประหยัดได้เท่าไร'], kind: 'tool'},
  'renter-profile': {
    en: ['Your rental preferences', 'Agents reply sooner when they know what you’re looking for.'],
    th: ['ความต้องการเช่า', 'ตัวแทนตอบเร็วขึ้นเมื่อรู้ว่าคุณกำลังหาอะไร'],
    kind: 'renter',
  },
  'terms-of-service': {
    en: ['Terms of service', 'The rules for using our app and web site.'],
    th: ['เงื่อนไขการใช้บริการ', 'กติกาในการใช้แอปและเว็บไซต์ของเรา'],
    links: ['privacy-policy'],
  },
}
