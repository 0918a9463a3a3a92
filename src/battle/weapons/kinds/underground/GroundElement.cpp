#include "battle/weapons/kinds/underground/GroundElement.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponDamage.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GroundElement)

void GroundElement::SetHeight(float share) {
    GetTransform().SetScale({GetLevelScale(), GetLevelScale() * std::max(share, 0.01f), 1});
}

void GroundElement::Hide() {
    _isHitsEnabled = false;
}

void GroundElement::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (_isHitsEnabled && !IsNeedDestroy())
        CastRaycast();
}

void GroundElement::CastRaycast() {
    const Vec2 up = Vec2{0, 1}.GetRotated(GetTransform().GetWorldRotation());
    for (const Ref<SceneObject>& root : rayCastRoots)
        for (const Ref<Tank>& tank :
             FindTanksOnRay(up, rayLength, root->transform.GetWorldPosition().GetFlat()))
            HitAround(tank->GetCenterPoint());
}

void GroundElement::HitAround(const Vec3& place) {
    const WeaponDamage* damage = GetWeaponDamage();
    const float radius = damage ? damage->GetDamageInfo().radius : 0;
    for (const Ref<Tank>& tank : Team(GetLevel().tanks))
        if (tank && tank->IsAlive() && (tank->GetCenterPoint() - place).GetLength() < radius)
            HitAgain(tank, damagePeriod);
}

}
