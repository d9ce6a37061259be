/*
 * Writes an agent's customer reviews from stock sentences. starsOf splits the agent's number of
 * reviews into stars that fit the rating, and reviewsOf shuffles these, dates them and gives each
 * a customer and a text. All draws come from one Random seeded by the agent's id, so an agent
 * keeps the same reviews as long as the order of draws and the lists stay the same.
 */
import type {LocalName, Market} from '../../core/market-data/types.ts'
import {Random} from './random.ts'
import type {Agent} from './types.ts'

const customers: Record<Market, string[]> = {
  sg: ['Wei Ling', 'Hafiz Rahmat', 'Jo Fernandez', 'Arun K.', 'Cheryl Ang', 'Tan Boon Kiat', 'Mei Sim', 'D. Pereira', 'Sasha Low', ''],
  my: ['Aina Zulkifli', 'Ken Yeoh', 'Priya Raman', 'Faizal M.', 'Wong Mei Yee', 'Sarah Lim', 'Hakim Othman', 'Devi S.', ''],
  th: ['ปิยะ ว.', 'Nok Suwan', 'อารีย์ มั่นคง', 'Tom Becker', 'ศิริพร ท.', 'Beam K.', 'วรวุฒิ ดี', ''],
}

/**
 * A review joins one opening, one detail and one ending, each drawn on its own, so every sentence
 * has to fit with all those of the other lists.
 */
const openings: LocalName[] = [
  {en: 'We had three weeks to find a flat near the school.', th: 'เรามีเวลาหาบ้านใกล้โรงเรียนแค่สามสัปดาห์'},
  {en: 'This was our first purchase, and we had many questions.', th: 'เราซื้อบ้านครั้งแรกและมีคำถามเยอะมาก'},
  {en: 'I was abroad while my place was being sold.', th: 'ช่วงที่ขายห้อง ฉันอยู่ต่างประเทศ'},
  {en: 'The first two offers fell through.', th: 'ผู้ซื้อสองรายแรกยกเลิกไป'},
  {en: 'We were looking to rent for a year.', th: 'เราหาบ้านเช่าหนึ่งปี'},
  {en: 'My parents wanted something smaller, without stairs.', th: 'พ่อแม่อยากได้บ้านหลังเล็กลงที่ไม่มีบันได'},
]
const details: LocalName[] = [
  {
    en: 'Every viewing was well prepared, with the fees and the state of the building on one page.',
    th: 'นัดชมทุกครั้งเตรียมข้อมูลมาครบ ทั้งค่าส่วนกลางและสภาพอาคาร',
  },
  {en: 'Messages were answered within the hour, also at the weekend.', th: 'ตอบข้อความเร็ว แม้เป็นวันหยุด'},
  {en: 'We were told frankly which homes were overpriced.', th: 'บอกตรงๆ ว่าบ้านหลังไหนราคาสูงเกินไป'},
  {en: 'The paperwork was explained step by step, and nothing came as a surprise.', th: 'อธิบายเอกสารทีละขั้น ไม่มีเรื่องให้ตกใจ'},
  {en: 'The price was negotiated calmly and came down further than we had hoped.', th: 'ต่อรองราคาอย่างใจเย็น และได้ราคาดีกว่าที่หวัง'},
]
const endings: LocalName[] = [
  {en: 'We would ask again.', th: 'มีโอกาสจะใช้บริการอีก'},
  {en: 'Thank you for the patience.', th: 'ขอบคุณที่ใจเย็นกับเรา'},
  {en: 'One viewing started late, everything else went well.', th: 'มีนัดชมครั้งหนึ่งที่เริ่มช้า นอกนั้นดีทุกอย่าง'},
  {en: '', th: ''},
]
const replyTexts: LocalName[] = [
  {en: 'Thank you! Enjoy the new place.', th: 'ขอบคุณค่ะ ขอให้มีความสุขกับบ้านใหม่'},
  {en: 'It was a pleasure to work with you.', th: 'ยินดีที่ได้ดูแลครับ'},
]

export interface Review {
  /**
   * The agent's id times 1000 plus the position, which leaves room for 999 reviews beside the
   * rejected one.
   */
  id: number
  customer: string
  stars: number
  text: LocalName
  daysAgo: number
  isRejected: boolean
  reply?: LocalName
  source?: {displayName: string; url: string}
}

/** How often each number of stars was given, so that the average comes out right. */
export function starsOf({rating, reviews}: Agent): Record<number, number> {
  // Stars short of a perfect score. A rating of 4.8 from 50 reviews lacks 10.
  const missing = Math.round((5 - rating) * reviews)
  // A three uses up two missing stars and a four uses one. Of 10 missing, one three takes 2 and
  // eight fours take the rest, which leaves 41 fives: 240 stars in all, or 4.8 each.
  const threes = Math.floor(missing / 6)
  // The first limit keeps the number of fives from falling below zero.
  const fours = Math.min(reviews - threes, missing - 2 * threes)
  return {5: reviews - fours - threes, 4: fours, 3: threes, 2: 0, 1: 0}
}

/** What people say of an agent, newest first. The last one was turned down and is not for everybody. */
export function reviewsOf(agent: Agent, market: Market): Review[] {
  const random = new Random(`reviews ${agent.id}`)
  const split = starsOf(agent)
  // One entry for each review, with a random place to sort by. Without it all the fives would come
  // first.
  const stars = [5, 4, 3].flatMap(count => Array.from({length: split[count]}, () => ({count, place: random.next()})))
  stars.sort((a, b) => a.place - b.place)
  let daysAgo = 0
  const reviews = stars.map(({count}, index): Review => {
    // Adds up from one review to the next, so the list runs from new to old without sorting.
    daysAgo += random.whole(3, 40)
    const parts = [random.pick(openings), random.pick(details), random.pick(endings)]
    // Both languages use the same three parts and so tell the same story. A part with no text in a
    // language adds no space either.
    const told = (locale: keyof LocalName) => parts.flatMap(part => part[locale] || []).join(' ')
    return {
      id: agent.id * 1000 + index,
      customer: random.pick(customers[market]),
      stars: count,
      text: {en: told('en'), th: told('th')},
      daysAgo,
      isRejected: false,
      reply: random.chance(0.25) ? random.pick(replyTexts) : undefined,
      source: random.chance(0.12) ? {displayName: 'Agentwise', url: 'https://agentwise.example/reviews'} : undefined,
    }
  })
  const [first] = reviews
  // The rejected review repeats the first one under the last id of the agent's range and is 9 days
  // older than the oldest. It comes on top of the number that starsOf splits up.
  return first ? [...reviews, {...first, id: first.id + 999, daysAgo: daysAgo + 9, isRejected: true}] : []
}
