import {addressOf, pageAt, pagesOf, type Site} from './pages'

/** An app whose pages lie above its tabs without a stack around them. */
const site: Site = {
  around: [],
  tabs: 'Tabs',
  tabNames: ['Home', 'Guides'],
  pages: {
    Guides: {address: 'guides'},
    Guide: {reopen: ({params}) => params, address: 'guide', id: {of: ({slug}) => slug, params: slug => ({slug})}},
    Editor: {},
  },
}

test('pages are opened again up to the first that lives on its objects, each by its address', () => {
  const open = [
    {name: 'Tabs', state: {index: 1, routes: [{name: 'Home'}, {name: 'Guides'}]}},
    {name: 'Guide', params: {slug: 'loans'}},
  ]
  const pages = pagesOf({routes: [...open, {name: 'Editor'}, {name: 'Guide', params: {slug: 'above'}}]}, site)
  const addresses = pages.map(page => addressOf(page, site))
  expect(addresses).toEqual(['#/guides', '#/guide/loans'])
  expect(addresses.map(address => pageAt(address, site))).toEqual(pages)
})

test('pages stay open below what covers them all', () => {
  const pages = {name: 'Pages', state: {routes: [{name: 'Tabs'}, {name: 'Guide', params: {slug: 'loans'}}]}}
  expect(pagesOf({routes: [pages, {name: 'Login', state: {routes: [{name: 'Code'}]}}]}, {...site, around: ['Pages']})).toMatchObject([
    {name: 'Tabs'},
    {name: 'Guide', params: {slug: 'loans'}},
  ])
})

test.each(['', '#/', '#/nowhere', '#/guide'])('"%s" names no page', address => {
  expect(pageAt(address, site)).toBeUndefined()
})
