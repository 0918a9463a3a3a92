#pragma once

#include "battle/terrain/ObstacleDescription.h"
#include "engine/render/Drawable.h"
#include "foundation/GameFlow.h"

namespace engine {
class Collider;
class RigidBody;
}

namespace GameFlow {

/// A piece of a level: it can be written down, and set up again from what was written.
class ObstacleBase : public Drawable {
    FIELDS(ObstacleBase, Drawable, _baseTransform, _baseRigidBody, _baseCollider)

public:
    virtual std::string GetTemplateName() const { return "Obstacle_Base"; }

    ObstacleDescription GetDescription();
    void SetDescription(const ObstacleDescription& description);

    // What only a piece of its kind knows, as JSON.
    virtual std::string Serialize() const { return {}; }
    virtual void Deserialize(const std::string&) {}

    /// The only one with this id; it keeps it when it is set up again.
    const std::string& GetUID();

    /// While it is not active, physics moves nothing of it, and it does nothing.
    bool IsObjectActive() const { return _isObjectActive; }
    void SetObjectActive(bool isActive);

    // What it does in a level that moves: when that starts and stops, in each frame, and in each step.
    virtual void StartObject() {}
    virtual void StopObject() {}
    virtual void UpdateObject(float) {}
    virtual void PhysicsUpdateObject(float) {}

    // For the level, in each frame and step.
    void BaseUpdate(float deltaTime);
    void BasePhysicsUpdate(float deltaTime);

    // The part that everything else hangs on, or null.
    SceneObject* TryGetBaseTransform() const { return _baseTransform.Get(); }
    RigidBody* TryGetBaseRigidBody() const;
    Collider* TryGetBaseCollider() const;

private:
    Ref<SceneObject> _baseTransform;
    Ref<RigidBody> _baseRigidBody;
    Ref<Collider> _baseCollider;
    std::string _uid;  // Empty until somebody wants to know it.
    bool _isObjectActive = true;
};

}
