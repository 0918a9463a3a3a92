#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class LightningDrone;
class LightningDroneBarrel;
class TweenRotation;

/// On which side of a drone a gun hangs.
NAMED_ENUM(GunMoveSide, int, Left = 0, Right = 1)

/// An arm of a LightningDrone, and what it holds.
struct DroneGun {
    FIELDS(DroneGun, void, GunRoot, MoveSide, RotationTweener, Barrel)

    Ref<SceneObject> GunRoot = {};
    GunMoveSide MoveSide = GunMoveSide::Left;
    Ref<TweenRotation> RotationTweener = {};
    Ref<LightningDroneBarrel> Barrel = {};

    void SetBarrel(LightningDroneBarrel& barrel) { Barrel = barrel; }
};

/// Hangs in an arm of a LightningDrone and sows its pieces to that side, from the inside out. The levels say
/// how wide; see LightningDroneUpgradeSettings.
class LightningDroneBarrel : public WeaponGeneral {
    FIELDS(LightningDroneBarrel, WeaponGeneral)

public:
    static constexpr float START_ANGLE = -90;  ///< Straight down,
    static constexpr float OFFSET_ANGLE = 30;  ///< and so much to its side.

    Ref<LightningDrone> Parent;

    /// Goes into the arm of a drone.
    void Create(LightningDrone& drone, const DroneGun& gun);

    void ChildEmitAction(WeaponGeneral& child) override;
};

}
