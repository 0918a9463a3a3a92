#pragma once

#include "legacy/toolkit/shapes/ColorQuad.h"

namespace GameFlow {

/// Shows one of several drawings, with a corner, the middle of an edge or its centre on the object:
///
///     SpriteRenderInitializer: {collection: [coin, gem], spriteId: 1, anchorPoint: LowerCenter}
class SpriteRenderInitializer : public Drawable {
    FIELDS(SpriteRenderInitializer, Drawable, _collection, _spriteId, anchorPoint, targetPixelsPerMeter)

public:
    using Collection = std::vector<DrawingName>;
    using Anchor = ColorQuad::AnchorEnum;

    // What is changed here is seen after ForceBuild or SetSprite.
    Anchor anchorPoint = Anchor::MiddleCenter;  ///< Of the whole drawing, with its empty edges.
    int targetPixelsPerMeter = 100;             ///< So many units of the drawing are one of the object.
    int GetSpriteID() const { return _spriteId; }
    void SetSpriteID(int spriteId);  ///< Beyond the ends of the collection it is the first or the last one.

    std::string GetSpriteName() const;
    const Collection& GetCollection() const { return _collection; }
    bool UsesSpriteCollection(const Collection& collection) const { return collection == _collection; }
    float GetPixelsPerMeter() const;

    // Without an anchor it keeps its own. A name that is not in the collection changes nothing.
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
    Matrix _place;  // Brings the anchor onto the object.
};

}
