import type {Ref} from 'react'
import type {Cookies} from '@/platform/login-cookies/cookies'

export interface Visit {
  url: string
  canGoBack: boolean
}

export interface WebPageHandle {
  /** To the page before, which there is when `canGoBack` said so, also from one that failed. */
  goBack(): void
  /** Asks once more for a page that failed, with the same way back. */
  retry(): void
  /** On to another page of the site. */
  open(address: string): void
  /** Calls a global function of the page that is open. */
  call(name: string, ...values: unknown[]): void
}

export interface WebPageSource {
  uri: string
  headers: Record<string, string>
  /** For all pages of the site, also those that somebody goes on to. */
  cookies?: Cookies
  /** For a site that asks for a name and a password before it shows anything. */
  credentials?: {username: string; password: string}
}

export interface WebPageProps {
  ref?: Ref<WebPageHandle>
  /** An address of the settings. Only pages of its site open here, hear from the app and are heard. */
  home: string
  /** Read once: a page that is open isn't loaded again when the headers change. */
  source: WebPageSource
  /** What readers of the screen are told that it shows. */
  title: string
  /** Runs in every page, before its own scripts and again when it has loaded. */
  script?: string
  onMessage?: (text: string) => void
  onVisit: (visit: Visit) => void
  /** Says no to pages that the app has a screen for. */
  shouldOpen?: (address: string) => boolean
  /** A link to another site, or to no site at all. */
  onOutsideLink: (address: string) => void
  /** The page itself is there, though its pictures may be on their way. Called more than once. */
  onLoad: () => void
  /** With the status of the answer, if there was one, and whether the page that came with it is left to find out by itself. */
  onFail: (status?: number, isLeft?: boolean) => void
  /** The phone has ended the page, as it does for want of memory. Nothing is left of it, nor of the way back. */
  onEnd?: () => void
}
