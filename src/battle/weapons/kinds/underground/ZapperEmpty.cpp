/*
 * Rolls a ball between two posts, limits how often it can hit, and ends it after MovingCount
 * arrivals. UpdateWeapon detects an arrival and ChangeDirection counts it.
 */
#include "battle/weapons/kinds/underground/ZapperEmpty.h"

#include "battle/weapons/base/WeaponSoundType.h"
#include "battle/weapons/kinds/underground/ZapperBorder.h"
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

COMPONENT(ZapperEmpty)

void ZapperEmpty::UpdateWeapon(float deltaTime) {
    HeavyRoller::UpdateWeapon(deltaTime);
    _damagePeriodCounter += deltaTime;
    if (IsMove() &&
        (IsMoveLeft() ? CurrentRoutIndex <= LeftBorderIndex : CurrentRoutIndex >= RightBorderIndex))
        ChangeDirection();
}

void ZapperEmpty::ChangeDirection() {
    // Has to be read before the direction is turned round, because the direction tells which post
    // was reached.
    const Ref<ZapperBorder> border = zapperBorders[IsMoveLeft() ? 0 : 1];
    // With MovingCount 2, a ball from the right post turns at the left one and ends back at the
    // right one.
    if (++_currentMovengCount == MovingCount) {
        DestroyTerrainActivity();
        SetNeedDestroy();
    }
    SetMoveLeft(!IsMoveLeft());
    if (auto* pulse = border ? border->GetOwner().Find<TweenScale>() : nullptr)
        pulse->Restart();
}

void ZapperEmpty::DestroyTerrainActivity() {
    IncreaseDecreaseTerrain();
    ExplosionActions();
}

void ZapperEmpty::OnCollision(const CollisionInfo& collision) {
    // The counter starts at 0, so a new ball can't hit during its first damagePeriod either.
    if (_damagePeriodCounter <= damagePeriod)
        return;
    HeavyRoller::OnCollision(collision);
    _damagePeriodCounter = 0;
}

void ZapperEmpty::OnCollisionWithTank() {
    HeavyRoller::OnCollisionWithTank();
    PlayAudio(WeaponSoundType::AdditionalSound);
}

// The last ball also removes the posts.
void ZapperEmpty::OnDisable() {
    // Emptying the member first makes a second call harmless.
    for (const Ref<ZapperBorder>& border : std::exchange(zapperBorders, {})) {
        if (!border)
            continue;
        border->RemoveWeapon(*this);
        if (border->activeWeapons.empty())
            border->GetOwner().Destroy();
    }
}

}
