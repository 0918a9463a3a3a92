#include "battle/weapons/kinds/underground/Portal.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankThrow.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(Portal)

namespace {

constexpr float Upright = 180;  // As tanks stand.

}

void Portal::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    const Vec3 place = GetCollidePosition();
    Tank* tank = GetAliveEnemies().empty() ? nullptr : &GetLevel().GetNearestAliveEnemy(place);
    if (tank &&
        (tank->GetTransform().GetWorldPosition() - place).GetFlat().GetLength() <= portalActivityRadius) {
        Run(StartPortals(*tank));
        return;
    }
    IncreaseDecreaseTerrain();
    Hit(collision.tank);
    ExplosionActions();
    SetNeedDestroy();
}

Task<> Portal::StartPortals(Ref<Tank> tank) {
    const Vec3 bottom = GetCollidePosition() + Vec3{0, startPortalHeight, 0};
    const Vec3 top = bottom + Vec3{0, AtLevel(levelSettings).betweenPortalHeight, 0};
    IsDisablePhysic = true;
    Vanish();
    PlayEffect(hidePortalEffectType, tank->GetTransform().GetWorldPosition());
    co_await Wait(portalsCreationDelay);
    for (const auto& [type, place] : {std::pair{bottomPortalEffectType, bottom}, {topPortalEffectType, top}})
        if (SceneObject* portal = PlayEffect(type, place)) {
            portal->transform.SetWorldRotation(Upright);
            _portals.push_back(*portal);
        }
    co_await Wait(portalsMovementDelay);
    if (tank)
        co_await MoveTank(tank, tank->GetTransform().GetWorldPosition(), bottom, moveToBottomPortalDuration);
    co_await ActivatePortals(tank, bottom, top);
    ClosePortals();
    if (tank)
        ThrowDown(*tank);
    else
        Burst();
}

Task<> Portal::ActivatePortals(Ref<Tank> tank, Vec3 bottom, Vec3 top) {
    SoundManager::Instance().PlayAudioWithKey("PORTAL_GUN_PORTAL");
    if (tank)
        tank->GetTransform().SetWorldRotation(Upright);
    for (const float seconds : AtLevel(levelSettings).portalPhasesDurations)
        co_await MoveTank(tank, top, bottom, seconds);
}

Task<> Portal::MoveTank(Ref<Tank> tank, Vec3 from, Vec3 to, float seconds) {
    from.z = to.z = tank ? tank->GetTransform().GetWorldPosition().z : 0;
    return Animate(seconds, [=](float share) {
        if (tank)
            tank->GetTransform().SetWorldPosition(from + (to - from) * share);
    });
}

// Whatever happens on its way down, the shot has an end.
void Portal::ThrowDown(Tank& tank) {
    constexpr float LongestFall = 2;
    _enemyTank = tank;
    tank.SetFlyAfterExplode(true);
    tank.GetThrow().Push({0, -portalFinalForce});
    tank.OnTankCollidedWithTerrain.Add(this, &Portal::EnemyTank_OnTankCollidedWithTerrain);
    Later(LongestFall, [this] { EnemyTank_OnTankCollidedWithTerrain(); });
}

void Portal::EnemyTank_OnTankCollidedWithTerrain() {
    if (IsNeedDestroy())
        return;
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
    ExplosionActions();
}

void Portal::ClosePortals() {
    for (const Ref<SceneObject>& portal : std::exchange(_portals, {}))
        if (portal)
            WeaponEffect::MoveEffectAndDestroy(*portal);
}

void Portal::BeforeDestroyActions() {
    ClosePortals();
    if (_enemyTank)
        _enemyTank->OnTankCollidedWithTerrain.Remove(this, &Portal::EnemyTank_OnTankCollidedWithTerrain);
}

}
