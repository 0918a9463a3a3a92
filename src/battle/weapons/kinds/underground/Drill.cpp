#include "battle/weapons/kinds/underground/Drill.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(Drill)

void Drill::CollisionActivity(const CollisionInfo& collision) {
    if (_isBoring)
        return;
    WeaponGeneral::CollisionActivity(collision);
    _isBoring = true;
    SetWeaponFlyType(WeaponFlyType::Direct);
    ChangeMoveParametrs(GetVelocityAngle(), boreSpeed);
    Later(boreSeconds, [this] { End(); });
}

void Drill::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    constexpr float Reach = 170;
    for (const Ref<Tank>& tank : GetAliveEnemies())
        if (_isBoring && (tank->GetCenterPoint() - GetPosition()).GetFlat().GetLength() < Reach)
            HitAgain(tank, damagePeriod);
}

void Drill::End() {
    SetCollidePosition({});
    Burst();
}

}
