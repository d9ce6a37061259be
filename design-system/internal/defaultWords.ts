import {appLanguage} from '@/platform/app-language'

const words = {
  en: {
    close: 'Close',
    clear: 'Clear',
    image: 'Image',
    loading: 'Loading',
    done: 'Done',
    next: 'Next',
    send: 'Send',
    previous_photo: 'Previous photo',
    next_photo: 'Next photo',
  },
  th: {
    close: 'ปิด',
    clear: 'ล้าง',
    image: 'รูปภาพ',
    loading: 'กำลังโหลด',
    done: 'เสร็จสิ้น',
    next: 'ถัดไป',
    send: 'ส่ง',
    previous_photo: 'รูปก่อนหน้า',
    next_photo: 'รูปถัดไป',
  },
}

/** What a part is called that the caller gave no name. */
export const defaultWord = (word: keyof typeof words.en) => words[appLanguage.current][word]
