/** As people tell it to those who help them. A browser names itself and its system in one. */
export const device = {brand: '', model: 'browser', system: '', systemVersion: navigator.userAgent}
