#pragma once

#include "foundation/assets/AssetLink.h"

#include <vector>

namespace GameFlow {

/// Loads templates for somebody who wants to let go of all of them together. Nothing holds up the game: a
/// template that has to be read first comes with the next frame.
class AssetProvider {
public:
    // Null if there is no such template.
    Task<const SceneObject*> LoadAsset(std::string address);  ///< By its name.
    Task<const SceneObject*> LoadAsset(AssetLink reference);

    // These are not noted: Clear doesn't know of them.

    /// One in each frame. The callback hears of each of them, and may be empty.
    static Task<std::vector<const SceneObject*>> LoadAll(std::vector<AssetLink> references,
                                                         std::function<void(const SceneObject&)> callback);

    /// The same for all templates of one file, by its name: "TankDust".
    static Task<std::vector<const SceneObject*>> LoadAll(const std::string& fileName,
                                                         std::function<void(const SceneObject&)> callback);

    /// For who unloads it himself.
    static Task<AssetLink> LoadAssetHandle(AssetLink reference);

    /// Waits for all of them, also if some cannot be loaded.
    static Task<> LoadAllHandles(std::vector<Task<AssetLink>> handles);

    /// Null if there is no such template, or no parent any more.
    static Task<SceneObject*> InstantiateAsync(AssetLink reference, Ref<SceneObject> parent);

    void Clear();

private:
    std::vector<AssetLink> _handles;
};

}
