#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"
#include "foundation/windows/animations/AnimationBase.h"

namespace GameFlow {

class Tank;

/// Points at a tank that the player may shoot at.
class TankPointer : public WorldSpaceUiBase {
    FIELDS(TankPointer, WorldSpaceUiBase, animation, arrow)

public:
    Ref<AnimationBase> animation;  ///< Plays as long as it is shown.
    Ref<SceneObject> arrow;        ///< Points down until it is turned.
    Ref<GameFlow::Tank> Tank;

    /// Points that way: up, down or to a side.
    void Turn(Vec2 way) const;

    void OnEnable() override;
    void OnDisable() override;
    void OnAfterFrame() override;
};

}
