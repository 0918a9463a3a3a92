#pragma once

#include "foundation/assets/Asset.h"
#include "foundation/GameFlow.h"

#include <string>

namespace Modules::General::HelperClasses {

/// Names an asset that is only loaded when somebody wants it: a template, or a file that comes with the game
/// just as it is. Designers write the name of a template, as for any other reference:
///
///     if (const SceneObject* smoke = smokeTemplateLink.GetAsset())
class AssetLink : public Asset {
public:
    static constexpr std::string_view RESOURCE_FOLDER = "Resources/";
    static constexpr std::string_view STREAMING_ASSETS_FOLDER = "StreamingAssets/";

    std::string assetGUID;

    AssetLink() = default;

    /// For an asset whose path is known. That of a file begins with StreamingAssets/.
    explicit AssetLink(std::string fullPath) : _fullPath(std::move(fullPath)) {}

    /// The path below the project; empty if there is no such asset. It is looked up once.
    const std::string& GetFullPath() const;
    bool IsAssetExists() const { return !GetFullPath().empty(); }
    std::string GetName() const;  ///< Without folder and ending.

    // Where it is loaded from. Only one of these is not empty, or none.
    std::string GetResourcePath() const;
    std::string GetStreamingAssetPath() const;
    bool IsResource() const { return !GetResourcePath().empty(); }
    bool IsStreamingAsset() const { return !IsResource() && !GetStreamingAssetPath().empty(); }

    /// The address of a file, for who only takes those.
    std::string GetCachedWWWStreamingAssetPath() const;

    bool IsLoaded() const override { return _loadedAsset || _loadedWWW; }
    void Load() const override;
    void LoadAsync(std::function<void()> onLoaded) const override;
    bool Unload() override;  ///< False for a template: it stays in memory.

    // Loads it if that was not done yet. Null if it is something else, or cannot be loaded.
    const engine::SceneObject* GetAsset() const;
    engine::SceneObject* GetInstance(engine::SceneObject& parent) const;
    const std::string* GetWWW() const;  ///< The content of a file.

    /// The same in the next frame, or at once if it is loaded already.
    void GetAssetAsync(const std::function<void(const engine::SceneObject*)>& callback) const;
    void GetInstanceAsync(engine::SceneObject& parent,
                          const std::function<void(engine::SceneObject*)>& callback) const;
    void GetWWWAsync(const std::function<void(const std::string*)>& callback) const;

private:
    void WhenLoaded(const std::function<void(const AssetLink&)>& action) const;

    mutable std::optional<std::string> _fullPath;
    mutable engine::Ref<const engine::SceneObject> _loadedAsset;
    mutable std::optional<std::string> _loadedWWW;
};

/// A template by its path: "templates/battle/TankDust.Driving".
class AssetResource : public AssetLink {
public:
    explicit AssetResource(const std::string& path)
        : AssetLink(std::string(RESOURCE_FOLDER) + path + ".yaml") {}
};

/// A file that comes with the game just as it is, by its name.
class AssetStreaming : public AssetLink {
public:
    explicit AssetStreaming(const std::string& fileName)
        : AssetLink(std::string(STREAMING_ASSETS_FOLDER) + fileName) {}
};

}

namespace GameFlow {
using Modules::General::HelperClasses::AssetLink;
using Modules::General::HelperClasses::AssetResource;
using Modules::General::HelperClasses::AssetStreaming;
}

/// In files it is the name of a template.
template<>
struct engine::JSONCustomConverter<GameFlow::AssetLink> {
    static Yaml Serialize(const GameFlow::AssetLink& value);
    static std::optional<GameFlow::AssetLink> Deserialize(const Data& data);
};
