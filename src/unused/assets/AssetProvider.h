#pragma once

#include "foundation/assets/AssetLink.h"

#include <vector>

namespace GameFlow {

/// Loads templates without holding up the game, and releases them together. If a template isn't loaded yet,
/// the result comes in the next frame.
class AssetProvider {
public:
    // Null if there is no such template.
    Task<const SceneObject*> LoadAsset(std::string address);
    Task<const SceneObject*> LoadAsset(AssetLink reference);

    // The templates of the functions below aren't released by Clear.

    /// Loads several templates, one in each frame. Calls the callback, if there is one, with each template.
    static Task<std::vector<const SceneObject*>> LoadAll(std::vector<AssetLink> references,
                                                         std::function<void(const SceneObject&)> callback);

    /// Loads all templates of one file, by the name of the file, such as "TankDust".
    static Task<std::vector<const SceneObject*>> LoadAll(const std::string& fileName,
                                                         std::function<void(const SceneObject&)> callback);

    /// The caller has to unload the template.
    static Task<AssetLink> LoadAssetHandle(AssetLink reference);

    /// Waits until several templates are loaded, even if some of them fail.
    static Task<> LoadAllHandles(std::vector<Task<AssetLink>> handles);

    /// Null if there is no such template, or if the parent was destroyed meanwhile.
    static Task<SceneObject*> InstantiateAsync(AssetLink reference, Ref<SceneObject> parent);

    void Clear();

private:
    std::vector<AssetLink> _handles;
};

}
