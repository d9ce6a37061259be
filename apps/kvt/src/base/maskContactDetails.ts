import {commonRegexp} from '@/core/text/commonRegexp'

// What comes before a match says where to begin, and each part ends where the next one can't go on: listers write the text, and a long one is
// read once.
const email = /(?<![\w.%+-])([.%+-]*)\w[\w.%+-]*@([a-z\d.-]+\.[a-z]+)\b/gi
const website = /(?<![\w.@-])(-*)((?:https?:\/\/)?[a-z\d]+(?:[.-]+[a-z\d]+)*\.[a-z]{2,5}(?::\d+)?(?:\/\S*)?)/gi
const phoneNumber = String.raw`\+?(?:[ .(-][^\S ]?){0,20}(?:\d(?:[ .()-][^\S ]?){0,20}){7,11}\d`
const rangeOrPhone = new RegExp(`${commonRegexp.numberRange}|(${phoneNumber})`, 'g')

/** Shortens the addresses and numbers in what listers write, so that people get in touch through the app. Years and sizes stay. */
export const maskContactDetails = (text: string) =>
  text
    .replace(email, '$1...@$2')
    .replace(website, (_, dashes: string, address: string) => `${dashes}${address.slice(0, 5)}...`)
    .replace(rangeOrPhone, (match, phone?: string) => (phone ? `${/^\s/.test(phone) ? ' ' : ''}${phone.trim().slice(0, 6)}...` : match))
