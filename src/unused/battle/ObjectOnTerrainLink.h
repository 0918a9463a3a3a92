#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ObjectOnTerrainType)

/// Stands for a plant or an animal that a designer has put somewhere, by its kind or by its template.
class ObjectOnTerrainLink : public Component {
    FIELDS(ObjectOnTerrainLink, Component, type, overrideFields, objectTemplate)

public:
    ObjectOnTerrainType type{};
    std::vector<std::string> overrideFields;  ///< A note of what should differ from the template.
    Template<SceneObject> objectTemplate;

    /// Without a template it keeps that of its kind. Null if there is none.
    const SceneObject* GetObjectTemplate();
    void SetObjectTemplate(const Template<SceneObject>& newTemplate);
    void Clear();  ///< Only its kind is left.

    /// Changes nothing: each copy is like its template.
    void OverrideFields(Component&) const {}

private:
    Ref<const SceneObject> _templateOfKind;
};

}
