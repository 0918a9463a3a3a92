/*
 * Draws a picture as a mesh that follows the ground. Draw compares the surface version and the
 * transform's last change with those of the previous build, and calls Build on a difference, so an
 * unchanged patch reuses its mesh. Build cuts the picture into columns and bends their corners
 * with BendAlongGround.
 */
#include "battle/terrain/GroundSprite.h"

#include "battle/terrain/GroundSlope.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/render/Art.h"
#include "engine/render/Painter.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GroundSprite)

void GroundSprite::Draw(const Brush& brush) {
    const TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    const std::pair state(ground ? ground->GetSurfaceVersion() : 0, GetTransform().GetLastChange());
    if (std::exchange(_state, state) != state)
        Build();
    brush.painter.DrawMesh(_mesh, brush.place, {brush.tint * color});
}

void GroundSprite::Build() {
    // 24 columns need 25 pairs of points, so the mesh has 50 points and 48 triangles.
    constexpr std::uint32_t Columns = 24;
    const Drawing& picture = Art::Get().GetDrawing(GetDrawingName());
    _mesh = {};
    _mesh.texture = picture.texture;
    for (std::uint32_t i = 0; i <= Columns; ++i) {
        for (const float row : {0.0f, 1.0f}) {
            const Vec2 share{float(i) / Columns, row};
            const Vec2 place = Vec2{picture.box.x, picture.box.y} + share * picture.box.GetSize();
            _mesh.points.push_back({BendAlongGround(GetOwner(), {place.x, -place.y}),
                                    Vec2{picture.uv.x, picture.uv.y} + share * picture.uv.GetSize(),
                                    {}});
        }
        // Points lie in pairs, row 0 before row 1. Column 1 starts at point 2 and gets the
        // triangles 2, 3, 4 and 4, 3, 5. The last pair only closes the column before it.
        const std::uint32_t corner = i * 2;
        if (i < Columns)
            for (const std::uint32_t next : {0, 1, 2, 2, 1, 3})
                _mesh.triangles.push_back(corner + next);
    }
    // Bending can move points outside the picture's own box, so the mesh gets a box around the
    // bent points.
    Vec2 start = _mesh.points.front().position;
    Vec2 end = start;
    for (const Mesh::Point& point : _mesh.points) {
        start = {std::min(start.x, point.position.x), std::min(start.y, point.position.y)};
        end = {std::max(end.x, point.position.x), std::max(end.y, point.position.y)};
    }
    _mesh.box = Rect::Between(start, end);
}

}
