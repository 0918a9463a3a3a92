#include "battle/weapons/kinds/rollers/Frostbite.h"

#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/flight/CollisionInfo.h"

namespace GameFlow {

COMPONENT(Frostbite)

// Without ice below it, the tank would thaw when its turn begins.
void Frostbite::CollisionActivity(const CollisionInfo& collision) {
    FlameWall::CollisionActivity(collision);
    if (!collision.tank || collision.tank->IsFrozenCantMove)
        return;
    LayOnTerrain(collision.tank->GetTransform().GetWorldPosition());
    collision.tank->Freeze(FreezeType::CantMove);
}

}
