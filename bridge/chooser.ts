/*
 * Shows each image under the address `bringAddress` finds for `data-src`.
 */
import { bringAddress } from '#engine/files/fetch-file';

for (const image of document.images) {
  void bringAddress(image.dataset.src!).then((address) => {
    image.src = address;
  });
}
