#pragma once

#include "engine/render/DrawingName.h"
#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

#include <optional>

namespace GameFlow {

/// A rectangle of one colour or with a pattern that repeats. In a canvas it fills its Rectangle; elsewhere
/// its size and anchor say where it is.
class ColorQuad : public Drawable {
    FIELDS(ColorQuad, Drawable, _anchor, _size, _scale, sizeMultiplier, drawing, _offset)

public:
    NAMED_MEMBER_ENUM(AnchorEnum, int, LowerLeft = 0, LowerCenter = 1, LowerRight = 2, MiddleLeft = 3,
                      MiddleCenter = 4, MiddleRight = 5, UpperLeft = 6, UpperCenter = 7, UpperRight = 8)

    /// The point of the rectangle that lies on the object.
    AnchorEnum GetAnchor() const { return _anchor; }
    void SetAnchor(AnchorEnum anchor);

    Vec2 GetSize() const { return _size; }
    void SetSize(Vec2 size);

    // SetScale sets the scale of the object to the given one times sizeMultiplier, which only templates set.
    Vec2 sizeMultiplier = {1, 1};
    Vec2 GetScale() const { return _scale; }
    void SetScale(Vec2 scale);

    /// A pattern that repeats as often as the object is scaled. If empty, the rectangle has a plain colour.
    DrawingName drawing;

    /// How far the pattern is moved, in widths and heights of the drawing, for example to let clouds drift.
    Vec2 GetOffset() const { return _offset; }
    void SetOffset(Vec2 offset);

    Color GetTintColor() const { return color; }
    void SetTintColor(Color tint) { color = tint; }

    /// Returns the area of the rectangle, measured from its object.
    Rect GetArea() const;

    void OnCreate() override { SetScale(_scale); }
    void Draw(const Brush& brush) override;
    Vec2 GetNaturalSize() override { return _size; }
    void Fill(const Rect& area) override;

protected:
    virtual Mesh UpdateMesh(const Rect& area) const;

private:
    bool CanBeSeen() const;
    void LayDrawing(Mesh& mesh) const;

    AnchorEnum _anchor = AnchorEnum::MiddleCenter;
    Vec2 _size;
    Vec2 _scale = {1, 1};
    Vec2 _offset;
    std::optional<Rect> _filledArea;
    std::optional<Mesh> _mesh;
};

}
