import type {Answers} from '../http/answers.ts'

export const pictures: Answers = {
  'GET /pictures/:subject/:size/:name': ({context}) =>
    context.body(
      '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 800 600"><rect width="800" height="600" fill="#cbb89d"/></svg>',
      200,
      {
        'content-type': 'image/svg+xml',
      },
    ),
}
