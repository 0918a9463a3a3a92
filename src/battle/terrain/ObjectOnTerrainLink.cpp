/*
 * Finds the template for which a placed link stands. Its own template takes precedence, otherwise
 * ObjectsOnTerrainManager looks one up by type, which may give null.
 */
#include "battle/terrain/ObjectOnTerrainLink.h"

#include "battle/terrain/ObjectsOnTerrainManager.h"

namespace GameFlow {

COMPONENT(ObjectOnTerrainLink)

const SceneObject* ObjectOnTerrainLink::GetObjectTemplate() const {
    if (objectTemplate)
        return objectTemplate.Get();
    const ObjectOnTerrain* object = ObjectsOnTerrainManager::Instance().GetObjectOnTerrainByType(type);
    return object ? &object->GetOwner() : nullptr;
}

void ObjectOnTerrainLink::SetObjectTemplate(const Template<SceneObject>& newTemplate) {
    objectTemplate = newTemplate;
    // Copies the kind, so that the link still stands for it after Clear. A template without an
    // ObjectOnTerrain leaves the type unchanged.
    if (const auto* object = objectTemplate ? objectTemplate->Find<ObjectOnTerrain>() : nullptr)
        type = object->type;
}

}
