#pragma once

#include "engine/core/Rect.h"
#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// What sprites of the older interface are made of: triangles that can be changed piece by piece.
class SpriteBaseMesh : public Drawable {
    FIELDS(SpriteBaseMesh, Drawable)

public:
    std::vector<Vec3> GetMeshVertices() const;
    void SetMeshVertices(const std::vector<Vec3>& vertices);

    // For each of the vertices, which come first.
    void SetMeshColors32(const std::vector<Color>& colors);
    void SetMeshUV(const std::vector<Vec2>& uv);

    /// Three numbers of vertices each.
    void SetMeshTriangles(std::vector<std::uint32_t> triangles) { _mesh.triangles = std::move(triangles); }
    void MeshClear() { _mesh = {}; }

    /// The room it wants in a layout.
    const Rect& GetMeshBounds() const { return _bounds; }
    void SetMeshBounds(const Rect& bounds);
    void MeshRecalculateBounds();  ///< All of the vertices.

    /// Plain colour without one.
    void SetCurrentMaterial(const Texture* texture) { _mesh.texture = texture; }

    void Draw(const Brush& brush) override;
    Vec2 GetNaturalSize() override { return _bounds.GetSize(); }

private:
    Mesh _mesh;
    Rect _bounds;
};

}
