export {preloadPage} from '#/view/Authed';
export {LaterScreen} from './LaterScreen';
export {ReduxModal} from './ReduxModal';
