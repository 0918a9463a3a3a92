#include "battle/weapons/kinds/grenades/Uranium.h"

#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(Uranium)

void Uranium::StartMovingAction() {
    Grenade::StartMovingAction();
    PlayEffectOn(GetOwner(), WeaponEffectType::AdditionalEffect);
}

void Uranium::HandleCollision(const CollisionInfo& collision) {
    Grenade::HandleCollision(collision);
    LayOnTerrain();
}

// No row is left if the grenade hasn't bounced, or has flown beyond the ends of the ground.
void Uranium::BeforeDestroyActions() {
    const float x = GetPosition().x;
    if (currentBounce > 0 && HasGround(x)) {
        SetCollidePosition(GetSurfacePosition(x));
        LayOnTerrain();
        LayOnTerrainAside(radiationOnTerrainCount, distanceBetweenRadiation);
    }
    Grenade::BeforeDestroyActions();
}

}
