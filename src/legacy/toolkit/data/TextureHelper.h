#pragma once

#include "foundation/SingletonComponent.h"

namespace engine {
class Texture;
}

namespace GameFlow {

class SpriteFromTexture;

/// What a texture keeps of a picture: only its opacity, only its colours, or both.
enum class TextureFormat { Alpha8, RGB565, RGBA32, ARGB32 };

/// Creates textures from picture files that don't belong to the game, like the portrait of a friend. The
/// device's own image loader isn't used, because the game can't draw its textures: `requests` stays empty.
class TextureHelper : public SingletonComponent<TextureHelper> {
    FIELDS(TextureHelper, SingletonComponent<TextureHelper>)

public:
    using TexturePointer = std::shared_ptr<Texture>;
    using Callback = std::function<void(TexturePointer)>;

    /// Formats of textures, as the image loader numbers them.
    enum class Format { Format_RGBA32 = 0, Format_RGB16 = 8, Format_A8 = 16 };

    struct AsyncRequest {
        Callback callback;
        bool doMipMaps = false;
        TextureFormat textureFormat = TextureFormat::RGBA32;
        std::string path;
    };

    /// What the image loader reports after loading a picture.
    struct AsyncResult {
        FIELDS(AsyncResult, void, texturePtr, width, height, loadKey)

        long long texturePtr = 0;  ///< Address of the texture, or 0 if loading has failed.
        int width = 0;
        int height = 0;
        std::string loadKey;
    };

    std::map<std::string, AsyncRequest> requests;  ///< By load key.

    static Format TextureFormatToInternal(TextureFormat format);

    /// Returns null and logs an error if there is no such picture. Mipmaps keep small drawings steady.
    static TexturePointer LoadImageToTexture(const std::string& imagePath, bool doMipMaps,
                                             TextureFormat format);

    /// Loads a picture at once and calls back. There is nothing to cancel, so the returned load key is empty.
    static std::string LoadImageToTextureAsync(const std::string& imagePath, const Callback& callback,
                                               bool doMipMaps, TextureFormat format);
    void CancelLoadAsync(const std::string& loadKey) { requests.erase(loadKey); }

    /// Called by the image loader with an AsyncResult as JSON. Calls back with null, because the game can't
    /// draw the texture. After a failure, doesn't call back.
    void Native_AsyncLoadCallback(const std::string& json);

    /// Releases the texture of a sprite. Any other texture is freed when its last owner releases it.
    static void UnloadTexture(SpriteFromTexture* spriteFromTexture);
};

}
