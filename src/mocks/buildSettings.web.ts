export {settings as buildSettings} from '#/services/settings';
