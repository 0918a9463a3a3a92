#pragma once

#include "battle/weapons/kinds/rollers/FlameWall.h"

namespace GameFlow {

/// Slides through everybody, on ice that stays. Whom it hugs cannot drive in the next turn.
class Frostbite : public FlameWall {
    FIELDS(Frostbite, FlameWall)

public:
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    void LayIce();

    std::optional<float> _iceX;  // Where it has left ice last.
};

}
