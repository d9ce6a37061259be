/*
 * Shows the plan of each listed market as a story, built by the same functions that make the page
 * for the app.
 */
import {use} from 'react'
import {WebFrame} from '@/platform/web-frame'
import {getSVGHtml} from './getSVGHtml'
import {loadNetwork} from './loadNetwork'

const markets = [
  {market: 'sg', locale: 'en-SG'},
  {market: 'my', locale: 'en-MY'},
  {market: 'th', locale: 'th-TH'},
] as const
/**
 * Built once as the module loads, so that use() gets the same promise on every render; a new one
 * each time would suspend again.
 */
const pages = markets.map(async ({market, locale}) =>
  getSVGHtml(market, await loadNetwork(market), locale, {zoomIn: 'Zoom in', zoomOut: 'Zoom out'}),
)

const Plan = ({page, title}: {page: Promise<string>; title: string}) => (
  <WebFrame title={title} source={{html: use(page)}} onMessage={() => {}} style={{height: 480}} />
)

export const stories = markets.map(({market}, index) => ({
  title: `Train lines: ${market}`,
  render: () => <Plan page={pages[index]} title={market} />,
}))
