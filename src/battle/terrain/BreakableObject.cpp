/*
 * Tilts a whole prop with the ground and breaks it into pieces. A collision with a fast enough
 * tank stores the tank's speed and angle, then calls DestroyObject, which hides the whole drawing
 * and lets SpawnSegments push the pieces that way. When DestroyObject is called without such a
 * collision, the push comes from the values already in the fields.
 */
#include "battle/terrain/BreakableObject.h"

#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/GroundSlope.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "engine/physics/RigidBody.h"

namespace GameFlow {

COMPONENT(BreakableObject)

// The object itself never turns, so on a slope, one half of a wide drawing would float.
void BreakableObject::OnFrame() {
    DestructibleObject::OnFrame();
    const TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    if (ground && oneObjectSprite)
        oneObjectSprite->transform.SetRotation(GetGroundSlope(*ground, GetTransform().GetPosition().x));
}

void BreakableObject::StartCollision(const Tank& tank) {
    const float tankSpeed = tank.GetEngine().GetSpeed();
    const float speed = std::abs(tankSpeed);
    // By default, a tank at speed 1600 breaks the prop if the draw is below 20. After a failed
    // draw, the effect can still play.
    if (speed > breakingSpeed && float(Random::Range(0, 100)) < breakingProbability) {
        // Keeps the sign, so a tank in reverse pushes the pieces backwards.
        startSegmentsSpeed = tankSpeed;
        startSegmentsAngle = tank.GetRealTankZAngle();
        DestroyObject();
    } else if (speed > playEffectSpeed) {
        PlayDecomposeEffect();
    }
}

void BreakableObject::DestroyObject() {
    if (oneObjectSprite)
        oneObjectSprite->SetActive(false);
    SpawnSegments();
    DestructibleObject::DestroyObject();
}

void BreakableObject::SpawnSegments() {
    constexpr int BreakingInHundred = 40;
    // Speed 1600 with coefficient 14 gives a force of 22400 along the angle.
    const Vec2 force = Vec2{startSegmentsSpeed * breakingCoefficient, 0}.GetRotated(startSegmentsAngle);
    for (const Ref<SceneObject>& segment : segments) {
        if (DestructibleObject* piece = segment->Find<DestructibleObject>()) {
            piece->IsNeedDestroyWithCollidTerrain = Random::Range(0, 100) < BreakingInHundred;
            ObjectsOnTerrainManager::Instance().AddObject(*piece);
        }
        // Takes the piece out of the prop, so that it no longer depends on its parent.
        segment->SetParentInPlace(*TerrainManager::Instance().currentTerrain->objectsRoot);
        segment->SetActive(true);
        if (RigidBody* rigidBody = segment->Find<RigidBody>())
            rigidBody->AddForce(force);
    }
}

}
