/*
 * Follows the progress of loading from OnShow to OnHide, moving the bar with each report and
 * closing the window once loading is complete.
 */
#include "ui/start/SplashLoader.h"

#include "engine/ui/Slider.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/loading/LoadingsManager.h"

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

void SplashLoader::LoaderProgressValue(float progress) {
    // Below 1 the bar moves. A value of 1, or less than a millionth above it, closes the window if
    // it is shown, and larger values do nothing.
    if (progress < 1)
        loaderProgressBar->SetValue(progress);
    else if (progress - 1 < 1e-6f && UIManager::Instance().IsViewShown<SplashLoader>())
        ClosePopup();
}

}
