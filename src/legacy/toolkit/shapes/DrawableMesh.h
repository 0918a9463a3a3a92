#pragma once

#include "engine/render/DrawingName.h"
#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

#include <optional>

namespace GameFlow {

/// A shape that is calculated from a few numbers. Its colour and scale change without a new calculation.
class DrawableMesh : public Drawable {
    FIELDS(DrawableMesh, Drawable, vertAnchor, horizAnchor, _scale, spriteAtlasName)

public:
    NAMED_MEMBER_ENUM(VerticalAnchor, int, Top = 0, Center = 1, Bottom = 2)
    NAMED_MEMBER_ENUM(HorizontalAnchor, int, Left = 0, Center = 1, Right = 2)

    // The edge of the shape that lies on the object. Center leaves the shape as it was calculated.
    VerticalAnchor vertAnchor = VerticalAnchor::Center;
    HorizontalAnchor horizAnchor = HorizontalAnchor::Center;

    /// The whole shape is tinted with the colour in the middle of this drawing. If empty, it isn't tinted.
    DrawingName spriteAtlasName;

    Color GetColor() const { return color; }
    void SetColor(Color newColor) { color = newColor; }
    Vec2 GetScale() const { return _scale; }
    void SetScale(Vec2 scale) { _scale = scale; }

    void Draw(const Brush& brush) override;

    /// Returns the shape without colour and scale. Calculates it if necessary.
    const Mesh& GetMesh();

protected:
    virtual Mesh UpdateMesh() const = 0;

    /// Must be called when the shape has changed. The mesh is calculated again when it is needed next.
    void Change() { _mesh.reset(); }

private:
    void CheckSpriteCollectionData(Mesh& mesh) const;
    void RecalculateAnchor(std::vector<Mesh::Point>& points) const;

    Vec2 _scale = {1, 1};
    std::optional<Mesh> _mesh;
};

}
