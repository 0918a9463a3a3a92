#pragma once

#include "foundation/windows/views/BasePopup.h"

namespace engine {
class Slider;
}

namespace GameFlow {

class LoadingsManager;

/// The window that is open while the game starts. A toy tank shows by its position how far loading has come.
class SplashLoader : public BasePopup {
    FIELDS(SplashLoader, BasePopup, loaderProgressBar)

public:
    Ref<Slider> loaderProgressBar;

    bool IsShow() const { return _isShow; }

    Task<> OnShow(std::string showReason) override;
    Task<> OnHide(std::string result) override;

    /// Shows the progress of loading, from 0 to 1, and closes the window at 1.
    void LoaderProgressValue(float progress);

private:
    friend class engine::Container;
    void Construct(LoadingsManager* loadingsManager) { _loadingsManager = loadingsManager; }

    LoadingsManager* _loadingsManager = nullptr;
    bool _isShow = false;
};

}
