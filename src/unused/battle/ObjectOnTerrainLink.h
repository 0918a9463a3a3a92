#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ObjectOnTerrainType)

/// A placeholder for a plant or an animal on the ground, given by its type or by a template.
class ObjectOnTerrainLink : public Component {
    FIELDS(ObjectOnTerrainLink, Component, type, overrideFields, objectTemplate)

public:
    ObjectOnTerrainType type{};
    /// Never read: names of fields that should differ from the template.
    std::vector<std::string> overrideFields;
    Template<SceneObject> objectTemplate;

    /// objectTemplate, or else the template for the type. Null if there is none.
    const SceneObject* GetObjectTemplate();
    void SetObjectTemplate(const Template<SceneObject>& newTemplate);
    void Clear();  ///< Clears all fields except the type.

    /// Does nothing.
    void OverrideFields(Component&) const {}

private:
    Ref<const SceneObject> _templateOfKind;
};

}
