#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Opens under a tank, which falls and falls, and then lands. Whom it misses feels little.
class Portal : public WeaponGeneral {
    FIELDS(Portal, WeaponGeneral, catchRadius, falls, fallSeconds)

public:
    float catchRadius = 420;
    int falls = 3;
    float fallSeconds = 0.45f;

    void CollisionActivity(const CollisionInfo& collision) override;

private:
    void ShowFall(SceneObject& look, const Vec3& place) const;
    Task<> Drop(Ref<Tank> tank);
};

}
