#pragma once

#include "battle/terrain/ObstacleDescription.h"
#include "engine/render/Drawable.h"
#include "foundation/GameFlow.h"

namespace engine {
class Collider;
class RigidBody;
}

namespace GameFlow {

/// An obstacle in a level, such as a platform, which can be saved and loaded. Matches use only
/// BezierPlatform.
class ObstacleBase : public Drawable {
    FIELDS(ObstacleBase, Drawable, _baseTransform, _baseRigidBody, _baseCollider)

public:
    virtual std::string GetTemplateName() const { return "Obstacle_Base"; }

    ObstacleDescription GetDescription();
    void SetDescription(const ObstacleDescription& description);

    // These functions save and load the data that only this kind of obstacle has, as JSON.
    virtual std::string Serialize() const { return {}; }
    virtual void Deserialize(const std::string&) {}

    /// Returns the unique id of this obstacle. The first call creates the id, which is saved with the
    /// obstacle.
    const std::string& GetUID();

    /// Whether this obstacle is active. An inactive obstacle does nothing, and physics doesn't move it.
    bool IsObjectActive() const { return _isObjectActive; }
    void SetObjectActive(bool isActive);

    // Not used. These functions say what the obstacle does when the level starts or stops, in each frame of
    // the game, and in each physics step.
    virtual void StartObject() {}
    virtual void StopObject() {}
    virtual void UpdateObject(float) {}
    virtual void PhysicsUpdateObject(float) {}

    // Not used. These functions call UpdateObject and PhysicsUpdateObject if the obstacle is active.
    void BaseUpdate(float deltaTime);
    void BasePhysicsUpdate(float deltaTime);

    // These functions return the object that carries all parts of the obstacle, its body for physics, and its
    // collider. Each of them may be null.
    SceneObject* TryGetBaseTransform() const { return _baseTransform.Get(); }
    RigidBody* TryGetBaseRigidBody() const;
    Collider* TryGetBaseCollider() const;

private:
    Ref<SceneObject> _baseTransform;
    Ref<RigidBody> _baseRigidBody;
    Ref<Collider> _baseCollider;
    std::string _uid;  // The unique id. Empty until the first call of GetUID.
    bool _isObjectActive = true;
};

}
