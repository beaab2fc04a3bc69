// The bridge between a game page and the host that frames it. A start page loads it before anything else:
// <script src="ad.js" data-text="what the host is told with each request"></script>
import { hostVideo } from './host';

const text = document.currentScript?.dataset.text ?? '';

window.QV_ShowAds = () => {
  console.log('触发广告了');
  hostVideo(window)?.(text);
};

window.QV_CloseAd = (value) => {
  console.log('被顶层调起');
  window.QV_CloseAdVideo?.(value);
};

window.QV_ShowTips = (tip) => {
  console.log('被顶层调起');
  window.QV_ShowTips2?.(tip);
};
