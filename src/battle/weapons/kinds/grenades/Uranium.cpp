#include "battle/weapons/kinds/grenades/Uranium.h"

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

void Uranium::BeforeDestroyActions() {
    SetCollidePosition({});
    LayOnTerrain();
    LayOnTerrainAside(radiationOnTerrainCount, distanceBetweenRadiation);
    Grenade::BeforeDestroyActions();
}

}
