/*
 * Moves an object and shifts the offset of its Rectangle by the same distance in x and y.
 */
#include "foundation/tweens/MoveObject.h"

#include "engine/core/SceneObject.h"
#include "engine/ui/Rectangle.h"

namespace GameFlow {

using namespace engine;

void MoveObject(SceneObject& object, const Vec3& position) {
    // Must run before SetPosition, since the distance is measured from the old position.
    if (Rectangle* rectangle = object.Find<Rectangle>())
        rectangle->SetOffset(rectangle->GetOffset() + (position - object.transform.GetPosition()).GetFlat());
    object.transform.SetPosition(position);
}

}
