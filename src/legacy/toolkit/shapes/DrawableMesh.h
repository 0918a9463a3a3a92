#pragma once

#include "engine/render/DrawingName.h"
#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

#include <optional>

namespace GameFlow {

/// A shape that is worked out from a few numbers. Tweens may change its colour and its scale: both leave the
/// shape itself as it was built.
class DrawableMesh : public Drawable {
    FIELDS(DrawableMesh, Drawable, vertAnchor, horizAnchor, _scale, spriteAtlasName)

public:
    NAMED_MEMBER_ENUM(VerticalAnchor, int, Top = 0, Center = 1, Bottom = 2)
    NAMED_MEMBER_ENUM(HorizontalAnchor, int, Left = 0, Center = 1, Right = 2)

    // Which edge of it lies on the object. In the middle the shape stays where it is.
    VerticalAnchor vertAnchor = VerticalAnchor::Center;
    HorizontalAnchor horizAnchor = HorizontalAnchor::Center;

    DrawingName spriteAtlasName;  ///< All of it has the colour in the middle of this drawing, or is plain.

    Color GetColor() const { return color; }
    void SetColor(Color newColor) { color = newColor; }
    Vec2 GetScale() const { return _scale; }
    void SetScale(Vec2 scale) { _scale = scale; }

    void Draw(const Brush& brush) override;

    /// The shape as it is drawn, but for colour and scale.
    const Mesh& GetMesh();

protected:
    virtual Mesh UpdateMesh() const = 0;

    /// Builds it anew when it is needed.
    void Change() { _mesh.reset(); }

private:
    void CheckSpriteCollectionData(Mesh& mesh) const;
    void RecalculateAnchor(std::vector<Mesh::Point>& points) const;

    Vec2 _scale = {1, 1};
    std::optional<Mesh> _mesh;
};

}
