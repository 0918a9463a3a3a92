#include "battle/weapons/kinds/rollers/Frostbite.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(Frostbite)

void Frostbite::OnCollision(Tank& tank) {
    FlameWall::OnCollision(tank);
    tank.Freeze(FreezeType::CantMove);
}

}
