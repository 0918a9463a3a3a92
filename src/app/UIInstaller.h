#pragma once

#include "engine/container/Installer.h"
#include "foundation/GameFlow.h"

namespace engine {
class Canvas;
}

namespace GameFlow {

/// Makes the UIManager available, which shows views (see BasePopup).
class UIInstaller : public Installer {
    FIELDS(UIInstaller, Installer, rootCanvas)

public:
    Ref<engine::Canvas> rootCanvas;  ///< The canvas for views. Its object also has the UIManager.

    /// Makes UiManager forget all windows, so that the game starts without any.
    void OnStart() override;

protected:
    void InstallBindings(Container& container) override;
};

}
