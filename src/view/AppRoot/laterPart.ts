export {LaterScreen, preloadPage} from './LaterScreen';
export {loadSignedInPart} from './loadSignedInPart';
export {startStore} from './startStore';
