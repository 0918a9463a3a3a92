/*
 * Gives a box collider the size of a rectangle. OnCreate looks on its own object for whichever of
 * the two isn't set, and OnAfterFrame does the copying.
 */
#include "foundation/Box2dColliderScaler.h"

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
    // Only a difference in size leads to an update, which then sets the offset too.
    if (!rootTransform || !rootCollider || rootCollider->GetSize() == rootTransform->GetSize())
        return;
    rootCollider->SetSize(rootTransform->GetSize());
    rootCollider->SetOffset(rootTransform->GetArea().GetCenter());
}

}
