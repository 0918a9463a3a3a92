#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ObjectOnTerrainType)

/// A placeholder for a plant or an animal on the ground, given by its type or by a template.
class ObjectOnTerrainLink : public Component {
    FIELDS(ObjectOnTerrainLink, Component, type, overrideFields, objectTemplate)

public:
    ObjectOnTerrainType type{};
    std::vector<std::string> overrideFields;  ///< Not used. Fields that should differ from the template.
    Template<SceneObject> objectTemplate;

    /// Returns objectTemplate, or else the template for the type. Returns null if there is none.
    const SceneObject* GetObjectTemplate();
    void SetObjectTemplate(const Template<SceneObject>& newTemplate);
    void Clear();  ///< Clears everything except the type.

    /// Does nothing: each copy is like its template.
    void OverrideFields(Component&) const {}

private:
    Ref<const SceneObject> _templateOfKind;
};

}
