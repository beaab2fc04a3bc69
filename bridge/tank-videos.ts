// How the tank game reaches the advert object: its own page's, or else that of the outer page around it.

function portal(): PortalApi | undefined {
  if (window.h5api?.playAd) return window.h5api;
  try {
    return window.parent.h5api;
  } catch {
    return undefined;
  }
}

window.h5_7152_IsShowVideo = () => {
  let answer = false;
  portal()?.canPlayAd?.(({ canPlayAd, remain }) => {
    console.log('AD-->是否可播放广告:', canPlayAd, '剩余次数:', remain);
    answer = canPlayAd || remain > 0;
  });
  return answer;
};

window.h5_7152_ShowVideo = (callback) => {
  const api = portal();
  if (api?.playAd) api.playAd(callback);
  else setTimeout(() => callback({ code: 10010, message: '广告异常' }));
};
