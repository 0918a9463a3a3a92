/*
 * Looks up the LevelObject on a collider's owner; an owner without one yields None.
 */
#include "battle/LevelObject.h"

#include "battle/CollideObjectType.h"

namespace GameFlow {

COMPONENT(LevelObject)

CollideObjectType LevelObject::KindOf(const Component& collider) {
    const LevelObject* object = collider.GetOwner().Find<LevelObject>();
    return object ? object->collideObjectType : CollideObjectType::None;
}

}
