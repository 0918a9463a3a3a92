#pragma once

#include "engine/container/Installer.h"
#include "foundation/GameFlow.h"

namespace engine {
class Canvas;
}

namespace GameFlow {

/// Lets everybody find who shows views, and where.
class UIInstaller : public Installer {
    FIELDS(UIInstaller, Installer, rootCanvas)

public:
    Ref<engine::Canvas> rootCanvas;  ///< With a UIManager.

    /// The game begins without windows.
    void OnStart() override;

protected:
    void InstallBindings(Container& container) override;
};

}
