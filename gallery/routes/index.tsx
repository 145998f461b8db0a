export { GalleryIndex as default } from '../GalleryIndex';
