#pragma once

#include "engine/core/Rect.h"
#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Triangles whose points and colours can be changed one by one.
class SpriteBaseMesh : public Drawable {
    FIELDS(SpriteBaseMesh, Drawable)

public:
    std::vector<Vec3> GetMeshVertices() const;
    void SetMeshVertices(const std::vector<Vec3>& vertices);

    // Set the colour and the texture coordinates of each vertex. SetMeshVertices must be called first.
    void SetMeshColors32(const std::vector<Color>& colors);
    void SetMeshUV(const std::vector<Vec2>& uv);

    /// Each triangle consists of three indices of vertices.
    void SetMeshTriangles(std::vector<std::uint32_t> triangles) { _mesh.triangles = std::move(triangles); }
    void MeshClear() { _mesh = {}; }

    /// The area that the mesh needs in a layout.
    const Rect& GetMeshBounds() const { return _bounds; }
    void SetMeshBounds(const Rect& bounds);
    void MeshRecalculateBounds();  ///< Sets the bounds to the smallest area with all vertices.

    /// Sets the picture on the mesh. If null, the mesh has plain colours.
    void SetCurrentMaterial(const Texture* texture) { _mesh.texture = texture; }

    void Draw(const Brush& brush) override;
    Vec2 GetNaturalSize() override { return _bounds.GetSize(); }

private:
    Mesh _mesh;
    Rect _bounds;
};

}
