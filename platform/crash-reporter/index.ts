import {randomUuid} from '@/platform/random'
import {scrub, scrubText} from './scrub'
import type {Breadcrumb, CrashReport, CrashReporter, CrashUser} from './types'

export type {Breadcrumb, CrashReporter, CrashUser} from './types'

const REPORTS_KEPT = 50
const BREADCRUMBS_KEPT = 30

const reports: CrashReport[] = []
const breadcrumbs: Breadcrumb[] = []
const tags: Record<string, string | number | boolean> = {}
let user: CrashUser | null = null

/** This build has no reporting service: reports stay on the device, where the developer tools list them. Nothing is sent. */
export const crashReporter: CrashReporter = {
  reports,

  capture(error, scope = {}) {
    const {name, message, stack} = error instanceof Error ? error : {name: 'Message', message: String(error), stack: undefined}
    const {fingerprint, extras, contexts, breadcrumb} = scope
    const report: CrashReport = {
      id: randomUuid().replaceAll('-', ''),
      time: Date.now(),
      name,
      message: scrubText(message),
      stack: stack && scrubText(stack),
      user,
      fingerprint,
      extras: scrub(extras),
      contexts: scrub(contexts),
      tags: {...tags, ...scope.tags},
      breadcrumbs: breadcrumb ? [...breadcrumbs, scrub(breadcrumb)] : [...breadcrumbs],
    }
    reports.unshift(report)
    reports.length = Math.min(reports.length, REPORTS_KEPT)
    if (__DEV__) console.warn(`[report ${report.id}] ${report.name}: ${report.message}`, report.extras ?? '')
    return report.id
  },

  setUser(value) {
    user = value
  },

  setTag(name, value) {
    tags[name] = value
  },

  addBreadcrumb(breadcrumb) {
    breadcrumbs.push(scrub(breadcrumb))
    if (breadcrumbs.length > BREADCRUMBS_KEPT) breadcrumbs.shift()
  },
}
