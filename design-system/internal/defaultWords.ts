import {appLanguage} from '@/platform/app-language'

const words = {
  en: {close: 'Close', clear: 'Clear', image: 'Image', loading: 'Loading'},
  th: {close: 'ปิด', clear: 'ล้าง', image: 'รูปภาพ', loading: 'กำลังโหลด'},
}

/** What a part is called that the caller gave no name. */
export const defaultWord = (word: keyof typeof words.en) => words[appLanguage.current][word]
