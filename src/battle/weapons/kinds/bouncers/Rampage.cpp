/*
 * The first collision without a tank sets _middle and starts a straight flight. Only from then on
 * does UpdateWeapon look for enemies and reflect the projectile at the sides of a box around that
 * point.
 */
#include "battle/weapons/kinds/bouncers/Rampage.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include <cmath>

namespace GameFlow {

COMPONENT(Rampage)

void Rampage::CollisionActivity(const CollisionInfo& collision) {
    if (collision.tank) {
        WeaponGeneral::CollisionActivity(collision);
        Hit(collision.tank);
        return End();
    }
    if (_middle)
        return;
    WeaponGeneral::CollisionActivity(collision);
    // With the default halfHeight of 450 the middle is 225 above the landing, so the box reaches
    // from 225 below it to 675 above.
    _middle = GetPosition() + Vec3{0, halfHeight / 2, 0};
    SetWeaponFlyType(WeaponFlyType::Direct);
    ChangeMoveParametrs(IsFlyingLeft() ? 145 : 35, speed);
}

void Rampage::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (!_middle || IsNeedDestroy())
        return;
    constexpr float Reach = 150;
    if (Tank* tank = FindNearestEnemy(Reach)) {
        Hit(*tank);
        return End();
    }
    const Vec3 way = GetPosition() - *_middle;
    const Vec2 speedNow = GetVelocityVector();
    // Turns only a projectile that is still flying outwards. Without the sign test, one that is on
    // its way back but still outside would turn again and use up its turns.
    if (std::abs(way.x) > halfWidth && way.x * speedNow.x > 0)
        Ricochet({-speedNow.x, speedNow.y});
    else if (std::abs(way.y) > halfHeight && way.y * speedNow.y > 0)
        Ricochet({speedNow.x, -speedNow.y});
}

void Rampage::Ricochet(Vec2 way) {
    ChangeMoveParametrs(way.GetAngle(), speed);
    PlayEffect(WeaponEffectType::OnHit);
    if (++_turns >= turnCount)
        End();
}

void Rampage::End() {
    SetCollidePosition({});
    Burst();
}

}
