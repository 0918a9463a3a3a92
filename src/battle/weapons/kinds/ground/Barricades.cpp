/*
 * Explodes, lays its object at its own position and then ends itself.
 */
#include "battle/weapons/kinds/ground/Barricades.h"

namespace GameFlow {

COMPONENT(Barricades)

void Barricades::ExplosionActions() {
    WeaponGeneral::ExplosionActions();
    LayOnTerrain(GetPosition());
    SetNeedDestroy();
}

}
