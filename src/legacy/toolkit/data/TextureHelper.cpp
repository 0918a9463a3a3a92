#include "legacy/toolkit/data/TextureHelper.h"

#include "engine/render/Texture.h"
#include "foundation/assets/TextureManager.h"
#include "foundation/CustomDebug.h"

namespace GameFlow {

TextureHelper::TexturePointer TextureHelper::LoadImageToTexture(const std::string& imagePath) {
    const engine::Pixels pixels = TextureManager::ReadImage(imagePath);
    if (pixels.data.empty()) {
        CustomDebug::LogError("Can't load image " + imagePath);
        return nullptr;
    }
    return std::make_shared<engine::Texture>(pixels.width, pixels.height, engine::Texture::Format::Color,
                                             pixels.data.data());
}

void TextureHelper::LoadImageToTextureAsync(const std::string& imagePath,
                                            const std::function<void(TexturePointer)>& callback) {
    callback(LoadImageToTexture(imagePath));
}

}
