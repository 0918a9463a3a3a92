/*
 * Resolves a link to a path, loads what the path names, and hands it out at once or in a callback.
 * The folder in the path decides the kind: a template goes into _loadedAsset, the text of a plain
 * file into _loadedWWW. Path and content are mutable caches, so const getters can fill them. The
 * asynchronous getters go through WhenLoaded, which loads immediately and delays just the
 * callback.
 */
#include "foundation/assets/AssetLink.h"

#include "engine/device/Files.h"
#include "foundation/assets/GUIDMapper.h"
#include "foundation/assets/PathUtils.h"
#include "foundation/assets/Resources.h"
#include "foundation/CustomDebug.h"

namespace Modules::General::HelperClasses {

using engine::SceneObject;

namespace {

/// Returns the part of the path after this folder, or an empty text if the path doesn't contain it.
std::string GetPathBelow(std::string_view folder, const std::string& path) {
    const std::size_t found = path.find(folder);
    return found == std::string::npos ? "" : path.substr(found + folder.size());
}

engine::Task<> CallInNextFrame(std::function<void()> action) {
    co_await engine::NextFrame();
    action();
}

}

const std::string& AssetLink::GetFullPath() const {
    // An empty result is cached too, so an unknown GUID is looked up once per link. Changing
    // assetGUID afterwards has no effect on the path.
    if (!_fullPath)
        _fullPath = assetGUID.empty() ? "" : GUIDMapper::GUIDToAssetPath(assetGUID);
    return *_fullPath;
}

std::string AssetLink::GetName() const {
    const std::string path = PathUtils::RemovePathExtension(GetFullPath());
    // Without a slash, rfind gives npos, and npos + 1 is 0, so the whole text is the name.
    return path.substr(path.rfind('/') + 1);
}

std::string AssetLink::GetResourcePath() const {
    return PathUtils::RemovePathExtension(GetPathBelow(RESOURCE_FOLDER, GetFullPath()));
}

std::string AssetLink::GetStreamingAssetPath() const {
    const std::string file = GetPathBelow(STREAMING_ASSETS_FOLDER, GetFullPath());
    return file.empty() ? "" : PathUtils::GetStreamingAssetsFile(file);
}

std::string AssetLink::GetCachedWWWStreamingAssetPath() const {
    const std::string path = GetStreamingAssetPath();
    return path.empty() ? "" : PathUtils::AppendWwwJarPrefix(PathUtils::AppendWwwFilePrefix(path));
}

void AssetLink::Load() const {
    if (IsLoaded())
        return;
    if (IsResource()) {
        _loadedAsset = GameFlow::Resources::Load(GetResourcePath());
    } else if (IsStreamingAsset()) {
        // The data root is the folder StreamingAssets itself, so just the part below it is passed.
        _loadedWWW = engine::Files(PathUtils::GetDataRoot())
                         .Read(GetPathBelow(STREAMING_ASSETS_FOLDER, GetFullPath()));
        if (!_loadedWWW)
            GameFlow::CustomDebug::LogError("AssetLink Error WWW :: there is no file " +
                                            GetStreamingAssetPath());
    }
}

void AssetLink::LoadAsync(std::function<void()> onLoaded) const {
    if (IsLoaded() || (!IsResource() && !IsStreamingAsset()))
        return;
    Load();
    CallInNextFrame(std::move(onLoaded));
}

bool AssetLink::Unload() {
    // Must be read before the reset below, which empties _loadedWWW.
    const bool isFile = _loadedWWW.has_value();
    _loadedAsset = {};
    _loadedWWW = {};
    return isFile;
}

const SceneObject* AssetLink::GetAsset() const {
    Load();
    return _loadedAsset.Get();
}

SceneObject* AssetLink::GetInstance(SceneObject& parent) const {
    const SceneObject* asset = GetAsset();
    return asset ? &engine::Instantiate(*asset, parent) : nullptr;
}

const std::string* AssetLink::GetWWW() const {
    Load();
    return _loadedWWW ? &*_loadedWWW : nullptr;
}

void AssetLink::GetAssetAsync(const std::function<void(const SceneObject*)>& callback) const {
    WhenLoaded([callback](const AssetLink& link) { callback(link.GetAsset()); });
}

void AssetLink::GetInstanceAsync(SceneObject& parent,
                                 const std::function<void(SceneObject*)>& callback) const {
    // The parent may be destroyed before the next frame; the Ref is then null, and the callback
    // gets null.
    WhenLoaded([parent = engine::Ref(parent), callback](const AssetLink& link) {
        callback(parent ? link.GetInstance(*parent) : nullptr);
    });
}

void AssetLink::GetWWWAsync(const std::function<void(const std::string*)>& callback) const {
    WhenLoaded([callback](const AssetLink& link) { callback(link.GetWWW()); });
}

void AssetLink::WhenLoaded(const std::function<void(const AssetLink&)>& action) const {
    if (IsLoaded())
        return action(*this);
    Load();
    // The callback works on a copy, since the link itself may be gone by the next frame. Copied
    // after Load, it carries the loaded content; the text that GetWWWAsync passes on then lives
    // only as long as this copy.
    CallInNextFrame([action, link = *this] { action(link); });
}

}

namespace engine {

using GameFlow::AssetLink;

Yaml JSONCustomConverter<AssetLink>::Serialize(const AssetLink& value) {
    return Yaml::FromText(value.assetGUID);
}

std::optional<AssetLink> JSONCustomConverter<AssetLink>::Deserialize(const Data& data) {
    AssetLink link;
    // Data that isn't accepted as a template leaves the link empty, and GetFullPath then returns
    // an empty text.
    if (data.AsTemplate(FullNameOf<SceneObject>()))
        link.assetGUID = data.GetTemplateName();
    return link;
}

}
