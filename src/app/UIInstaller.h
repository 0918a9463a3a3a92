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
    /// The canvas for these views. Its object also has the UIManager.
    Ref<engine::Canvas> rootCanvas;

    void OnStart() override;  ///< Makes UiManager forget all windows, so that the game starts without any.

protected:
    void InstallBindings(Container& container) override;
};

}
