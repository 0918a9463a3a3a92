/*
 * Turns an obstacle into a description that can be saved, and back again. GetDescription and
 * SetDescription handle what all obstacles share, and leave the rest to Serialize and Deserialize,
 * which a kind can override. The active flag gates both update methods and is passed on to the
 * physics bodies.
 */
#include "battle/terrain/ObstacleBase.h"

#include "engine/physics/Collider.h"
#include "engine/physics/RigidBody.h"

#include <cstdio>
#include <random>

namespace GameFlow {

COMPONENT(ObstacleBase)

namespace {

// Doesn't use the game's random source, because saving must not change the next match.
std::string CreateUID() {
    std::random_device source;
    const auto draw = [&] { return unsigned(source()) & 0xffff; };
    // Holds 32 digits, 4 hyphens and the closing zero.
    char text[37];
    // Has the form of a random UUID: the third group starts with 4, and the masks give the fourth
    // the top bits 10, so a draw of ffff becomes bfff.
    std::snprintf(text, sizeof text, "%04x%04x-%04x-4%03x-%04x-%04x%04x%04x", draw(), draw(), draw(),
                  draw() & 0xfff, (draw() & 0x3fff) | 0x8000, draw(), draw(), draw());
    return text;
}

}

const std::string& ObstacleBase::GetUID() {
    if (_uid.empty())
        _uid = CreateUID();
    return _uid;
}

ObstacleDescription ObstacleBase::GetDescription() {
    ObstacleDescription description;
    description.templateName = GetTemplateName();
    description.position = GetTransform().GetPosition().GetFlat();
    description.rotation.z = GetTransform().GetWorldRotation();
    description.uid = GetUID();
    description.additionalInfo = Serialize();
    return description;
}

void ObstacleBase::SetDescription(const ObstacleDescription& description) {
    GetTransform().SetPosition(Vec3::From(description.position));
    GetTransform().SetRotation(description.rotation.z);
    GetOwner().name = description.templateName;
    _uid = description.uid;
    // Comes last, so that an override of Deserialize finds the place, name and id already set.
    Deserialize(description.additionalInfo);
}

void ObstacleBase::BaseUpdate(float deltaTime) {
    if (_isObjectActive)
        UpdateObject(deltaTime);
}

void ObstacleBase::BasePhysicsUpdate(float deltaTime) {
    if (_isObjectActive)
        PhysicsUpdateObject(deltaTime);
}

void ObstacleBase::SetObjectActive(bool isActive) {
    _isObjectActive = isActive;
    for (RigidBody* body : GetOwner().FindAllInChildren<RigidBody>(Inactive::Include))
        body->SetEnabled(isActive);
}

RigidBody* ObstacleBase::TryGetBaseRigidBody() const {
    return _baseRigidBody.Get();
}

Collider* ObstacleBase::TryGetBaseCollider() const {
    return _baseCollider.Get();
}

}
