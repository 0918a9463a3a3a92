/*
 * Predicts where the shot meets the terrain as soon as it starts, and moves the camera there.
 */
#include "battle/weapons/kinds/splitters/MachineGun.h"

#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(MachineGun)

void MachineGun::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    const std::optional<Vec3> end = GetCollidePosition(CollideObjectType::Terrain, 20000);
    // The camera stays as it is if no ground point is found, the owner is gone or the owner is not
    // the player's tank.
    if (!end || !tankOwner || !tankOwner->IsPlayerTank())
        return;
    CameraController::Instance().SetPosition({.Duration = 0.6f,
                                              .Position = *end,
                                              .InputCameraState = CameraState::ViewTankDamageFromMe,
                                              .MustChangeStateAfter = true},
                                             true);
    // Following is switched off so that it does not compete with the position set above.
    GetLevel().cameraFollow = false;
}

}
