#pragma once

#include "battle/weapons/base/WeaponGeneral.h"
#include <optional>

namespace GameFlow {

/// Once it touches the ground it ricochets between cushions that nobody sees, through soil and all, until it
/// meets a tank or has had enough.
class Rampage : public WeaponGeneral {
    FIELDS(Rampage, WeaponGeneral, turnCount, halfWidth, halfHeight, speed)

public:
    int turnCount = 10;
    float halfWidth = 900;
    float halfHeight = 450;
    float speed = 3600;

    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    void Ricochet(Vec2 way);
    void End();

    std::optional<Vec3> _middle;
    int _turns = 0;
};

}
