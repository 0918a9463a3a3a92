#include "battle/weapons/kinds/rollers/BloodSaw.h"

namespace GameFlow {

COMPONENT(BloodSaw)

void BloodSaw::EndRoll() {
    if (turns-- > 0)
        StartRoll(!IsMoveLeft);
    else
        BuzzSaw::EndRoll();
}

}
