#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"
#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

class Tank;

/// Points at a tank that the player may shoot at.
class TankPointer : public WorldSpaceUiBase {
    FIELDS(TankPointer, WorldSpaceUiBase, animation)

public:
    Ref<AnimationBase> animation;  ///< Plays while the pointer is visible.
    Ref<GameFlow::Tank> Tank;

    void OnEnable() override;
    void OnDisable() override;
    void OnAfterFrame() override;
};

}
