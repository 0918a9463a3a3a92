#pragma once

#include "battle/terrain/ObstacleDescription.h"
#include "engine/render/Drawable.h"
#include "foundation/GameFlow.h"

namespace engine {
class Collider;
class RigidBody;
}

namespace GameFlow {

/// An obstacle that can be saved and loaded. Matches use only BezierPlatform.
class ObstacleBase : public Drawable {
    FIELDS(ObstacleBase, Drawable, _baseTransform, _baseRigidBody, _baseCollider)

public:
    virtual std::string GetTemplateName() const { return "Obstacle_Base"; }

    using Drawable::GetDescription;  // The name for log lines.
    ObstacleDescription GetDescription();
    void SetDescription(const ObstacleDescription& description);

    // The data that only this kind of obstacle has, as JSON.
    virtual std::string Serialize() const { return {}; }
    virtual void Deserialize(const std::string&) {}

    const std::string& GetUID();  ///< The first call creates the id, which is saved with the obstacle.

    /// An inactive obstacle does nothing, and physics doesn't move it.
    bool IsObjectActive() const { return _isObjectActive; }
    void SetObjectActive(bool isActive);

    // Not called. What the obstacle does when the match starts or stops, in each frame and in each step.
    virtual void StartObject() {}
    virtual void StopObject() {}
    virtual void UpdateObject(float) {}
    virtual void PhysicsUpdateObject(float) {}
    void BaseUpdate(float deltaTime);
    void BasePhysicsUpdate(float deltaTime);

    // Not called. The parent of all parts, the body for physics, and the collider. Each may be null.
    SceneObject* TryGetBaseTransform() const { return _baseTransform.Get(); }
    RigidBody* TryGetBaseRigidBody() const;
    Collider* TryGetBaseCollider() const;

private:
    Ref<SceneObject> _baseTransform;
    Ref<RigidBody> _baseRigidBody;
    Ref<Collider> _baseCollider;
    std::string _uid;  // Empty until the first call of GetUID.
    bool _isObjectActive = true;
};

}
