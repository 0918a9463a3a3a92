#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"
#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

/// Three dots in a bubble over a tank, which are shown while the tank's driver thinks about the shot.
class WaitAnimation : public WorldSpaceUiBase {
    FIELDS(WaitAnimation, WorldSpaceUiBase, animation)

public:
    Ref<AnimationBase> animation;  ///< Moves the dots while the bubble is visible.

    void ShowWithDelay(float delay);  ///< Shows the bubble after some seconds.

    /// Hides the bubble. Also cancels a ShowWithDelay whose delay isn't over.
    void Hide();

    void OnEnable() override;
    void OnDisable() override;
    void OnDestroy() override;
};

}
