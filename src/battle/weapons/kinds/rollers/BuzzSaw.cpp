#include "battle/weapons/kinds/rollers/BuzzSaw.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(BuzzSaw)

void BuzzSaw::OnCollision(Tank& tank) {
    HitAgain(tank, damagePeriod);
}

}
