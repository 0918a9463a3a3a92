/*
 * Bends a model by its bones while drawing. OnCreate stores the way from the model to each bone in
 * the starting pose, and DrawMesh compares it with the current pose. The corners move in a copy,
 * so the kept mesh stays unbent.
 */
#include "unused/battle/FBXSkinnedMeshWithGradient.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(FBXSkinnedMeshWithGradient)

void FBXSkinnedMeshWithGradient::OnCreate() {
    for (ModelBone& bone : bones)
        bone.fromModel =
            bone.object->transform.GetWorldMatrix().GetInverse() * GetTransform().GetWorldMatrix();
}

void FBXSkinnedMeshWithGradient::DrawMesh(const Mesh& mesh, const Brush& brush) const {
    const Matrix toModel = GetTransform().GetShownWorldMatrix().GetInverse();
    Mesh bent = mesh;
    for (const ModelBone& bone : bones) {
        // As long as neither the bone nor the model has moved, this changes nothing.
        const Matrix way = toModel * bone.object->transform.GetShownWorldMatrix() * bone.fromModel;
        for (std::size_t i = 0; i < std::min(bone.weights.size(), mesh.points.size()); ++i) {
            const Vec2 corner = mesh.points[i].position;
            // Each shift is measured from the unbent corner, so the order of the bones doesn't
            // matter. Shifts of [10, 0] and [0, 4] with weights of 0.5 add up to [5, 2].
            bent.points[i].position += (way * corner - corner) * bone.weights[i];
        }
    }
    FBXMesh::DrawMesh(bent, brush);
}

}
