/*
 * Sends out sparks two by two from a coroutine and keeps count of them. CreateWeapon adds a spark
 * to the count, and the spark's BeforeDestroyActions takes it off again through
 * RemoveEmittedWeapon. When the count falls to zero, the final effect plays and the projectile
 * ends.
 */
#include "battle/weapons/kinds/splitters/LoveStory.h"

#include "battle/weapons/kinds/splitters/LoveStoryEmpty.h"

namespace GameFlow {

COMPONENT(LoveStory)

void LoveStory::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    Run(Divide());
}

Task<> LoveStory::Divide() {
    const auto& hearts = GetEmittedObjects();
    // Pair i uses entry i for both sparks, so 6 entries give 3 pairs made from entries 0 to 2.
    // With fewer than 2 entries no spark could report back, so the projectile ends itself.
    const int pairs = int(hearts.size()) / 2;
    if (pairs == 0)
        SetNeedDestroy();
    for (int i = 0; i < pairs; ++i) {
        // Both angles mirror each other about straight up: a lean of 70 gives 160 and 20 degrees.
        const float lean = spawnAngle + spawnAngleDelta * float(i);
        for (const float angle : {90 + lean, 90 - lean})
            CreateWeapon(*hearts[std::size_t(i)], i, angle).IsLastInSequence = i == pairs - 1;
        co_await Wait(delayDivide);
    }
    AfterDivideAction();
}

// The first pair has the number 0.
WeaponGeneral& LoveStory::CreateWeapon(const WeaponGeneral& weapon, int pair, float angle) {
    WeaponGeneral& child = Emit(weapon, GetPosition(), pair);
    // With the defaults, pair 2 starts at 0.3 + 0.1 * 2 = 0.5 of the highest speed.
    child.SetStartMoveParametrs(angle, 0, 0, newVelocity + velocityDelta * float(pair));
    if (auto* heart = child.As<LoveStoryEmpty>())
        heart->OnExplosionEffect = AtLevel(levelSettings).effectType;
    ++_emittedWeapons;
    return child;
}

void LoveStory::RemoveEmittedWeapon() {
    if (--_emittedWeapons > 0)
        return;
    PlayEffect(AtLevel(levelSettings).effectType);
    SetNeedDestroy();
}

}
