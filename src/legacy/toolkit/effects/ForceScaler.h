#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Keeps the scale of its object as it is at the start, and that of some other objects at 1.
class ForceScaler : public Component {
    FIELDS(ForceScaler, Component, _meshRenderer, toOneScale)

public:
    std::vector<Ref<SceneObject>> toOneScale;

    void OnCreate() override;
    void OnAfterFrame() override;

private:
    Vec3 GetMeshRendererSize() const;

    // If the world scale of this drawing changes, its own scale is set back to 1. May be null.
    Ref<Drawable> _meshRenderer;
    Vec3 _defaultMeshRendererBounds;  // World scale of _meshRenderer at the start.
    Vec3 _defaultTransformScale;
};

}
