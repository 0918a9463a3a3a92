#pragma once

#include "foundation/SingletonComponent.h"

namespace engine {
class Texture;
}

namespace GameFlow {

class SpriteFromTexture;

/// What a texture keeps of a picture: only its shape, only its colours, or both.
enum class TextureFormat { Alpha8, RGB565, RGBA32, ARGB32 };

/// Makes textures of picture files that are no part of the game, like the portrait of a friend.
class TextureHelper : public SingletonComponent<TextureHelper> {
    FIELDS(TextureHelper, SingletonComponent<TextureHelper>)

public:
    using TexturePointer = std::shared_ptr<Texture>;
    using Callback = std::function<void(TexturePointer)>;

    /// Formats as a phone's own loader numbers them.
    enum class Format { Format_RGBA32 = 0, Format_RGB16 = 8, Format_A8 = 16 };

    /// A picture that such a loader is working on,
    struct AsyncRequest {
        Callback callback;
        bool doMipMaps = false;
        TextureFormat textureFormat = TextureFormat::RGBA32;
        std::string path;
    };

    /// and its answer.
    struct AsyncResult {
        FIELDS(AsyncResult, void, texturePtr, width, height, loadKey)

        long long texturePtr = 0;  ///< 0 if it has failed.
        int width = 0;
        int height = 0;
        std::string loadKey;
    };

    std::map<std::string, AsyncRequest> requests;  ///< By load key.

    static Format TextureFormatToInternal(TextureFormat format);

    /// Null, and a report, if there is no such picture. With mip maps colours stay calm when it is drawn
    /// small.
    static TexturePointer LoadImageToTexture(const std::string& imagePath, bool doMipMaps,
                                             TextureFormat format);

    /// Loads it at once, too. So there is nothing to cancel, and the load key is empty.
    static std::string LoadImageToTextureAsync(const std::string& imagePath, const Callback& callback,
                                               bool doMipMaps, TextureFormat format);
    void CancelLoadAsync(const std::string& loadKey) { requests.erase(loadKey); }

    /// Hears an AsyncResult. The game cannot draw the phone's own textures: who has asked gets none.
    void Native_AsyncLoadCallback(const std::string& json);

    /// Takes the picture from a sprite. Any other texture goes with the last one who holds it.
    static void UnloadTexture(SpriteFromTexture* spriteFromTexture);
};

}
