/*
 * Shows one drawing of a collection. ForceBuild looks it up and calculates the matrix that scales
 * it and puts its anchor on the object, and Draw uses both results as they are. SetSpriteID stores
 * only the index, so the old drawing stays until ForceBuild runs, while SetSprite does both. After
 * a build with an empty collection, nothing is drawn.
 */
#include "legacy/toolkit/shapes/SpriteRenderInitializer.h"

#include "engine/render/Art.h"
#include "engine/render/Painter.h"
#include "foundation/CustomDebug.h"
#include "foundation/Retina.h"

namespace GameFlow {

COMPONENT(SpriteRenderInitializer)

void SpriteRenderInitializer::OnCreate() {
    // An index outside the collection falls back to the first drawing here, while SetSpriteID
    // takes the nearest end.
    if (_spriteId < 0 || _spriteId >= std::ssize(_collection))
        _spriteId = 0;
    ForceBuild();
}

void SpriteRenderInitializer::SetSpriteID(int spriteId) {
    // The outer max must come last: for an empty collection, the highest index is -1, which it
    // turns into 0.
    _spriteId = std::max(std::min(spriteId, int(_collection.size()) - 1), 0);
}

std::string SpriteRenderInitializer::GetSpriteName() const {
    return _collection.empty() ? DrawingName() : _collection[std::size_t(_spriteId)];
}

float SpriteRenderInitializer::GetPixelsPerMeter() const {
    return float(targetPixelsPerMeter) * Retina::GetMultiplier();
}

void SpriteRenderInitializer::SetSprite(const Collection& collection, int spriteId,
                                        std::optional<Anchor> anchor) {
    _collection = collection;
    SetSpriteID(spriteId);
    anchorPoint = anchor.value_or(anchorPoint);
    ForceBuild();
}

void SpriteRenderInitializer::SetSprite(const Collection& collection, const std::string& spriteName,
                                        std::optional<Anchor> anchor) {
    const auto found = std::find(collection.begin(), collection.end(), spriteName);
    if (found == collection.end())
        return CustomDebug::LogError("SetSprite - Sprite not found in collection: " + spriteName, this);
    SetSprite(collection, int(found - collection.begin()), anchor);
}

// AnchorEnum counts row by row from the lower left corner, but in a drawing y points down.
void SpriteRenderInitializer::ForceBuild() {
    _drawing = _collection.empty() ? nullptr : &Art::Get().GetDrawing(GetSpriteName());
    if (!_drawing)
        return;
    const Rect& frame = _drawing->frame;
    // For UpperLeft, 6, and a frame of 100 by 40 at the origin, column 0 and row 2 give the pivot
    // (0, 40 - 40) = (0, 0), which is the upper left corner.
    const Vec2 pivot = {frame.x + frame.width * float(int(anchorPoint) % 3) / 2,
                        frame.GetEndY() - frame.height * float(int(anchorPoint) / 3) / 2};
    const float scale = 1 / GetPixelsPerMeter();
    // The pivot is scaled too, because the shift applies to the scaled drawing: at 100 pixels per
    // meter, a pivot of (50, 20) moves it by (-0.5, -0.2).
    _place = Matrix(pivot * -scale, 0, {scale, scale});
}

void SpriteRenderInitializer::Draw(const Brush& brush) {
    if (_drawing)
        brush.painter.Draw(*_drawing, brush.FromDrawing() * _place, {brush.tint * color});
}

}
