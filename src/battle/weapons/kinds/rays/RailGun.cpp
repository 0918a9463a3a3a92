#include "battle/weapons/kinds/rays/RailGun.h"

#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/EmissionTile.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(RailGun)

void RailGun::StartMovingAction() {
    IsDisablePhysic = true;
    WeaponGeneral::StartMovingAction();
}

void RailGun::PhysicActivity() {
    Run(Shoot());
}

Task<> RailGun::Shoot() {
    const Vec2 direction = Vec2{1, 0}.GetRotated(GetWeaponAngle());
    const std::vector<Ref<Tank>> tanks = FindTanksOnRay(direction, rayLength);
    if (EmissionTile* beam = GetEmissionTile())
        beam->Emit(GetOwner(), GetPosition(), rayLength, GetWeaponAngle());
    if (!tanks.empty()) {
        std::vector<Vec3> places;
        for (const Ref<Tank>& tank : tanks)
            places.push_back(tank->GetCenterPoint());
        OnRailgunCollision(places, tanks);
        LookAt(*tanks.front());
    }
    co_await Wait(hitDelay / 2);
    ShakeCamera(CameraShakeType::MediumShake);
    co_await Wait(hitDelay / 2);
    for (const Ref<Tank>& tank : tanks)
        if (tank) {
            PlayEffect(WeaponEffectType::OnExplosion, tank->GetCenterPoint());
            PlayAudio(WeaponSoundType::OnExplosion);
            Hit(tank);
        }
    co_await Wait(0.4f * railGunTime);
    SetNeedDestroy();
}

void RailGun::LookAt(const Tank& tank) const {
    CameraController::Instance().SetPosition({.Duration = hitDelay,
                                              .Position = tank.GetCenterPoint(),
                                              .CameraTweenPositionType = CameraTweenType::RailgunFly,
                                              .InputCameraState = CameraState::ViewTankDamageFromMe,
                                              .MustChangeStateAfter = true},
                                             true);
    GetLevel().cameraFollow = false;
}

}
