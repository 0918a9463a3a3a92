#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Texture;
}

namespace GameFlow {

/// Shows a picture that TextureHelper has loaded, with its middle on the object and one unit for each pixel.
class SpriteFromTexture : public Drawable {
    FIELDS(SpriteFromTexture, Drawable)

public:
    std::shared_ptr<Texture> texture;  ///< The picture. If null, nothing is drawn.

    void Draw(const Brush& brush) override;
};

}
