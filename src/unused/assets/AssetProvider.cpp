/*
 * Loads templates in coroutines that wait one frame after they start a load, and go on at once if
 * the template is loaded already. Only the LoadAsset overloads record their link in _handles, and
 * Clear unloads those links together.
 */
#include "unused/assets/AssetProvider.h"

#include "engine/Game.h"

#include <algorithm>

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
    // Recorded before the wait, so that a Clear in the meantime reaches this link too.
    _handles.push_back(reference);
    co_await Load(reference);
    co_return reference.GetAsset();
}

Task<std::vector<const SceneObject*>> AssetProvider::LoadAll(
    std::vector<AssetLink> references, std::function<void(const SceneObject&)> callback) {
    std::vector<const SceneObject*> assets;
    // Missing templates are skipped, so the result can be shorter than the list of references. The
    // callback runs right after each load, before the next one starts.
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

// Not a coroutine itself: fileName is read in full before the task is returned, so the caller's
// string doesn't have to outlive the call.
Task<std::vector<const SceneObject*>> AssetProvider::LoadAll(
    const std::string& fileName, std::function<void(const SceneObject&)> callback) {
    std::vector<AssetLink> references;
    for (std::string& name : Game::Get().templates.GetFiles().GetNames())
        if (engine::FileNameOf(name) == fileName)
            references.emplace_back().assetGUID = std::move(name);
    return LoadAll(std::move(references), std::move(callback));
}

Task<AssetLink> AssetProvider::LoadAssetHandle(AssetLink reference) {
    co_await Load(reference);
    co_return reference;
}

Task<> AssetProvider::LoadAllHandles(std::vector<Task<AssetLink>> handles) {
    // The tasks belong to this coroutine, so the captured reference stays valid during the wait.
    // An empty list counts as finished.
    const std::function<bool()> areLoaded = [&] {
        return std::ranges::all_of(handles, &Task<AssetLink>::IsFinished);
    };
    co_await Until(areLoaded);
}

Task<SceneObject*> AssetProvider::InstantiateAsync(AssetLink reference, Ref<SceneObject> parent) {
    co_await Load(reference);
    co_return parent ? reference.GetInstance(*parent) : nullptr;
}

void AssetProvider::Clear() {
    for (AssetLink& handle : _handles)
        handle.Unload();
    _handles.clear();
}

}
