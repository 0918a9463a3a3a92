#pragma once

#include "legacy/toolkit/shapes/ColorQuad.h"

namespace GameFlow {

/// Shows one of several drawings, with a corner, an edge or the middle of it on the object:
///
///     SpriteRenderInitializer: {collection: [coin, gem], spriteId: 1, anchorPoint: LowerCenter}
class SpriteRenderInitializer : public Drawable {
    FIELDS(SpriteRenderInitializer, Drawable, _collection, _spriteId, anchorPoint, targetPixelsPerMeter)

public:
    using Collection = std::vector<DrawingName>;
    using Anchor = ColorQuad::AnchorEnum;

    // Changes of these fields take effect after ForceBuild or SetSprite.
    Anchor anchorPoint = Anchor::MiddleCenter;  ///< The anchor of the whole drawing, with its empty edges.
    int targetPixelsPerMeter = 100;  ///< How many units of the drawing make one unit of the object.
    int GetSpriteID() const { return _spriteId; }
    /// Beyond the ends of the collection, takes the first or the last drawing.
    void SetSpriteID(int spriteId);

    std::string GetSpriteName() const;
    const Collection& GetCollection() const { return _collection; }
    bool UsesSpriteCollection(const Collection& collection) const { return collection == _collection; }
    float GetPixelsPerMeter() const;

    // Without an anchor, the current one stays. A name that isn't in the collection changes nothing.
    void SetSprite(const Collection& collection, int spriteId, std::optional<Anchor> anchor = {});
    void SetSprite(const Collection& collection, const std::string& spriteName,
                   std::optional<Anchor> anchor = {});
    void ForceBuild();

    void OnCreate() override;
    void Draw(const Brush& brush) override;

private:
    Collection _collection;
    int _spriteId = 0;
    const Drawing* _drawing = nullptr;
    Matrix _place;  // Moves the drawing so that its anchor lies on the object.
};

}
