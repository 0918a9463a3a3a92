#pragma once

#include "engine/render/Pixels.h"

#include <cstdint>
#include <functional>
#include <map>
#include <memory>
#include <mutex>
#include <string>

namespace engine {
class Texture;
}

namespace GameFlow {

struct TextureInfo {
    bool exist = false;
    int width = 0;
    int height = 0;
};

/// Base of a loader that replaces the game's own one, to load pictures faster or in other formats.
class ITextureLoader {
public:
    /// The OpenGL name of a texture, or 0 for none. The colours of the texture are multiplied by their alpha.
    using NativeTexture = std::uint32_t;

    /// A function to call from any thread when LoadTextureAsync has loaded a picture: textureId is the
    /// texture that LoadTextureAsync returned, newTexture the one to show instead.
    using Callback = std::function<void(NativeTexture textureId, NativeTexture newTexture)>;

    virtual ~ITextureLoader() = default;

    // Init is called before the first use of the loader, and Deinit when another loader replaces it.
    virtual void Init(Callback onLoaded, Callback onFailed) = 0;
    virtual void Deinit() = 0;

    virtual TextureInfo GetInfo(const std::string& imagePath) = 0;
    virtual NativeTexture LoadTexture(const std::string& imagePath, bool mipMaps) = 0;
    virtual NativeTexture LoadTextureAsync(const std::string& imagePath, bool mipMaps) = 0;
    virtual void ReleaseTexture(NativeTexture texture) = 0;
};

/// Loads textures from picture files that aren't part of the game, like the portrait of a friend. Reads PNG
/// files, unless a loader was registered.
class TextureManager {
public:
    using TexturePointer = std::shared_ptr<engine::Texture>;

    static void RegisterLoader(std::shared_ptr<ITextureLoader> loader);

    /// Returns the texture of a picture file, or a small transparent texture if there is no such file.
    static TexturePointer LoadTexture(const std::string& imagePath, bool mipMaps = false);

    /// Without a registered loader, reads the file when the texture is first drawn. Until then, the texture
    /// has the preload size.
    static TexturePointer LoadTextureAsync(const std::string& imagePath, bool mipMaps = false,
                                           int preloadWidth = 0, int preloadHeight = 0);

    static void UnloadTexture(TexturePointer& texture);

    /// Returns the picture with its colours multiplied by their alpha, as textures need them.
    static engine::Pixels Premultiply(engine::Pixels pixels);
    static TexturePointer MakeTexture(const engine::Pixels& pixels, bool mipMaps);

private:
    static ITextureLoader* GetLoader();
    static TexturePointer ShowNative(const TextureInfo& info, ITextureLoader::NativeTexture texture);
    static void ReplaceTexture(ITextureLoader::NativeTexture textureId,
                               ITextureLoader::NativeTexture newTexture);

    inline static std::shared_ptr<ITextureLoader> _externalLoader;
    inline static bool _initialized = false;
    inline static std::map<ITextureLoader::NativeTexture, std::weak_ptr<engine::Texture>> _loadingTextures;
    inline static std::recursive_mutex _mutex;  // Guards _loadingTextures.
};

}
