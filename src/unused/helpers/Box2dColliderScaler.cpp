/*
 * Copies the size and center of a rectangle to a box collider after each frame, once OnCreate has
 * filled in the references that were left null. The collider's setters are called only if a value
 * differs.
 */
#include "unused/helpers/Box2dColliderScaler.h"

#include "engine/physics/BoxCollider.h"
#include "engine/ui/Rectangle.h"

namespace GameFlow {

COMPONENT(Box2dColliderScaler)

void Box2dColliderScaler::OnCreate() {
    if (!rootTransform)
        rootTransform = GetOwner().Find<Rectangle>();
    if (!rootCollider)
        rootCollider = GetOwner().Find<BoxCollider>();
}

void Box2dColliderScaler::OnAfterFrame() {
    if (!rootTransform || !rootCollider)
        return;
    if (rootCollider->GetSize() != rootTransform->GetSize())
        rootCollider->SetSize(rootTransform->GetSize());
    if (const Vec2 center = rootTransform->GetArea().GetCenter(); rootCollider->GetOffset() != center)
        rootCollider->SetOffset(center);
}

}
