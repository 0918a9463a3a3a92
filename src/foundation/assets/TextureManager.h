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

/// Reads picture files where a phone has a better way than ours, or other formats.
class ITextureLoader {
public:
    /// The number by which the graphics chip knows a texture; 0 is none. Its colours are multiplied by their
    /// alpha.
    using NativeTexture = std::uint32_t;

    /// Any thread may tell what has become of the texture that LoadTextureAsync has returned: which one takes
    /// its place, or that nothing comes any more.
    using Callback = std::function<void(NativeTexture textureId, NativeTexture newTexture)>;

    virtual ~ITextureLoader() = default;

    // Before it is used first, and when another one takes its place.
    virtual void Init(Callback onLoaded, Callback onFailed) = 0;
    virtual void Deinit() = 0;

    virtual TextureInfo GetInfo(const std::string& imagePath) = 0;
    virtual NativeTexture LoadTexture(const std::string& imagePath, bool mipMaps) = 0;
    virtual NativeTexture LoadTextureAsync(const std::string& imagePath, bool mipMaps) = 0;
    virtual void ReleaseTexture(NativeTexture texture) = 0;
};

/// Makes textures of picture files that are no part of the game, like the portrait of a friend. Without a
/// loader it reads PNG files.
class TextureManager {
public:
    using TexturePointer = std::shared_ptr<engine::Texture>;

    static void RegisterLoader(std::shared_ptr<ITextureLoader> loader);

    /// A small empty texture if there is no such picture.
    static TexturePointer LoadTexture(const std::string& imagePath, bool mipMaps = false);

    /// Reads the file when the texture is drawn first. Until then it has the preload size.
    static TexturePointer LoadTextureAsync(const std::string& imagePath, bool mipMaps = false,
                                           int preloadWidth = 0, int preloadHeight = 0);

    static void UnloadTexture(TexturePointer& texture);

    /// Multiplies the colours of a picture by their alpha, as a texture needs them.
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
    inline static std::recursive_mutex _mutex;  // Guards the textures that are being loaded.
};

}
