/*
 * Turns picture files into clamped engine textures. The pixels come from the registered loader or,
 * without one, from Pixels::Load, and OrEmpty makes sure that even an empty result gives a
 * texture. The loader and its _initialized flag are static, so all callers share them.
 */
#include "foundation/assets/TextureManager.h"

#include "engine/core/Color.h"
#include "engine/render/Texture.h"

#include <utility>

namespace GameFlow {

namespace {

constexpr int EmptySize = 4;

engine::Pixels OrEmpty(engine::Pixels pixels) {
    // The substitute has 4 * 4 pixels of 4 zero bytes, 64 bytes in all, which is transparent
    // black.
    if (pixels.data.empty())
        pixels = {EmptySize, EmptySize, std::vector<std::uint8_t>(EmptySize * EmptySize * 4)};
    return pixels;
}

}

void TextureManager::RegisterLoader(std::shared_ptr<ITextureLoader> loader) {
    if (!loader)
        return;
    // Deinit goes only to a loader that has had its Init. Clearing the flag below lets GetLoader
    // initialize the new one.
    if (_externalLoader && _initialized)
        _externalLoader->Deinit();
    _externalLoader = std::move(loader);
    _initialized = false;
}

ITextureLoader* TextureManager::GetLoader() {
    // The exchange returns the old flag and sets it, so Init runs at the first use and not again
    // until another loader is registered.
    if (_externalLoader && !std::exchange(_initialized, true))
        _externalLoader->Init();
    return _externalLoader.get();
}

TextureManager::TexturePointer TextureManager::LoadTexture(const std::string& imagePath, bool mipMaps) {
    return MakeTexture(OrEmpty(ReadImage(imagePath)), mipMaps);
}

TextureManager::TexturePointer TextureManager::MakeTexture(const engine::Pixels& pixels, bool mipMaps) {
    auto texture = std::make_shared<engine::Texture>(pixels.width, pixels.height,
                                                     engine::Texture::Format::Color, pixels.data.data());
    if (mipMaps)
        texture->AddSmallerCopies(pixels);
    texture->Clamp();
    return texture;
}

TextureManager::TexturePointer TextureManager::LoadTextureAsync(const std::string& imagePath, bool mipMaps,
                                                                int preloadWidth, int preloadHeight) {
    // The path is captured by copy, because the lambda may run long after the caller's string is
    // gone.
    const auto read = [imagePath] { return OrEmpty(ReadImage(imagePath)); };
    auto texture = std::make_shared<engine::Texture>(read, mipMaps, preloadWidth, preloadHeight);
    texture->Clamp();
    return texture;
}

void TextureManager::UnloadTexture(TexturePointer& texture) {
    ITextureLoader* loader = GetLoader();
    // This resets only the caller's pointer: other holders of the shared pointer keep the texture
    // object alive.
    if (texture && loader)
        loader->ReleaseTexture(*texture);
    texture = nullptr;
}

engine::Pixels TextureManager::ReadImage(const std::string& imagePath) {
    // Pixels from a loader are used as they come, so their colours must already be multiplied by
    // alpha.
    if (ITextureLoader* loader = GetLoader())
        return loader->GetInfo(imagePath).exist ? loader->LoadTexture(imagePath) : engine::Pixels();
    return Premultiply(engine::Pixels::Load(imagePath));
}

engine::Pixels TextureManager::Premultiply(engine::Pixels pixels) {
    // Needs 4 bytes per pixel, with alpha last. Red 200 with alpha 128 becomes about 100, and
    // alpha itself stays. A second pass would darken the picture again.
    for (std::size_t i = 0; i < pixels.data.size(); i += 4) {
        std::uint8_t* const pixel = &pixels.data[i];
        const engine::Color color = engine::Color{pixel[0], pixel[1], pixel[2], pixel[3]}.GetPremultiplied();
        pixel[0] = color.red;
        pixel[1] = color.green;
        pixel[2] = color.blue;
    }
    return pixels;
}

}
