#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"
#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

/// Three dots in a bubble: this tank thinks about its shot.
class WaitAnimation : public WorldSpaceUiBase {
    FIELDS(WaitAnimation, WorldSpaceUiBase, animation)

public:
    Ref<AnimationBase> animation;  ///< Plays as long as it is shown.

    void ShowWithDelay(float delay);  ///< Seconds.

    /// Also if it was still to come.
    void Hide();

    void OnEnable() override;
    void OnDisable() override;
    void OnDestroy() override;
};

}
