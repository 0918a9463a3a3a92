#pragma once

#include "foundation/assets/Asset.h"
#include "foundation/GameFlow.h"

#include <string>

namespace Modules::General::HelperClasses {

/// A reference to an asset that is loaded only when it is needed: a template, or a plain file in the folder
/// StreamingAssets. In templates and settings, a link is written as the name of a template. GetAsset loads
/// that template:
///
///     if (const SceneObject* smoke = smokeTemplateLink.GetAsset())
class AssetLink : public Asset {
public:
    static constexpr std::string_view RESOURCE_FOLDER = "Resources/";
    static constexpr std::string_view STREAMING_ASSETS_FOLDER = "StreamingAssets/";

    std::string assetGUID;

    AssetLink() = default;

    /// The path contains Resources/ for a template, and StreamingAssets/ for any other file.
    explicit AssetLink(std::string fullPath) : _fullPath(std::move(fullPath)) {}

    /// Empty if there is no such asset. The path is looked up only once.
    const std::string& GetFullPath() const;
    bool IsAssetExists() const { return !GetFullPath().empty(); }
    std::string GetName() const;  ///< The name of the asset, without folder and extension.

    // The path of a template, and that of a file in StreamingAssets. At least one of the two is empty.
    std::string GetResourcePath() const;
    std::string GetStreamingAssetPath() const;
    bool IsResource() const { return !GetResourcePath().empty(); }
    bool IsStreamingAsset() const { return !IsResource() && !GetStreamingAssetPath().empty(); }

    /// Returns the URL of a file in StreamingAssets, for code that only accepts URLs.
    std::string GetCachedWWWStreamingAssetPath() const;

    bool IsLoaded() const override { return _loadedAsset || _loadedWWW; }
    void Load() const override;
    void LoadAsync(std::function<void()> onLoaded) const override;
    bool Unload() override;  ///< Drops a loaded file. Returns false for a template, which stays in memory.

    // Load the asset if necessary. Null if that fails, or if the asset is of the other kind.
    const engine::SceneObject* GetAsset() const;
    engine::SceneObject* GetInstance(engine::SceneObject& parent) const;
    const std::string* GetWWW() const;  ///< Returns the content of a file in StreamingAssets.

    // Pass the asset to a callback: in the next frame, or at once if it is loaded already.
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

/// A link to a template by its path: "templates/battle/TankDust.Driving".
class AssetResource : public AssetLink {
public:
    explicit AssetResource(const std::string& path)
        : AssetLink(std::string(RESOURCE_FOLDER) + path + ".yaml") {}
};

/// A link to a file in the folder StreamingAssets, by its name.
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

/// Reads and writes an AssetLink as the name of a template.
template<>
struct engine::JSONCustomConverter<GameFlow::AssetLink> {
    static Yaml Serialize(const GameFlow::AssetLink& value);
    static std::optional<GameFlow::AssetLink> Deserialize(const Data& data);
};
