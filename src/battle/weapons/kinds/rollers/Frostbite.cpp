#include "battle/weapons/kinds/rollers/Frostbite.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

namespace GameFlow {

COMPONENT(Frostbite)

void Frostbite::CollisionActivity(const CollisionInfo& collision) {
    FlameWall::CollisionActivity(collision);
    if (collision.tank && !collision.tank->IsFrozenCantMove)
        collision.tank->Freeze(FreezeType::CantMove);
}

}
