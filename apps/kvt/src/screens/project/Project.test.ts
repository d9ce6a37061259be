// What counts is what the service takes and tells.
// oxlint-disable-next-line no-restricted-imports
import {createSandbox} from '@/sandbox/server'
import {loadProject} from './Project'

test('the service knows every field that the page asks for', async () => {
  const sandbox = await createSandbox({inMemory: true})
  globalThis.fetch = async (input, init) => sandbox.fetch(new Request(input, init))
  const {my} = (await (await sandbox.request('/sandbox/homes')).json()) as {my: {anotherProject: number; house: number}}
  const project = await loadProject(String(my.anotherProject))
  expect(project?.properties?.map(({title}) => title)).toEqual(['Type A3', 'Type B4', 'Type C5'])
  await expect(loadProject('1')).rejects.toMatchObject({status: 404})
})
