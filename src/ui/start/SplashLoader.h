#pragma once

#include "foundation/windows/views/BasePopup.h"

namespace engine {
class Slider;
}

namespace GameFlow {

class LoadingsManager;

/// What the player sees while the game starts: the tin tank drives as far as loading has come.
class SplashLoader : public BasePopup {
    FIELDS(SplashLoader, BasePopup, loaderProgressBar)

public:
    Ref<Slider> loaderProgressBar;

    bool IsShow() const { return _isShow; }

    Task<> OnShow(std::string showReason) override;
    Task<> OnHide(std::string result) override;

    /// Takes the mean progress of all that is loading, and closes the splash when it is 1.
    void LoaderProgressValue(float progress);

private:
    friend class engine::Container;
    void Construct(LoadingsManager* loadingsManager) { _loadingsManager = loadingsManager; }

    LoadingsManager* _loadingsManager = nullptr;
    bool _isShow = false;
};

}
