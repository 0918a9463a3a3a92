/*
 * Changes one coordinate by reading the whole position, replacing that component and writing the
 * vector back, so the other two keep their values. The path function is separate and climbs the
 * parents by recursion.
 */
#include "unused/extensions/TransformExtension.h"

#include "engine/core/SceneObject.h"
#include "foundation/extensions/VectorExtension.h"

namespace GameFlow {

void TransformExtension::SetLocalPositionX(Transform& transform, float x) {
    transform.SetPosition(VectorExtension::SetX(transform.GetPosition(), x));
}

void TransformExtension::SetLocalPositionY(Transform& transform, float y) {
    transform.SetPosition(VectorExtension::SetY(transform.GetPosition(), y));
}

void TransformExtension::SetLocalPositionZ(Transform& transform, float z) {
    transform.SetPosition(VectorExtension::SetZ(transform.GetPosition(), z));
}

void TransformExtension::SetGlobalPositionX(Transform& transform, float x) {
    transform.SetWorldPosition(VectorExtension::SetX(transform.GetWorldPosition(), x));
}

void TransformExtension::SetGlobalPositionY(Transform& transform, float y) {
    transform.SetWorldPosition(VectorExtension::SetY(transform.GetWorldPosition(), y));
}

void TransformExtension::SetGlobalPositionZ(Transform& transform, float z) {
    transform.SetWorldPosition(VectorExtension::SetZ(transform.GetWorldPosition(), z));
}

// The topmost object ends the recursion with an empty text, so its own name is left out: Tank in
// Level in Root gives "/Level/Tank". A template without a parent does count, and gives "/Tank".
std::string TransformExtension::FullTransformName(const engine::SceneObject* object) {
    const bool isAboveAll = !object || (!object->GetParent() && !object->IsTemplate());
    return isAboveAll ? "" : FullTransformName(object->GetParent()) + "/" + object->name;
}

}
