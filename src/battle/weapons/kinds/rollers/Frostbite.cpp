#include "battle/weapons/kinds/rollers/Frostbite.h"

#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"

#include <cmath>

namespace GameFlow {

COMPONENT(Frostbite)

namespace {

constexpr float IceDistance = 150;

}

void Frostbite::UpdateWeapon(float deltaTime) {
    FlameWall::UpdateWeapon(deltaTime);
    if (IsMove() && (!_iceX || std::abs(GetPosition().x - *_iceX) >= IceDistance))
        LayIce();
}

// Without ice under it a tank thaws as its turn begins.
void Frostbite::CollisionActivity(const CollisionInfo& collision) {
    FlameWall::CollisionActivity(collision);
    if (!collision.tank || collision.tank->IsFrozenCantMove)
        return;
    LayIce();
    collision.tank->Freeze(FreezeType::CantMove);
}

void Frostbite::LayIce() {
    _iceX = GetPosition().x;
    LayOnTerrain(GetPosition());
}

}
