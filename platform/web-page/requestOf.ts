import {loginCookies} from '@/platform/login-cookies'
import type {WebPageSource} from './types'

/** The first request to a site, with its cookies. */
export const requestOf = ({uri, headers, cookies}: WebPageSource) => ({
  uri,
  headers: {...headers, ...(cookies && loginCookies.headersWith(cookies))},
})
