import {fetchFiles} from './fetchFiles'

test('the files of an import travel, but run only once it is asked for in earnest', () => {
  const run = jest.fn(async (_addresses: string[]) => {})
  const scope = Object.assign(globalThis, {__DEV__: false, __loadBundleAsync: run})
  const load = () => scope.__loadBundleAsync(['/card.js', '/list.js'])

  fetchFiles(load)
  const links = [...document.querySelectorAll('link[rel=preload]')]
  expect(links.map(link => link.getAttribute('href'))).toEqual(['/card.js', '/list.js'])
  expect(run).not.toHaveBeenCalled()
  void load()
  expect(run).toHaveBeenCalled()
})
