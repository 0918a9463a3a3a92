/*
 * Wraps links in tasks that load an asset and return it a frame later, or without that wait if the
 * link is already loaded. The tasks take links by value, so these stay valid while a task is
 * suspended.
 */
#include "foundation/assets/AssetProvider.h"

namespace GameFlow {

namespace {

Task<> Load(const AssetLink& reference) {
    if (reference.IsLoaded())
        co_return;
    reference.Load();
    co_await NextFrame();
}

}

Task<const SceneObject*> AssetProvider::LoadAsset(std::string address) {
    AssetLink reference;
    reference.assetGUID = std::move(address);
    return LoadAsset(std::move(reference));
}

Task<const SceneObject*> AssetProvider::LoadAsset(AssetLink reference) {
    _handles.push_back(reference);
    co_await Load(reference);
    co_return reference.GetAsset();
}

Task<std::vector<const SceneObject*>> AssetProvider::LoadAll(
    std::vector<AssetLink> references, std::function<void(const SceneObject&)> callback) {
    std::vector<const SceneObject*> assets;
    // One after another: three links not yet loaded take three frames. Missing assets are skipped,
    // so positions in the result can differ from those in references.
    for (const AssetLink& reference : references) {
        co_await Load(reference);
        const SceneObject* asset = reference.GetAsset();
        if (!asset)
            continue;
        assets.push_back(asset);
        if (callback)
            callback(*asset);
    }
    co_return assets;
}

Task<SceneObject*> AssetProvider::InstantiateAsync(AssetLink reference, Ref<SceneObject> parent) {
    co_await Load(reference);
    // Checked after the wait, during which the parent may be destroyed.
    co_return parent ? reference.GetInstance(*parent) : nullptr;
}

void AssetProvider::Clear() {
    for (AssetLink& handle : _handles)
        handle.Unload();
    _handles.clear();
}

}
