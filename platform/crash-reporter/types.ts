export interface Breadcrumb {
  category?: string
  message?: string
  level?: 'debug' | 'info' | 'warning' | 'error'
  data?: Record<string, unknown>
}

export interface ReportScope {
  fingerprint?: string[]
  extras?: Record<string, unknown>
  tags?: Record<string, string | number | boolean>
  /** Named groups of values. */
  contexts?: Record<string, unknown>
  breadcrumb?: Breadcrumb
}

export interface CrashReport extends Omit<ReportScope, 'breadcrumb'> {
  id: string
  time: number
  name: string
  message: string
  stack?: string
  user: CrashUser | null
  breadcrumbs: Breadcrumb[]
}

export interface CrashUser {
  id: string
}

export interface CrashReporter {
  /** Gives the id under which the report can be found. */
  capture(error: unknown, scope?: ReportScope): string
  setUser(user: CrashUser | null): void
  /** Set on every later report. */
  setTag(name: string, value: string | number | boolean): void
  addBreadcrumb(breadcrumb: Breadcrumb): void
  /** The latest reports, newest first. */
  readonly reports: readonly CrashReport[]
}
