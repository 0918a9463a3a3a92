/*
 * Turns picture files into textures: the file is checked and read, its pixels are adapted to the
 * wanted format, and TextureManager makes the texture. Textures that keep only the opacity are
 * built here instead. The asynchronous variant takes the same path before it returns, so its
 * callback has already run when the caller gets the load key.
 */
#include "legacy/toolkit/data/TextureHelper.h"

#include "engine/render/Texture.h"
#include "foundation/CustomDebug.h"
#include "foundation/JsonConvert.h"
#include "legacy/toolkit/data/TextureManager.h"
#include "legacy/toolkit/shapes/SpriteFromTexture.h"

#include <filesystem>

namespace GameFlow {

COMPONENT(TextureHelper)

namespace {

Pixels ReadPicture(const std::string& path) {
    std::error_code error;
    const std::uintmax_t size = std::filesystem::file_size(path, error);
    if (error)
        CustomDebug::LogError("File <" + path + "> does not exist");
    // After an error, file_size returns the largest possible number and not 0, so the error is
    // tested as well. A missing file logs both messages, an empty one only the second.
    if (error || size == 0) {
        CustomDebug::LogError("Image bytes is null");
        return {};
    }
    Pixels pixels = Pixels::Load(path);
    if (pixels.data.empty())
        CustomDebug::LogError("Can't load image");
    return pixels;
}

std::shared_ptr<Texture> MakeShapeTexture(const Pixels& pixels) {
    std::vector<std::uint8_t> coverage;
    // A pixel has four bytes with the alpha last, so this takes the bytes 3, 7, 11 and so on.
    for (std::size_t i = 3; i < pixels.data.size(); i += 4)
        coverage.push_back(pixels.data[i]);
    return std::make_shared<Texture>(pixels.width, pixels.height, Texture::Format::Coverage, coverage.data());
}

}

TextureHelper::Format TextureHelper::TextureFormatToInternal(TextureFormat format) {
    if (format == TextureFormat::Alpha8)
        return Format::Format_A8;
    return format == TextureFormat::RGB565 ? Format::Format_RGB16 : Format::Format_RGBA32;
}

TextureHelper::TexturePointer TextureHelper::LoadImageToTexture(const std::string& imagePath, bool doMipMaps,
                                                                TextureFormat format) {
    Pixels pixels = ReadPicture(imagePath);
    if (pixels.data.empty())
        return nullptr;
    if (format == TextureFormat::Alpha8)
        return MakeShapeTexture(pixels);
    // Must happen before the colours are multiplied by their alpha: with 255, they keep their full
    // strength.
    if (format == TextureFormat::RGB565)
        for (std::size_t i = 3; i < pixels.data.size(); i += 4)
            pixels.data[i] = 255;
    return TextureManager::MakeTexture(TextureManager::Premultiply(std::move(pixels)), doMipMaps);
}

std::string TextureHelper::LoadImageToTextureAsync(const std::string& imagePath, const Callback& callback,
                                                   bool doMipMaps, TextureFormat format) {
    callback(LoadImageToTexture(imagePath, doMipMaps, format));
    return {};
}

void TextureHelper::Native_AsyncLoadCallback(const std::string& json) {
    const auto result = JsonConvert::DeserializeObject<AsyncResult>(json);
    const auto request = requests.find(result.loadKey);
    if (result.texturePtr != 0 && request != requests.end())
        // The callback is copied, because it may cancel its own request.
        Callback(request->second.callback)(nullptr);
}

void TextureHelper::UnloadTexture(SpriteFromTexture* spriteFromTexture) {
    // The pointer is passed by reference, so the sprite's own one becomes null.
    if (spriteFromTexture)
        TextureManager::UnloadTexture(spriteFromTexture->texture);
}

}
