#pragma once

#include "engine/container/Installer.h"
#include "foundation/GameFlow.h"

namespace engine {
class Canvas;
}

namespace GameFlow {

/// Makes the UIManager available, which shows views. A view is a window, and code can wait until it has
/// opened or closed.
class UIInstaller : public Installer {
    FIELDS(UIInstaller, Installer, rootCanvas)

public:
    /// The canvas on which the UIManager shows its windows. The canvas's object also has the UIManager.
    Ref<engine::Canvas> rootCanvas;

    /// Makes UiManager forget all windows, so that the game starts without any.
    void OnStart() override;

protected:
    void InstallBindings(Container& container) override;
};

}
