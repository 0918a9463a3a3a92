#pragma once

#include <functional>
#include <memory>
#include <string>

namespace engine {
class Texture;
}

namespace GameFlow {

/// Makes textures of picture files that are no part of the game, like the portrait of a friend.
class TextureHelper {
public:
    using TexturePointer = std::shared_ptr<engine::Texture>;

    /// Null, and a report, if there is no such picture.
    static TexturePointer LoadImageToTexture(const std::string& imagePath);

    /// Loads it at once, too.
    static void LoadImageToTextureAsync(const std::string& imagePath,
                                        const std::function<void(TexturePointer)>& callback);
};

}
