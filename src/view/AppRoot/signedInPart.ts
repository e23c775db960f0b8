export {Authed, preloadPage} from '#/view/Authed';
export {ReduxModal} from './ReduxModal';
