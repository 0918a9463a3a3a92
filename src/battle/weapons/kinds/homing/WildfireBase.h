#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A nest: stops, stands up, hovers and lets out what lives in it. From level 4 on it then dives at somebody
/// itself.
class WildfireBase : public WeaponGeneralCollision {
    FIELDS(WildfireBase, WeaponGeneralCollision, radius, rotationSpeed, idleEffectRoot,
           screwIdleLocalPosition)

public:
    float radius = 2000;       ///< So far to its sides it looks for somebody to dive at.
    float rotationSpeed = 50;  ///< Degrees a second, when it stands up.
    Ref<SceneObject> idleEffectRoot;
    Vec3 screwIdleLocalPosition;  ///< Of its propeller.

    void StartMovingAction() override;
    void DivideExplosionActivity() override;
    void AfterDivideAction() override;
    void BeforeDestroyActions() override;

private:
    Task<> StandUp();
    Task<> Hover();
    Task<> Dive();
    void ShowTrail(bool isShown) const;

    bool _isHovering = false;
};

}
