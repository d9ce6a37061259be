import {homeTexts} from '../home/texts/homeTexts'
import {navigationTexts} from './texts/navigationTexts'

/** What headers, tabs and the first screen say. To be awaited before anything is drawn. */
export const loadFirstTexts = () => Promise.all([navigationTexts.load(), homeTexts.load()])
