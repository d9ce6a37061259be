const codes: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;', '/': '&#x2F;', '–': '&#8211;'}

/** Some texts come with their signs written as on web pages. */
export const escaped = (text: string) => text.replace(/[&<>"'/–]/g, sign => codes[sign])
