// Who is signed in during a test.
export const ann = { id: 'ann', accessToken: 'ann-1' }
export const ben = { id: 'ben', accessToken: 'ben-1' }
export const cleo = { id: 'cleo', accessToken: 'cleo-1' }
