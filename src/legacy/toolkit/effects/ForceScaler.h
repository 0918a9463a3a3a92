#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Keeps the scales of its object and of some others, whoever wants to change them.
class ForceScaler : public Component {
    FIELDS(ForceScaler, Component, _meshRenderer, toOneScale)

public:
    std::vector<Ref<SceneObject>> toOneScale;  ///< These have none.

    void OnCreate() override;
    void OnAfterFrame() override;

private:
    Vec3 GetMeshRendererSize() const;

    Ref<Drawable> _meshRenderer;      // Has none either, once it looks larger or smaller than at first.
    Vec3 _defaultMeshRendererBounds;  // How much its drawing is stretched.
    Vec3 _defaultTransformScale;
};

}
