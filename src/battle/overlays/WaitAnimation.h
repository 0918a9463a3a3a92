#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"
#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

/// A speech bubble with three dots over a tank. The bubble shows that the bot or player who drives the tank
/// is still thinking about the shot.
class WaitAnimation : public WorldSpaceUiBase {
    FIELDS(WaitAnimation, WorldSpaceUiBase, animation)

public:
    Ref<AnimationBase> animation;  ///< Moves the three dots while the speech bubble is visible.

    /// Shows the speech bubble with the three dots after this many seconds.
    void ShowWithDelay(float delay);

    /// Hides the speech bubble. Also cancels a ShowWithDelay whose delay isn't over.
    void Hide();

    void OnEnable() override;
    void OnDisable() override;
    void OnDestroy() override;
};

}
