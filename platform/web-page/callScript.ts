import {siteOf} from './belongsTo'

/** Calls a function of the page that is open, unless it has made way for another site's since it asked. */
export function callScript(home: string, name: string, values: unknown[]) {
  const call = `window.${name}?.(${values.map(value => JSON.stringify(value) ?? 'undefined').join()})`
  return `if (${JSON.stringify(siteOf(home))}.includes(location.origin)) ${call}; true`
}
