/*
 * Draws the whole texture around the origin of the object, so that 64 by 32 pixels reach from -32
 * to 32 and from -16 to 16.
 */
#include "legacy/toolkit/shapes/SpriteFromTexture.h"

#include "engine/render/Painter.h"
#include "engine/render/Texture.h"

namespace GameFlow {

COMPONENT(SpriteFromTexture)

void SpriteFromTexture::Draw(const Brush& brush) {
    if (!texture)
        return;
    const Vec2 corner = Vec2{float(texture->GetWidth()), float(texture->GetHeight())} * 0.5f;
    brush.painter.DrawQuad(*texture, {0, 0, 1, 1}, Rect::Between(corner * -1, corner), brush.FromDrawing(),
                           {brush.tint * color});
}

}
