#include "battle/weapons/kinds/strikes/Flash.h"

namespace GameFlow {

COMPONENT(Flash)

Task<> Flash::Strike() {
    for (int i = 0; i < pictures; ++i) {
        ExplosionActions();
        co_await Wait(pictureDelay);
    }
    IncreaseDecreaseTerrain();
}

}
