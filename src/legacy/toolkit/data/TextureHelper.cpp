#include "legacy/toolkit/data/TextureHelper.h"

#include "engine/core/Color.h"
#include "engine/render/Texture.h"
#include "foundation/CustomDebug.h"

namespace GameFlow {

TextureHelper::TexturePointer TextureHelper::LoadImageToTexture(const std::string& imagePath) {
    engine::Pixels pixels = engine::Pixels::Load(imagePath);
    if (pixels.data.empty()) {
        CustomDebug::LogError("Can't load image " + imagePath);
        return nullptr;
    }
    for (std::size_t i = 0; i < pixels.data.size(); i += 4) {
        std::uint8_t* const pixel = &pixels.data[i];
        const engine::Color color = engine::Color{pixel[0], pixel[1], pixel[2], pixel[3]}.GetPremultiplied();
        pixel[0] = color.red;
        pixel[1] = color.green;
        pixel[2] = color.blue;
    }
    return std::make_shared<engine::Texture>(pixels.width, pixels.height, engine::Texture::Format::Color,
                                             pixels.data.data());
}

void TextureHelper::LoadImageToTextureAsync(const std::string& imagePath,
                                            const std::function<void(TexturePointer)>& callback) {
    callback(LoadImageToTexture(imagePath));
}

}
