/*
 * Calls CastRaycast in each update until Hide switches the hits off. Subclasses cast their rays
 * there through BlastOnRay, which shares _effectedTanks between the rays.
 */
#include "battle/weapons/kinds/underground/GroundElement.h"

#include "battle/tanks/Tank.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GroundElement)

void GroundElement::StartMovingAction() {
    IsDisablePhysic = true;
    WeaponGeneral::StartMovingAction();
}

void GroundElement::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (_isHitsEnabled)
        CastRaycast();
    // Clearing the list here lets the same tank be hit again in the next step.
    _effectedTanks.clear();
}

void GroundElement::BlastOnRay(const SceneObject& root, Vec2 direction, float length) {
    for (const Ref<Tank>& tank :
         FindTanksOnRay(direction, length, root.transform.GetWorldPosition().GetFlat())) {
        if (std::ranges::count(_effectedTanks, tank))
            continue;
        // The explosion is meant for the tank's place, not the root of the ray.
        SetCollidePosition(tank->GetTransform().GetWorldPosition());
        ExplosionActions();
        _effectedTanks.push_back(tank);
    }
}

}
