// Browsers ask for a picture once. The chooser asks until it comes.
import { fetchFile } from '#engine/files/fetch-file';

for (const image of document.images) {
  void fetchFile(image.dataset.src!, { patience: Number.POSITIVE_INFINITY }).then((file) => {
    image.src = URL.createObjectURL(new Blob([file]));
  });
}
