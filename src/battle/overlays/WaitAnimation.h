#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"
#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

/// Three dots in a bubble over a tank, while its driver thinks about the shot.
class WaitAnimation : public WorldSpaceUiBase {
    FIELDS(WaitAnimation, WorldSpaceUiBase, animation)

public:
    Ref<AnimationBase> animation;  ///< Plays while the bubble is visible.

    void ShowWithDelay(float delay);  ///< The delay is in seconds.

    /// Also cancels a ShowWithDelay whose delay isn't over.
    void Hide();

    void OnEnable() override;
    void OnDisable() override;
    void OnDestroy() override;
};

}
