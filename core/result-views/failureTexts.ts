import {appLanguage} from '@/platform/app-language'

const english = {
  title: 'Oops, something went wrong!',
  notLoaded: 'We couldn’t load this. Please try again.',
  unexpected: 'Sorry, there seems to be an unexpected error.',
  connection: 'There seems to be a problem with your connection.',
  blocked: (address: string) =>
    `Access to this app has been blocked by Cloudflare due to suspicious behavior. If you believe this block has been triggered in error, please share the Ray ID with us by emailing our customer support team at ${address}`,
  error: 'Error',
  retry: 'Retry',
  back: 'Back',
  close: 'Close',
}

const thai: typeof english = {
  title: 'เกิดข้อผิดพลาด',
  notLoaded: 'โหลดข้อมูลไม่สำเร็จ โปรดลองอีกครั้ง',
  unexpected: 'โหลดหน้านี้ไม่สำเร็จ โปรดลองอีกครั้ง',
  connection: 'โปรดตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
  blocked: address => `Cloudflare บล็อกการเข้าใช้แอปนี้เพราะพบพฤติกรรมน่าสงสัย หากคิดว่าเป็นความผิดพลาด โปรดส่ง Ray ID มาที่ ${address}`,
  error: 'ข้อผิดพลาด',
  retry: 'ลองอีกครั้ง',
  back: 'ย้อนกลับ',
  close: 'ปิด',
}

/** Part of the code: a failure view has to speak when the tables of texts are what failed to come. */
export const failureTexts = () => (appLanguage.current === 'th' ? thai : english)
