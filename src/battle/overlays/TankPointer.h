#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"
#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

class Tank;

/// A target over a tank at which the player may shoot.
class TankPointer : public WorldSpaceUiBase {
    FIELDS(TankPointer, WorldSpaceUiBase, animation)

public:
    Ref<AnimationBase> animation;  ///< Plays while the target is visible.
    Ref<GameFlow::Tank> Tank;

    void OnEnable() override;
    void OnDisable() override;
    void OnAfterFrame() override;
};

}
