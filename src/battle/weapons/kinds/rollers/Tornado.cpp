#include "battle/weapons/kinds/rollers/Tornado.h"

#include "battle/tanks/Tank.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/terrain/TerrainBase.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(Tornado)

void Tornado::UpdateWeapon(float deltaTime) {
    BuzzSaw::UpdateWeapon(deltaTime);
    if (!IsMove() || std::abs(GetPosition().x - _lastEffect) < distanceBetweenEffects)
        return;
    _lastEffect = GetPosition().x;
    LayOnTerrain(GetPosition());
}

void Tornado::HandleCollision(const CollisionInfo& collision) {
    HitAgain(collision.tank, damagePeriod);
    Drag(*collision.tank);
}

void Tornado::Drag(Tank& tank) const {
    const float way = (IsMoveLeft ? -dragSpeed : dragSpeed) * float(Time::Step);
    const Vec3 place = tank.GetTransform().GetWorldPosition();
    const float x = std::clamp(place.x + way, GetGround().leftBorder + 300, GetGround().rightBorder - 300);
    const float lift = GetSurfacePosition(x).y - GetSurfacePosition(place.x).y;
    tank.GetTransform().SetWorldPosition(place + Vec3{x - place.x, std::max(lift, 0.0f), 0});
}

}
