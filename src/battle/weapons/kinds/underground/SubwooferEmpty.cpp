/*
 * Moves between two borders and keeps a list of the tanks under it. UpdateWeapon adds tanks at the
 * front and removes them at the back, while the DamageApply coroutine hits those listed at a fixed
 * interval. SetBorders must come before StartMovingAction, which needs the direction.
 */
#include "battle/weapons/kinds/underground/SubwooferEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/kinds/underground/SubwooferBorder.h"

#include <algorithm>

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
    // With borders at x 1000 and 3000 and an offset of 200, a wave to the left ends below 800, one
    // to the right above 3200. If only one border exists, it serves as both.
    _end = isMovingLeft ? from - destroyOffset : to + destroyOffset;
}

void SubwooferEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    if (_isMovingLeft)
        ChangeMoveParametrs(180 - GetVelocityAngle());
    Run(DamageApply());
}

void SubwooferEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (_isMovingLeft ? GetPosition().x < _end : GetPosition().x > _end)
        SetNeedDestroy();
    CastRayCasts();
}

void SubwooferEmpty::CastRayCasts() {
    for (const Ref<Tank>& tank : CreateRay(GetPosition()))
        if (!std::ranges::count(_affectedTanks, tank))
            _affectedTanks.push_back(tank);
    // Comes after the front ray, so a tank under both is left out. Without a back point, tanks
    // stay listed until the wave ends.
    if (backPoint)
        for (const Ref<Tank>& tank : CreateRay(backPoint->transform.GetWorldPosition()))
            std::erase(_affectedTanks, tank);
}

std::vector<Ref<Tank>> SubwooferEmpty::CreateRay(const Vec3& point) const {
    return FindTanksOnRay({0, -1}, rayLength, point.GetFlat() + Vec2{0, rayYOffset});
}

Task<> SubwooferEmpty::DamageApply() {
    while (true) {
        // Loops over a copy, so that a change of the list during Hit can't break the loop.
        for (const Ref<Tank>& tank : std::vector(_affectedTanks))
            Hit(tank);
        co_await Wait(damageTimeDelta);
    }
}

void SubwooferEmpty::BeforeDestroyActions() {
    for (const Ref<SubwooferBorder>& border : _subwooferBorders)
        if (border)
            border->RemoveWeapon(*this);
}

}
