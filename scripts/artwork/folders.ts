/** Where the made files go, seen from the project's folder, in which npm runs its scripts. */
export const fontFolder = 'src/view/styles/fonts';
export const pictureFolder = 'public/images';
export const assetFolder = 'assets';
