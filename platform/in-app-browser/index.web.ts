import {linking} from '@/platform/linking'
import type {InAppBrowser} from './types'

/** A browser has tabs for that. */
export const inAppBrowser: InAppBrowser = {open: url => linking.openURL(url)}
