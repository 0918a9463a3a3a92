#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ObjectOnTerrainType)

/// A placeholder for a plant or an animal on the ground, given by its type or by a template.
class ObjectOnTerrainLink : public Component {
    FIELDS(ObjectOnTerrainLink, Component, type, overrideFields, objectTemplate)

public:
    ObjectOnTerrainType type{};
    /// Names of fields that should differ from the template. Not used.
    std::vector<std::string> overrideFields;
    Template<SceneObject> objectTemplate;

    /// Returns the template of the object: objectTemplate, or else the one for the type. Returns null if
    /// there is none.
    const SceneObject* GetObjectTemplate();
    void SetObjectTemplate(const Template<SceneObject>& newTemplate);
    void Clear();  ///< Clears all fields except the type.

    /// Does nothing. The fields that overrideFields names keep the values of the template.
    void OverrideFields(Component&) const {}

private:
    Ref<const SceneObject> _templateOfKind;
};

}
