#pragma once

#include "engine/render/Pixels.h"

#include <memory>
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
    virtual ~ITextureLoader() = default;

    // Before it is used first, and when another one takes its place.
    virtual void Init() {}
    virtual void Deinit() {}

    virtual TextureInfo GetInfo(const std::string& imagePath) = 0;

    /// Its colours are multiplied by their alpha.
    virtual engine::Pixels LoadTexture(const std::string& imagePath) = 0;

    /// A texture of such a picture is not needed any more.
    virtual void ReleaseTexture(const engine::Texture&) {}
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

    /// Empty if there is no such picture.
    static engine::Pixels ReadImage(const std::string& imagePath);

    /// Multiplies the colours of a picture by their alpha, as a texture needs them.
    static engine::Pixels Premultiply(engine::Pixels pixels);
    static TexturePointer MakeTexture(const engine::Pixels& pixels, bool mipMaps);

private:
    static ITextureLoader* GetLoader();

    inline static std::shared_ptr<ITextureLoader> _externalLoader;
    inline static bool _initialized = false;
};

}
