#pragma once

#include "battle/terrain/ObjectOnTerrain.h"
#include "engine/physics/Contact.h"
#include "foundation/audio/SoundName.h"

namespace engine {
class RigidBody;
}

namespace GameFlow {

class Tank;

/// A plant or prop. Tanks push it and explosions make it hop. Fast tanks and near explosions break it. Needs
/// a collider that stands on the ground, and a trigger that detects tanks.
class DestructibleObject : public ObjectOnTerrain, public ContactListener {
    FIELDS(DestructibleObject, ObjectOnTerrain, isNeedDestroyAtOnce, destroyProbability, destroySpeed,
           playEffectSpeed, ObjectPushingCoefficient, destroySoundKey, destructibleEffectPosition,
           destructibleEffectTemplate, decalOnTerrain, explosionRadius, discardRadius, jumpRadius,
           isNeedJumping, jumpDuration, jumpForce, jumpScaleOffsetX, jumpScaleOffsetY, body)

public:
    // For a tank that drives into the object. Speeds are those of the tank.
    bool isNeedDestroyAtOnce = false;  ///< If true, any touch of a tank breaks the object.
    float destroySpeed = 1500;         ///< If the tank is faster than this, the object may break.
    float destroyProbability = 20;     ///< Percent of the collisions with fast tanks that break the object.
    float playEffectSpeed = 200;       ///< If the tank is faster than this, the object sheds leaves or dust.
    float ObjectPushingCoefficient = 14;  ///< Force on the object for each unit of the tank's speed.

    // For an explosion near the object.
    float explosionRadius = 500;  ///< The object breaks if the centre of an explosion is nearer than this.
    float jumpRadius = 5000;      ///< The object hops if the centre of an explosion is nearer than this.
    float discardRadius = 1500;   ///< Never read.
    bool isNeedJumping = false;   ///< If false, the object never hops.
    float jumpForce = 15000;      ///< Force of the hop at the centre of the explosion.

    // The body of the object, and how long and how much the body is squashed when the object lands.
    Ref<SceneObject> body;
    float jumpDuration = 0.3;
    float jumpScaleOffsetX = 0.2;
    float jumpScaleOffsetY = -0.2;

    // What happens when the object breaks.
    SoundName destroySoundKey;
    Ref<SceneObject> destructibleEffectPosition;  ///< By default the object itself.
    Template<SceneObject> destructibleEffectTemplate;
    Template<SceneObject> decalOnTerrain;

    bool IsNeedDestroyWithCollidTerrain = false;  ///< If true, the object breaks when it touches the ground.

    bool IsJump() const { return _isJump; }  ///< Whether the object is in the air or has just landed.
    /// Whether the last tank that touched the object has broken it.
    bool IsNeedDestroy() const { return _isNeedDestroy; }

    virtual void DestroyObject();

    /// Makes the object hop, unless it is in the air. distanceRatio is 0 at an explosion and 1 at jumpRadius.
    virtual void Jump(float distanceRatio);

    void OnFrame() override;
    void OnContactBegin(const Contact& contact) override;
    void OnContactStay(const Contact& contact) override;

protected:
    /// Pushes or breaks the object. Called when a tank touches it.
    virtual void StartCollision(const Tank& tank);
    void Fall() { _isJump = true; }
    /// Ends a hop or a fall. Called at the end of the landing animation.
    virtual void FinishedJump() { _isJump = false; }
    void PlayDecomposeEffect();
    RigidBody* GetRigidBody() const;

private:
    void PlayDecomposeSound() const;
    void AddDecalOnTerrain();
    void Land();

    bool _isJump = true;  // New objects fall onto the ground.
    bool _isLanding = false;
    bool _isNeedDestroy = false;
};

}
