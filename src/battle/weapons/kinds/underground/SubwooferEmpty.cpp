#include "battle/weapons/kinds/underground/SubwooferEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/kinds/underground/SubwooferBorder.h"

namespace GameFlow {

COMPONENT(SubwooferEmpty)

void SubwooferEmpty::SetBorders(const Ref<SubwooferBorder>& left, const Ref<SubwooferBorder>& right,
                                bool isMovingLeft) {
    _isMovingLeft = isMovingLeft;
    for (const Ref<SubwooferBorder>& border : {left, right})
        if (border) {
            border->activeWeapons.push_back(*this);
            _subwooferBorders.push_back(border);
        }
    if (_subwooferBorders.empty())
        return SetNeedDestroy();
    const float from = _subwooferBorders.front()->GetPosition().x;
    const float to = _subwooferBorders.back()->GetPosition().x;
    SetPosition(GetSurfacePosition(isMovingLeft ? to : from));
    _end = isMovingLeft ? from - destroyOffset : to + destroyOffset;
}

void SubwooferEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    IsDisablePhysic = true;
}

// It follows the ground.
void SubwooferEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    const float side = _isMovingLeft ? -1 : 1;
    const float x = GetPosition().x + side * speed * deltaTime;
    SetPosition(GetSurfacePosition(x) + Vec3{0, height, 0});
    for (const Ref<Tank>& tank : FindTanksOnRay({-side, 0}, length))
        HitAgain(tank, damageTimeDelta);
    if ((x - _end) * side >= 0)
        SetNeedDestroy();
}

void SubwooferEmpty::BeforeDestroyActions() {
    for (const Ref<SubwooferBorder>& border : _subwooferBorders)
        if (border)
            border->RemoveWeapon(*this);
}

}
