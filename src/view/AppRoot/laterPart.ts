export {LaterScreen, preloadPage} from './LaterScreen';
export {ReduxModal} from './ReduxModal';
export {startStore} from './startStore';
