/*
 * Makes textures from picture files, either through a registered loader, which hands over OpenGL
 * textures, or by reading and premultiplying the pixels itself. The loading methods get the loader
 * from GetLoader, which initialises it on first use. In an asynchronous load, the texture starts
 * with the loader's first handle and is noted in _loadingTextures, until ReplaceTexture gives it
 * the final one. That map holds weak pointers, so a pending load doesn't keep a texture alive that
 * nobody uses.
 */
#include "legacy/toolkit/data/TextureManager.h"

#include "engine/core/Color.h"
#include "engine/render/Texture.h"

#include <utility>

namespace GameFlow {

namespace {

constexpr int EmptySize = 4;

// A picture without pixels becomes one of 4 by 4 transparent pixels, which are 64 zero bytes.
engine::Pixels OrEmpty(engine::Pixels pixels) {
    if (pixels.data.empty())
        pixels = {EmptySize, EmptySize, std::vector<std::uint8_t>(EmptySize * EmptySize * 4)};
    return pixels;
}

}

void TextureManager::RegisterLoader(std::shared_ptr<ITextureLoader> loader) {
    if (!loader)
        return;
    // Only a loader that has had its Init gets a Deinit. One that is replaced before its first use
    // gets neither.
    if (_externalLoader && _initialized)
        _externalLoader->Deinit();
    _externalLoader = std::move(loader);
    _initialized = false;
}

ITextureLoader* TextureManager::GetLoader() {
    // The exchange sets the flag and returns its old value, so Init runs once for each
    // registration. The second callback passes on 0, whatever new texture the loader reports with
    // a failure.
    if (_externalLoader && !std::exchange(_initialized, true))
        _externalLoader->Init(&ReplaceTexture, [](auto textureId, auto) { ReplaceTexture(textureId, 0); });
    return _externalLoader.get();
}

// Called when the loader is done with a picture. If that has failed, newTexture is 0 and nothing changes.
void TextureManager::ReplaceTexture(ITextureLoader::NativeTexture textureId,
                                    ITextureLoader::NativeTexture newTexture) {
    const std::lock_guard lock(_mutex);
    // Takes the entry out after a failure too, since the load is over either way. An unknown id
    // gives an empty entry, and a texture that was freed meanwhile gives null.
    const auto entry = _loadingTextures.extract(textureId);
    if (const TexturePointer texture = entry ? entry.mapped().lock() : nullptr; texture && newTexture != 0)
        texture->SetHandle(newTexture);
}

TextureManager::TexturePointer TextureManager::ShowNative(const TextureInfo& info,
                                                          ITextureLoader::NativeTexture texture) {
    return texture == 0 ? MakeTexture(OrEmpty({}), false)
                        : std::make_shared<engine::Texture>(info.width, info.height, texture);
}

TextureManager::TexturePointer TextureManager::LoadTexture(const std::string& imagePath, bool mipMaps) {
    ITextureLoader* const loader = GetLoader();
    if (!loader)
        return MakeTexture(OrEmpty(Premultiply(engine::Pixels::Load(imagePath))), mipMaps);
    const TextureInfo info = loader->GetInfo(imagePath);
    return ShowNative(info, info.exist ? loader->LoadTexture(imagePath, mipMaps) : 0);
}

TextureManager::TexturePointer TextureManager::MakeTexture(const engine::Pixels& pixels, bool mipMaps) {
    auto texture = std::make_shared<engine::Texture>(pixels, mipMaps);
    texture->Clamp();
    return texture;
}

TextureManager::TexturePointer TextureManager::LoadTextureAsync(const std::string& imagePath, bool mipMaps,
                                                                int preloadWidth, int preloadHeight) {
    if (ITextureLoader* const loader = GetLoader()) {
        // Locked before the load starts. Otherwise a callback from another thread could arrive
        // before the texture is in the map, and would find nothing to replace.
        const std::lock_guard lock(_mutex);
        const TextureInfo info = loader->GetInfo(imagePath);
        const auto native = info.exist ? loader->LoadTextureAsync(imagePath, mipMaps) : 0;
        const TexturePointer texture = ShowNative(info, native);
        if (native != 0)
            _loadingTextures[native] = texture;
        return texture;
    }
    const auto read = [imagePath] { return OrEmpty(Premultiply(engine::Pixels::Load(imagePath))); };
    auto texture = std::make_shared<engine::Texture>(read, mipMaps, preloadWidth, preloadHeight);
    texture->Clamp();
    return texture;
}

void TextureManager::UnloadTexture(TexturePointer& texture) {
    ITextureLoader* const loader = GetLoader();
    // The handle has to be read before the pointer is cleared. Without a loader it stays 0, and
    // giving up the pointer is all that happens.
    const ITextureLoader::NativeTexture native = texture && loader ? texture->GetHandle() : 0;
    texture = nullptr;
    if (native == 0)
        return;
    const std::lock_guard lock(_mutex);
    _loadingTextures.erase(native);
    loader->ReleaseTexture(native);
}

engine::Pixels TextureManager::Premultiply(engine::Pixels pixels) {
    // The alpha itself stays as it is. A picture without pixels passes through unchanged, so
    // OrEmpty can still recognise it afterwards.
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
