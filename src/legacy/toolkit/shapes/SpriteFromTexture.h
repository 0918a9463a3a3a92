#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class Texture;
}

namespace GameFlow {

/// Shows a picture that TextureHelper has loaded around its object, a unit for each pixel.
class SpriteFromTexture : public Drawable {
    FIELDS(SpriteFromTexture, Drawable)

public:
    std::shared_ptr<Texture> texture;  ///< Without one there is nothing to see.

    void Draw(const Brush& brush) override;
};

}
