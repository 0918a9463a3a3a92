/*
 * Calls swarms of bats to the landing place, waits for their flight, bites the tanks in reach and
 * then lets the bats leave. _bats keeps the swarms from their creation until they leave.
 * _bittenTanks counts the bites that are still running, so that the last one to finish ends the
 * attack.
 */
#include "battle/weapons/kinds/drones/Bats.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "engine/physics/Physics.h"
#include "foundation/tweens/TweenPosition.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Bats)

void Bats::CollisionActivity(const CollisionInfo& collision) {
    WeaponGeneral::CollisionActivity(collision);
    IsDisablePhysic = true;
    CreateBats();
    PlayAudio(WeaponSoundType::AdditionalSound);
    Later(batsFlyToObjectDuration, [this] { StartDamage(); });
}

// The swarms appear on both sides in turn, the farthest ones first. If one is left over, it comes from above.
void Bats::CreateBats() {
    const int count = AtLevel(levelSettings).numberOfBats;
    // With 5 swarms, count / 2 is 2, so the places are -2, 2, -1 and 1, and then 0 for the one
    // left over.
    for (int i = count / 2; i > 0; --i) {
        CreateBatsPack(-float(i));
        CreateBatsPack(float(i));
    }
    if (count % 2 != 0)
        CreateBatsPack(0);
}

void Bats::CreateBatsPack(float place) {
    const Vec3 way = {place * batsSpawnOffset.x, batsSpawnOffset.y, 0};
    SceneObject* bats = PlayEffect(flyingBatsEffectType, GetPosition() + way);
    if (!bats)
        return;
    // The effect was created away from the landing place by way, so taking way off again makes it
    // end there. Place 2 with the default offset starts 1000 to the right and 900 above.
    TweenPosition::SetPosition(*bats, bats->transform.GetPosition() - way, batsFlyToObjectDuration)
        .ignoreTimeScale = false;
    _bats.push_back(*bats);
}

void Bats::StartDamage() {
    std::vector<Ref<Tank>> tanks;
    // Several colliders in the circle can belong to one tank, so a tank that is already in the
    // list is left out. Otherwise it would be bitten by two tasks at once.
    for (const Ref<Collider>& collider :
         Physics::Get().FindInCircle(GetPosition().GetFlat(), batsHitRadius, {"Tank", "CurrentTank"}))
        if (const Ref<Tank> tank = collider->GetOwner().FindInParents<Tank>();
            tank && !std::ranges::count(tanks, tank))
            tanks.push_back(tank);
    // Set before the first Bite() runs, because each bite counts it down when it ends.
    _bittenTanks = int(tanks.size());
    for (const Ref<Tank>& tank : tanks)
        Run(Bite(tank));
    // Without a tank no Bite() runs, so nothing else would send the bats away.
    if (tanks.empty())
        BatsFlyAway();
}

Task<> Bats::Bite(Ref<Tank> tank) {
    co_await HitTanks(tank, batsFlyAwayDelay, AtLevel(levelSettings).hitDelta);
    if (--_bittenTanks == 0)
        BatsFlyAway();
}

void Bats::BatsFlyAway() {
    for (const Ref<SceneObject>& bats : _bats)
        if (bats)
            WeaponEffect::MoveEffectAndDestroy(*bats);
    PlayEffect(finalBatsEffectType);
    SetNeedDestroy();
}

}
