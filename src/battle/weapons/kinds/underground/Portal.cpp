/*
 * Looks for the nearest living enemy on impact and either explodes at once or starts a timed
 * sequence on that tank. The sequence opens two doors, then a coroutine moves the tank through
 * them and throws it down. The tank is held in a Ref that is tested again after each wait, because
 * it may be gone by then. The shot ends when the tank reports a ground hit, when a time limit runs
 * out, or with Burst if the tank is gone.
 */
#include "battle/weapons/kinds/underground/Portal.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankThrow.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(Portal)

namespace {

constexpr float Upright = 180;  // Rotation of a tank on level ground, in degrees.

}

void Portal::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    const Vec3 place = GetCollidePosition();
    // GetNearestAliveEnemy is called only if the list of living enemies isn't empty.
    Tank* tank = GetAliveEnemies().empty() ? nullptr : &GetLevel().GetNearestAliveEnemy(place);
    if (tank &&
        (tank->GetTransform().GetWorldPosition() - place).GetFlat().GetLength() <= portalActivityRadius)
        return StartPortals(*tank);
    IncreaseDecreaseTerrain();
    Hit(collision.tank);
    ExplosionActions();
    SetNeedDestroy();
}

void Portal::StartPortals(Tank& tank) {
    _enemyTank = tank;
    IsDisablePhysic = true;
    Vanish();
    // Removed again in BeforeDestroyActions, so that the tank doesn't call a portal that has
    // ended.
    tank.OnTankCollidedWithTerrain.Add(this, &Portal::EnemyTank_OnTankCollidedWithTerrain);
    PlayEffect(hidePortalEffectType, tank.GetTransform().GetWorldPosition());
    Later(
        portalsCreationDelay,
        [this] {
            OpenPortal(bottomPortalEffectType, GetBottom());
            OpenPortal(topPortalEffectType, GetTop());
        });
    // Must be later than portalsCreationDelay, or the tank starts to move before the doors are
    // there.
    Later(portalsMovementDelay, [this] { Run(ActivatePortals()); });
}

Vec3 Portal::GetBottom() const {
    return GetCollidePosition() + Vec3{0, startPortalHeight, 0};
}

Vec3 Portal::GetTop() const {
    // With the default settings, an impact at height 0 puts the lower door at 250 and the upper
    // one at 750.
    return GetBottom() + Vec3{0, AtLevel(levelSettings).betweenPortalHeight, 0};
}

void Portal::OpenPortal(WeaponEffectType type, const Vec3& place) {
    if (SceneObject* portal = PlayEffect(type, place)) {
        portal->transform.SetWorldRotation(Upright);
        _portals.push_back(*portal);
    }
}

Task<> Portal::ActivatePortals() {
    if (_enemyTank)
        co_await MoveTank(_enemyTank->GetTransform().GetWorldPosition(), GetBottom(),
                          moveToBottomPortalDuration);
    SoundManager::Instance().PlayAudioWithKey("PORTAL_GUN_PORTAL");
    if (_enemyTank)
        _enemyTank->GetTransform().SetWorldRotation(Upright);
    // Each pass starts at the upper door again, which makes the jump up from the lower one. The
    // durations {0.4, 0.3} give two falls.
    for (const float seconds : AtLevel(levelSettings).portalPhasesDurations)
        co_await MoveTank(GetTop(), GetBottom(), seconds);
    ClosePortals();
    if (_enemyTank)
        ThrowDown();
    else
        Burst();
}

Task<> Portal::MoveTank(Vec3 from, Vec3 to, float seconds) {
    // The lambda copies both ends, since it runs after this method has returned.
    return Animate(
        seconds,
        [=, this](float share) {
            if (!_enemyTank)
                return;
            Transform& tank = _enemyTank->GetTransform();
            const Vec3 place = from + (to - from) * share;
            // Keeps the tank's own z, so that the move doesn't change its depth.
            tank.SetWorldPosition({place.x, place.y, tank.GetWorldPosition().z});
        });
}

// If the tank doesn't hit the ground within LongestFall seconds, the shot ends anyway.
void Portal::ThrowDown() {
    constexpr float LongestFall = 2;
    _enemyTank->SetFlyAfterExplode(true);
    _enemyTank->GetThrow().Push({0, -portalFinalForce});
    Later(LongestFall, [this] { EnemyTank_OnTankCollidedWithTerrain(); });
}

void Portal::EnemyTank_OnTankCollidedWithTerrain() {
    // Both the tank's event and the timer of ThrowDown lead here; the one that comes second must
    // not explode again.
    if (IsNeedDestroy())
        return;
    IncreaseDecreaseTerrain();
    SetNeedDestroy();
    ExplosionActions();
}

void Portal::ClosePortals() {
    // Empties the list first, so the second call, from BeforeDestroyActions, doesn't close the
    // same doors twice.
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
