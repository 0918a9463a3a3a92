/*
 * Turns the spike away from the ground's normal, pushes it out along that angle and casts a ray
 * from each prong at the end of the way. Push is the coroutine that keeps these steps in order.
 * IsRotatedLeft must be set before StartMovingAction, which uses it for the drawing and the angle.
 */
#include "battle/weapons/kinds/underground/SpikesEmpty.h"

#include "battle/camera/CameraController.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "engine/render/Sprite.h"

namespace GameFlow {

COMPONENT(SpikesEmpty)

void SpikesEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
    ChooseLook();
    // On level ground the normal is 90, so a left spike points to 120 degrees and a right one to
    // 60.
    SetWeaponAngle(GetCollideNormalAngle() + (IsRotatedLeft ? terrainRelativeAngle : -terrainRelativeAngle));
    if (SceneObject* dust = PlayEffect(WeaponEffectType::AdditionalEffect))
        dust->transform.SetWorldRotation(GetWeaponAngle() - 90);
    Run(Push());
}

void SpikesEmpty::ChooseLook() const {
    auto* sprite = GetOwner().FindInChildren<Sprite>();
    for (const SpikesTerrainSettings& settings : spikesTerrainSettings)
        if (sprite && settings.backgroundType == GetGround().type)
            sprite->SetDrawing(IsRotatedLeft ? settings.leftSpikeName : settings.rightSpikeName);
}

Task<> SpikesEmpty::Push() {
    const Vec3 way = Vec3::From(Vec2{pathLength, 0}.GetRotated(GetWeaponAngle()));
    // By default 200 / (100 * 1.5), about 1.33 seconds.
    const float seconds = pathLength / (SPEED_MULTIPLIER * movingSpeed);
    CameraController::Instance().ApplyShakeWithDuration(seconds, CAMERA_SHAKE_DURATION, true,
                                                        CameraShakeType::Default);
    co_await MoveBy(way, seconds);
    Strike();
    co_await Wait(explosionDelay);
    // Raised before the spike is destroyed, so its owner hears of it while the spike still exists.
    OnSpikeFinished();
    co_await Wait(destroyDelay);
    SetNeedDestroy();
}

void SpikesEmpty::Strike() {
    // Turns a point of the spike's own coordinates into a world position, with y mirrored for a
    // right spike.
    const auto place = [this](Vec2 point) {
        return GetPosition().GetFlat() +
               Vec2{point.x, IsRotatedLeft ? point.y : -point.y}.GetRotated(GetWeaponAngle());
    };
    for (const Vec2 root : rayCastRoots) {
        const Vec2 prong = place(root);
        const Vec2 direction = (place(rayCastCenterPoint) - prong).GetNormalized();
        for (const Ref<Tank>& tank : FindTanksOnRay(direction, rayLength, prong))
            Hit(tank);
    }
}

}
