import {parseArgs} from 'node:util';
import {startTestServer} from './server';

/*
 * npx tsx testServer/main.ts --port 5000 --persona 201 --card-program 2
 * Sign in as "persona-302@ex.test" for persona 302, with the password of `members.ts`.
 */
const {values} = parseArgs({
  options: {
    port: {type: 'string', default: '5000'},
    persona: {type: 'string'},
    'card-program': {type: 'string'},
  },
});
const program = values['card-program'];
startTestServer({
  port: Number(values.port),
  persona: values.persona,
  cardProgram: program === undefined ? undefined : Number(program),
}).then(({url}) => console.log(`The test back-end answers at ${url}`));
