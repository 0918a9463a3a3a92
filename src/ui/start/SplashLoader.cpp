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

// It drives on smoothly, however large the steps are, and to the end of the road before the curtain rises: a
// splash that only flashes up looks like a mistake.
void SplashLoader::LoaderProgressValue(float progress) {
    const bool isDone = std::abs(1 - progress) < 1e-6f;
    if (progress > 1 && !isDone)
        return;
    Tweens::Kill(*loaderProgressBar);
    Tween drive(*loaderProgressBar);
    drive.Value(loaderProgressBar->GetValue(), progress, isDone ? 0.7s : 0.3s,
                [bar = loaderProgressBar](float value) { bar->SetValue(value); });
    drive.InRealTime();
    if (isDone)
        drive.Then([this] { ClosePopup(); });
}

}
