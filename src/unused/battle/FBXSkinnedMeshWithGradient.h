#pragma once

#include "unused/battle/FBXMeshWithGradient.h"

namespace GameFlow {

/// An object that moves some corners of a model, for example one of its children.
struct ModelBone {
    FIELDS(ModelBone, void, object, weights)

    Ref<SceneObject> object;
    std::vector<float> weights = {};  ///< How far each corner follows the object, from 0 to 1.
    Matrix fromModel = {};            // Converts from the model to the object as they were created.
};

/// A model with a gradient that bends when its bones move, turn or change their scale.
class FBXSkinnedMeshWithGradient : public FBXMeshWithGradient {
    FIELDS(FBXSkinnedMeshWithGradient, FBXMeshWithGradient, bones)

public:
    std::vector<ModelBone> bones;

    void RepositionForCell(const LayoutCellInfo&) override {}  ///< Layouts don't stretch it.
    void OnCreate() override;

protected:
    void DrawMesh(const Mesh& mesh, const Brush& brush) const override;
};

}
