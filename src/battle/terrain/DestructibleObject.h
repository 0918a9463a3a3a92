#pragma once

#include "battle/terrain/ObjectOnTerrain.h"
#include "engine/physics/Contact.h"
#include "foundation/audio/SoundName.h"

namespace engine {
class RigidBody;
}

namespace GameFlow {

class Tank;

/// A plant or prop. Tanks push it, blasts make it hop, and whatever is too much for it breaks it.
///
/// It needs a collider that stands on the ground, and a trigger that notices tanks.
class DestructibleObject : public ObjectOnTerrain, public ContactListener {
    FIELDS(DestructibleObject, ObjectOnTerrain, isNeedDestroyAtOnce, destroyProbability, destroySpeed,
           playEffectSpeed, ObjectPushingCoefficient, destroySoundKey, destructibleEffectPosition,
           destructibleEffectTemplate, decalOnTerrain, explosionRadius, discardRadius, jumpRadius,
           isNeedJumping, jumpDuration, jumpForce, jumpScaleOffsetX, jumpScaleOffsetY, body)

public:
    // What a tank does to it. Speeds are those of the tank.
    bool isNeedDestroyAtOnce = false;
    float destroySpeed = 1500;            ///< From then on it may break,
    float destroyProbability = 20;        ///< in so many of a hundred cases.
    float playEffectSpeed = 200;          ///< From then on it sheds leaves or dust.
    float ObjectPushingCoefficient = 14;  ///< Force for each unit of speed.

    // What a blast does to it.
    float explosionRadius = 500;  ///< So near it breaks,
    float jumpRadius = 5000;      ///< and so near it hops.
    float discardRadius = 1500;   ///< So near it would be thrown aside; nothing does that yet.
    bool isNeedJumping = false;
    float jumpForce = 15000;  ///< At the centre of the blast.

    // When it lands, its body is squashed for a moment.
    Ref<SceneObject> body;
    float jumpDuration = 0.3;
    float jumpScaleOffsetX = 0.2;
    float jumpScaleOffsetY = -0.2;

    // What is left of it.
    SoundName destroySoundKey;
    Ref<SceneObject> destructibleEffectPosition;  ///< The object itself without one.
    Template<SceneObject> destructibleEffectTemplate;
    Template<SceneObject> decalOnTerrain;

    bool IsNeedDestroyWithCollidTerrain = false;  ///< A piece that breaks where it lands.

    bool IsJump() const { return _isJump; }                ///< It is in the air, or has just landed.
    bool IsNeedDestroy() const { return _isNeedDestroy; }  ///< The last tank was too much for it.

    virtual void DestroyObject();

    /// Hops, unless it is in the air already. The ratio is 0 at the centre of a blast and 1 at its edge.
    virtual void Jump(float distanceRatio);

    void OnFrame() override;
    void OnContactBegin(const Contact& contact) override;
    void OnContactStay(const Contact& contact) override;

protected:
    /// A tank drives into it.
    virtual void StartCollision(const Tank& tank);
    void Fall() { _isJump = true; }
    virtual void FinishedJump() { _isJump = false; }  ///< It has landed.
    void PlayDecomposeEffect();
    RigidBody* GetRigidBody() const;

private:
    void PlayDecomposeSound() const;
    void AddDecalOnTerrain();
    void Land();

    bool _isJump = true;  // New ones fall onto the ground.
    bool _isLanding = false;
    bool _isNeedDestroy = false;
};

}
