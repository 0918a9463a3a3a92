/*
 * Resolves a placeholder to a template object: objectTemplate wins if it is set, and otherwise the
 * object found through the type is looked up once and kept in _templateOfKind.
 */
#include "unused/battle/ObjectOnTerrainLink.h"

#include "battle/terrain/ObjectsOnTerrainManager.h"

namespace GameFlow {

COMPONENT(ObjectOnTerrainLink)

const SceneObject* ObjectOnTerrainLink::GetObjectTemplate() {
    if (objectTemplate)
        return objectTemplate.Get();
    if (!_templateOfKind)
        if (const ObjectOnTerrain* object =
                ObjectsOnTerrainManager::Instance().GetObjectOnTerrainByType(type))
            _templateOfKind = object->GetOwner();
    return _templateOfKind.Get();
}

void ObjectOnTerrainLink::SetObjectTemplate(const Template<SceneObject>& newTemplate) {
    objectTemplate = newTemplate;
    // type may change below, and a lookup kept for the old type would otherwise be returned once
    // objectTemplate is empty again.
    _templateOfKind = {};
    if (const auto* object = objectTemplate ? objectTemplate->Find<ObjectOnTerrain>() : nullptr)
        type = object->type;
}

void ObjectOnTerrainLink::Clear() {
    overrideFields.clear();
    SetObjectTemplate({});
}

}
