import {buildConfigOf} from '@/platform/build-config/buildConfigs'
import {operatorForm} from '@/platform/build-config/operatorForm'

function settingsOf(told?: object) {
  jest.resetModules()
  jest.doMock('@/platform/build-config', () => ({buildConfig: buildConfigOf({OPERATOR_SETTINGS: JSON.stringify(told)})}))
  return (require('./operatorSettings') as typeof import('./operatorSettings')).operatorSettings
}

test('an operator’s settings leave nothing of the sandbox’s, and what is empty or missing can be read like the rest', () => {
  const empty = Object.fromEntries([...Object.keys(operatorForm), 'mapsWebsite'].map(key => [key, '']))
  expect(settingsOf(empty)).toMatchObject({...operatorForm, mapsWebsite: settingsOf().mapsWebsite})
  const company = {name: 'Homes', number: '7'}
  expect(settingsOf({companies: {sg: company, my: ''}}).companies).toEqual({...operatorForm.companies, sg: company})
})
