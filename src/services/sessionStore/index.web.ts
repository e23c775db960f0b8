/** A browser has one store: it keeps the session token for this site alone, across reloads and tabs. */
export {deviceStore as sessionStore} from '../deviceStore';
