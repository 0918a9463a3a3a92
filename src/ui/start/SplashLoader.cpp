#include "ui/start/SplashLoader.h"

#include "engine/ui/Slider.h"
#include "gameflow/loading/LoadingsManager.h"

#include <cmath>

namespace GameFlow {

COMPONENT(SplashLoader)

Task<> SplashLoader::OnShow(std::string showReason) {
    if (_loadingsManager)
        _loadingsManager->OnChangeProgress.Add(this, &SplashLoader::LoaderProgressValue);
    _isShow = true;
    return BasePopup::OnShow(std::move(showReason));
}

Task<> SplashLoader::OnHide(std::string result) {
    if (_loadingsManager)
        _loadingsManager->OnChangeProgress.Remove(this, &SplashLoader::LoaderProgressValue);
    return BasePopup::OnHide(std::move(result));
}

// It drives on smoothly, however large the steps are.
void SplashLoader::LoaderProgressValue(float progress) {
    if (std::abs(1 - progress) < 1e-6f)
        return ClosePopup();
    if (progress > 1)
        return;
    Tweens::Kill(*loaderProgressBar);
    Tween(*loaderProgressBar)
        .Value(loaderProgressBar->GetValue(), progress, 0.3s,
               [bar = loaderProgressBar](float value) { bar->SetValue(value); })
        .InRealTime();
}

}
