#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Undoes in each frame what others have changed in the scales of its object and some others.
class ForceScaler : public Component {
    FIELDS(ForceScaler, Component, _meshRenderer, toOneScale)

public:
    std::vector<Ref<SceneObject>> toOneScale;  ///< Always get the scale 1.

    void OnCreate() override;
    void OnAfterFrame() override;

private:
    Vec3 GetMeshRendererSize() const;

    Ref<Drawable> _meshRenderer;      // Gets the scale 1 as soon as its size on the screen changes.
    Vec3 _defaultMeshRendererBounds;  // World scale of _meshRenderer at the start.
    Vec3 _defaultTransformScale;
};

}
