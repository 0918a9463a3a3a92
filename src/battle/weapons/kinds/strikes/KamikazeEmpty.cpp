/*
 * Moves the plane sideways, away from the marked place, and sends it diving there with a whistle.
 * The plane bursts and falls silent when it collides.
 */
#include "battle/weapons/kinds/strikes/KamikazeEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(KamikazeEmpty)

void KamikazeEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    // Plane 1 gets false here, so the camera may follow it; the other planes keep their value.
    mustNotCameraFollow &= DivideNumber != 1;
    Aim();
    _whistle = SoundLoop("WeaponAdditionalSound_FALLING_PLANE", GetPosition());
}

void KamikazeEmpty::Aim() {
    SignalPosition = ParentWeaponCachedPosition;
    const bool isFromRight =
        SignalPosition.x - GetGround().leftBorder < distanceToLeftBorderForChangingDirection;
    // The shift has to come before GetAngleTo, because the angle is measured from the plane's new
    // position.
    SetPosition(GetPosition() + Vec3{isFromRight ? startOffsetX : -startOffsetX, 0, 0});
    ChangeMoveParametrs(GetAngleTo(SignalPosition), 0, startVelocityRatio);
}

void KamikazeEmpty::BurstFireActivity() {
    // Planes other than the first skip the base class's burst fire, and just dive.
    if (DivideNumber != 1)
        return;
    WeaponGeneral::BurstFireActivity();
    // Physics has to be on for the plane to keep diving while it fires.
    IsDisablePhysic = false;
}

void KamikazeEmpty::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    Burst();
    _whistle.Stop();
}

}
