import type {LocaleCode} from '@/core/config/markets'

const english = {
  ok: 'OK',
  all: 'All',
  undo: 'Undo',
  rent: 'Rent',
  buy: 'Buy',
  see_more_button: 'See more',
  read_more: 'Read more',
  read_less: 'Read less',
  search_location_hint: 'Search Location',
  edit: 'Edit',
  delete: 'Delete',
  save: 'Save',
  cancel: 'Cancel',
}

const thai: typeof english = {
  ok: 'ตกลง',
  all: 'ทั้งหมด',
  undo: 'ยกเลิก',
  rent: 'เช่า',
  buy: 'ซื้อ',
  see_more_button: 'ดูเพิ่มเติม',
  read_more: 'อ่านเพิ่มเติม',
  read_less: 'ย่อ',
  search_location_hint: 'ค้นหาทำเล',
  edit: 'แก้ไข',
  delete: 'ลบ',
  save: 'บันทึก',
  cancel: 'ยกเลิก',
}

/** Texts that every feature of the modular layer may use under the namespace "common". */
export const commonTexts = {
  'en-SG': {...english, currency_sign: 'S$', money: 'S$ {{amount}}', provident_fund: 'CPF'},
  'en-MY': {...english, currency_sign: 'RM', money: 'RM {{amount}}', provident_fund: 'EPF'},
  'en-TH': {...english, currency_sign: '฿', money: '฿{{amount}}', provident_fund: 'Provident fund'},
  'th-TH': {...thai, currency_sign: '฿', money: '฿{{amount}}', provident_fund: 'กองทุนสำรองเลี้ยงชีพ'},
} satisfies Record<LocaleCode, typeof english & {currency_sign: string; money: string; provident_fund: string}>
