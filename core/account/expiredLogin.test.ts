import {isForEverybody} from './expiredLogin'

test.each([
  ['GET /bff/listings/60001', true],
  ['GET /folder/v5/listings/60001', true],
  ['GET /v1/search', true],
  ['POST /v2/search', true],
  ['PATCH /v5/listings/60001', false],
  ['DELETE /bff/listings/60001', false],
  ['POST /v1/listing/prompts', false],
  ['GET /bff/listings/mine', false],
  ['GET /bff/listings/60001/notes', false],
  ['GET /bff/listing-service/shortlist', false],
  ['GET /v1/feedback/search', false],
  ['GET /v1/consumer/enquiries', false],
  ['GET /v2/save-search', false],
  ['POST /v2/searches', false],
  ['GET /users/places', false],
])('%s is everybody’s: %p', (request, isOpen) => {
  const [method, path] = request.split(' ')
  expect(isForEverybody({method, url: `https://service.example${path}?region=sg`})).toBe(isOpen)
})
