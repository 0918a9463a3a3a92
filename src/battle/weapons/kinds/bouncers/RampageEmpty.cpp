#include "battle/weapons/kinds/bouncers/RampageEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

namespace GameFlow {

COMPONENT(RampageEmpty)

void RampageEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (IsNeedDestroy())
        return;
    const Vec2 way = (GetPosition() - GetPreviousPosition()).GetFlat();
    if (!FindTanksOnRay(way, way.GetLength(), GetPreviousPosition().GetFlat()).empty())
        return DestroyTerrainActivity();
    const Vec3 place = GetPosition() - GetStartPosition();
    const Vec2 velocity = GetVelocityVector();
    if (velocity.x >= 0 ? place.x >= rightTerrainBorder : place.x <= leftTerrainBorder)
        Ricochet(180 - GetVelocityAngle());
    else if (velocity.y >= 0 ? place.y >= upTerrainBorder : place.y <= downTerrainBorder)
        Ricochet(-GetVelocityAngle());
}

void RampageEmpty::Ricochet(float angle) {
    ChangeMoveParametrs(angle);
    PlayEffect(WeaponEffectType::OnHit);
    PlayAudio(WeaponSoundType::AdditionalSound);
    if (++_currentTurnCount >= turnCount)
        DestroyTerrainActivity();
}

void RampageEmpty::DestroyTerrainActivity() {
    SetCollidePosition({});
    Burst();
}

}
