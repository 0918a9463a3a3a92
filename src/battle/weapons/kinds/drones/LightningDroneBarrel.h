#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class LightningDrone;
class LightningDroneBarrel;
class TweenRotation;

/// The side of a drone on which a gun hangs.
NAMED_ENUM(GunMoveSide, int, Left = 0, Right = 1)

/// An arm of a LightningDrone and the gun that it holds.
struct DroneGun {
    FIELDS(DroneGun, void, GunRoot, MoveSide, RotationTweener, Barrel)

    Ref<SceneObject> GunRoot = {};
    GunMoveSide MoveSide = GunMoveSide::Left;
    Ref<TweenRotation> RotationTweener = {};  ///< Never read.
    Ref<LightningDroneBarrel> Barrel = {};

    void SetBarrel(LightningDroneBarrel& barrel) { Barrel = barrel; }
};

/// A gun in an arm of a LightningDrone. A left gun fires its pieces to the left, and a right one to the
/// right. The weapon's level says how widely they spread; see LightningDroneUpgradeSettings. No weapon of the
/// game has such a gun.
class LightningDroneBarrel : public WeaponGeneral {
    FIELDS(LightningDroneBarrel, WeaponGeneral)

public:
    static constexpr float START_ANGLE = -90;  ///< The direction straight down, in degrees.
    /// Degrees between straight down and the middle of the fan in which the pieces fly.
    static constexpr float OFFSET_ANGLE = 30;

    Ref<LightningDrone> Parent;

    void Create(LightningDrone& drone, const DroneGun& gun);  ///< Puts the gun into an arm.

    void ChildEmitAction(WeaponGeneral& child) override;
};

}
