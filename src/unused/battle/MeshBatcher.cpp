/*
 * Combines a list of scenery parts into textured meshes, so that Draw only has to hand these to
 * the painter. ForceBuild drops the old meshes, sorts the parts into groups, and then turns each
 * part into triangles, places them through its chain of parents and appends them to the last mesh
 * or a new one. Sorting replaces batchedSprites itself, so an index that was noted before a build
 * may mean another part afterwards.
 */
#include "unused/battle/MeshBatcher.h"

#include "engine/render/Painter.h"

#include <algorithm>
#include <numeric>

namespace GameFlow {

COMPONENT(MeshBatcher)

namespace {

/// The order of drawing: opaque models, then all other parts, then those that aren't drawn.
int GetGroup(const BatchedMesh& part) {
    if (!part.IsDrawn())
        return 2;
    const bool isModel = part.type == BatchedMesh::Type::FBXMesh;
    return isModel && part.fbxMaterial.renderQueue == MeshMaterial::Opaque ? 0 : 1;
}

/// Adds a rectangle with the upper left part of a drawing. The share [1, 1] is the whole drawing.
void AddQuad(Mesh& mesh, const Drawing& drawing, const Rect& place, Vec2 share) {
    const auto start = std::uint32_t(mesh.points.size());
    // The place counts y downwards, but mesh points count it upwards. A place with y = 10 and a
    // height of 30 therefore reaches from -10 down to -40.
    for (const Vec2 corner : {Vec2{0, 0}, Vec2{1, 0}, Vec2{0, 1}, Vec2{1, 1}})
        mesh.points.push_back({Vec2{place.x, -place.y} + corner * place.GetSize() * Vec2{1, -1},
                               Vec2{drawing.uv.x, drawing.uv.y} + corner * share * drawing.uv.GetSize(),
                               {}});
    mesh.triangles.insert(mesh.triangles.end(),
                          {start, start + 2, start + 1, start + 2, start + 3, start + 1});
}

void AddTiles(Mesh& mesh, const Drawing& drawing, const BatchedMesh& part) {
    const Vec2 tile = drawing.box.GetSize();
    const Vec2 size = part.dimensions;
    // The upper left corner of the area, with y counted downwards. A size of [900, 60] and the
    // anchor [0.5, 0] give [-450, -60], which AddQuad turns into a top edge at 60 and a bottom
    // edge at 0.
    const Vec2 corner{-size.x * part.anchor.x, size.y * (part.anchor.y - 1)};
    for (float y = 0; y < size.y; y += tile.y)
        for (float x = 0; x < size.x; x += tile.x) {
            // Tiles at the right and lower edges are cut off, not squeezed. In an area 900 wide,
            // the third tile of width 400 is 100 wide and shows a quarter of the drawing.
            const Vec2 rest{std::min(tile.x, size.x - x), std::min(tile.y, size.y - y)};
            AddQuad(mesh, drawing, {corner.x + x, corner.y + y, rest.x, rest.y},
                    {rest.x / tile.x, rest.y / tile.y});
        }
}

std::vector<Mesh> MakeMeshes(const BatchedMesh& part) {
    if (part.type == BatchedMesh::Type::FBXMesh)
        return part.fbxMesh.Cover(part.fbxMaterial);
    Mesh mesh;
    const Drawing* drawing = part.GetSpriteDefinition();
    if (!drawing)
        return {};
    mesh.texture = drawing->texture;
    if (part.type == BatchedMesh::Type::TiledSprite)
        AddTiles(mesh, *drawing, part);
    else
        AddQuad(mesh, *drawing, drawing->box, {1, 1});
    for (Mesh::Point& point : mesh.points)
        point.color = part.color;
    return {mesh};
}

}

void MeshBatcher::ForceBuild() {
    _meshes.clear();
    SortBatchedSprites();
    BuildRenderMesh();
}

void MeshBatcher::SortBatchedSprites() {
    // The new order of the parts, as a list of their old indices.
    std::vector<int> order(batchedSprites.size());
    std::iota(order.begin(), order.end(), 0);
    // The sort must be stable, because within a group later parts are drawn over earlier ones.
    std::ranges::stable_sort(order, {}, [&](int i) { return GetGroup(batchedSprites[std::size_t(i)]); });
    std::vector<BatchedMesh> sorted;
    for (const int i : order) {
        BatchedMesh part = batchedSprites[std::size_t(i)];
        // A parentId is an index in the old list, and the place of that index in the new order is
        // its new value. With the order [2, 0, 1], parent 0 becomes parent 1.
        if (part.parentId != -1)
            part.parentId = int(std::ranges::find(order, part.parentId) - order.begin());
        sorted.push_back(std::move(part));
    }
    batchedSprites = std::move(sorted);
}

void MeshBatcher::BuildRenderMesh() {
    for (const BatchedMesh& part : batchedSprites) {
        // Works from right to left: first the part's own baseScale, then its position and those of
        // its parents, then the scale of the whole scenery. GetRelativeMatrix leaves baseScale
        // out, so children don't inherit it.
        const Matrix place = Matrix({}, 0, scale) * GetRelativeMatrix(part) * Matrix({}, 0, part.baseScale);
        for (const Mesh& mesh : MakeMeshes(part)) {
            if (mesh.points.empty())
                continue;
            // Only the last mesh is compared, since joining an earlier one would change what
            // covers what. The textures A, B, A give three meshes.
            if (_meshes.empty() || _meshes.back().texture != mesh.texture)
                _meshes.emplace_back().texture = mesh.texture;
            Mesh& whole = _meshes.back();
            const auto start = std::uint32_t(whole.points.size());
            for (Mesh::Point point : mesh.points) {
                point.position = place * point.position;
                whole.points.push_back(point);
            }
            // The indices of a part start at 0, so they are moved past the points that the mesh
            // already has.
            for (const std::uint32_t corner : mesh.triangles)
                whole.triangles.push_back(start + corner);
        }
    }
}

Matrix MeshBatcher::GetRelativeMatrix(const BatchedMesh& part) const {
    const Matrix own(part.position, part.rotation, part.localScale);
    // Climbs from parent to parent, so each chain must end at -1. An index outside the list makes
    // at() throw.
    return part.parentId == -1 ? own : GetRelativeMatrix(batchedSprites.at(std::size_t(part.parentId))) * own;
}

void MeshBatcher::Draw(const Brush& brush) {
    for (const Mesh& mesh : _meshes)
        brush.painter.DrawMesh(mesh, brush.place, {brush.tint * color});
}

}
