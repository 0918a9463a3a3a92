#include "battle/weapons/kinds/strikes/KamikazeEmpty.h"

namespace GameFlow {

COMPONENT(KamikazeEmpty)

void KamikazeEmpty::BurstFireActivity() {
    if (DivideNumber == 1)
        WeaponGeneralCollision::BurstFireActivity();
}

}
