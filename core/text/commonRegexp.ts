/** Patterns of what users type and read. The texts among them are compiled by their callers, with the flags they need. */
export const commonRegexp = {
  // Each "." or "-" belongs to one place only: nested repeats would try every way to split a long address and hang the app.
  email: /^\w+(?:(?:\+[.-]?|[.-])\w+)*@\w+(?:[.-]\w+)*\.\w{2,}$/,
  /** A phone number of Singapore. */
  countryCode: /((?:\+65|65)?[689]\d{7})/,
  website: String.raw`((https?://)?(www\.)?[-a-zA-Z0-9@:%._\+~#=]{1,256}\.(co|com|me|com\.sg|com\.id|com\.my|com\.th|sg|id|my|th)\b([-a-zA-Z0-9()@:%_\+.~#?&//=]*)?)|(((https?://)|(www\.))[-a-zA-Z0-9@:%._\+~#=]{1,256}\.[a-zA-Z0-9()]{2,8}\b([-a-zA-Z0-9()@:%_\+.~#?&//=]*)?)`,
  phoneNumber: String.raw`(?:[-+() ]*\d){8,13}`,
  /** Days, and ranges of years, sizes and rents: as many digits as a phone number, but none. */
  numberRange: [
    // No number may go on behind a rent: in "$3000 - 9123 4567" it says whom to call.
    String.raw`(?:\bRM(?! [689]\d{3} ?[-–] ?\d{4}\b(?<!00))|\$|฿) ?[1-9]\d{1,4} ?[-–] ?[1-9]\d{1,4}(?!\.?\d|(?:[-+() ]*\d){3})`,
    // A row of signs is tried once, from its beginning: a long one would hold the text up.
    String.raw`(?<![-.\s()])[-.\s()]*\b(?:[0-3]?\d[-.][01]?\d[-.](?:19|20|25)\d\d|(?:19|20)\d\d(?:-\d\d-\d\d| ?[-–] ?(?:19|20)\d\d)|\d{2,5} ?[-–] ?\d{2,5}(?= ?(?:[Ss][Qq]|[Ss][Ff]|[Pp][Ss][Ff]|ft|m²|m2|ตร|ตาราง|ไร่|บาท)))(?!\d)`,
  ].join('|'),
  emailInText:
    '[a-zA-Z0-9.!#$%&*+/=?^_`{|}~-]+@[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?(?:[.]{1,2}[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?){1,2}',
  /** A LINE id (second group) behind its label (first group). */
  line: '(?:^|)(LineId|Line Id|Line-Id|Line id|ไอดีไลด์|Line ID|Line ?@|Line ?:|Line ?- |Line ?:-)(?:-|:|-)? ?([@a-zA-Z0-9._-]*)',
}
