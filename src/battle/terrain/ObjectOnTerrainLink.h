#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ObjectOnTerrainType)

/// Stands for a plant or an animal that a designer has put somewhere, by its kind or by its template.
class ObjectOnTerrainLink : public Component {
    FIELDS(ObjectOnTerrainLink, Component, type, objectTemplate)

public:
    ObjectOnTerrainType type{};
    Template<SceneObject> objectTemplate;

    /// Without a template that of its kind. Null if there is none.
    const SceneObject* GetObjectTemplate() const;
    void SetObjectTemplate(const Template<SceneObject>& newTemplate);
    void Clear() { objectTemplate = {}; }  ///< Only its kind is left.
};

}
