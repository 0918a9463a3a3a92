/*
 * Moves a tornado along the roller's path while it pulls tanks in and hurts those it has touched.
 * Each update first rolls, then steers nearby tanks and records the ones under the ray. Two tasks
 * started with the movement run beside this: one hits the recorded tanks, the other marks the
 * ground. The end of the tornado undoes the changes to the tanks.
 */
#include "battle/weapons/kinds/rollers/TornadoEmpty.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/flight/MovementsPhysics.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(TornadoEmpty)

void TornadoEmpty::WeaponLevelActivity() {
    HeavyRoller::WeaponLevelActivity();
    movingDistance = ForLevel(firstLevelMovingDistance, secondLevelMovingDistance, thirdLevelMovingDistance);
}

void TornadoEmpty::StartMovingAction() {
    HeavyRoller::StartMovingAction();
    Run(TankDamage());
    Run(PlaceRadiation());
    _whirl = SoundLoop("WeaponAdditionalSound_TORNADO_LOOP", GetPosition());
}

void TornadoEmpty::UpdateWeapon(float deltaTime) {
    HeavyRoller::UpdateWeapon(deltaTime);
    // The base update may have ended the tornado, and then no tank may be set in motion again.
    if (IsNeedDestroy())
        return;
    DrawTanks();
    CastRay();
}

// Makes tanks nearby drive to the tornado. This costs them no fuel.
void TornadoEmpty::DrawTanks() const {
    for (const Ref<Tank>& tank : GetLevel().tanks) {
        // A missing tank gets 0 here and is skipped below. A tornado at x 500 and a tank at 200
        // give 300, so the tank drives right.
        const float way = tank ? GetPosition().x - tank->GetTransform().GetWorldPosition().x : 0;
        const MovingState state = way > 0 ? MovingState::MoveRight : MovingState::MoveLeft;
        if (!tank || !tank->IsAlive() || std::abs(way) > tankAffectDistance ||
            tank->GetMovingState() == state)
            continue;
        tank->GetEngine().isNeedReduceFuel = false;
        tank->SetMovingState(state);
    }
}

void TornadoEmpty::CastRay() {
    constexpr float Depth = 100;
    const CollideObjectType type = GetMovementsPhysics()->collideObjectType;
    if (type != CollideObjectType::Tank && type != CollideObjectType::All)
        return;
    // The ray starts 600 above the tornado by default and is 700 long, so it also reaches tanks up
    // to 100 below.
    const Vec2 top = GetPosition().GetFlat() + Vec2{0, yRayOffset};
    for (const Ref<Tank>& tank : FindTanksOnRay({0, -1}, yRayOffset + Depth, top))
        if (!std::ranges::count(_affectedTanks, tank))
            _affectedTanks.push_back(tank);
}

Task<> TornadoEmpty::TankDamage() {
    while (true) {
        // Iterates over a copy, so a change to the list during a hit cannot invalidate the loop.
        // Tanks stay listed after they leave the ray.
        for (const Ref<Tank>& tank : std::vector(_affectedTanks))
            Hit(tank);
        co_await Wait(damageApplyDelay);
    }
}

Task<> TornadoEmpty::PlaceRadiation() {
    while (true) {
        LayOnTerrain(GetPosition());
        co_await Wait(placeRadiationTimeDelay);
    }
}

void TornadoEmpty::BeforeDestroyActions() {
    HeavyRoller::BeforeDestroyActions();
    for (const Ref<Tank>& tank : GetLevel().tanks)
        if (tank) {
            // Applies to all tanks of the level, drawn or not, and makes driving cost fuel again.
            tank->ForceStop();
            tank->GetEngine().isNeedReduceFuel = true;
        }
    _whirl = {};
    PlayAudio(WeaponSoundType::AdditionalSound);
}

}
