#pragma once

#include "foundation/assets/AssetLink.h"

#include <vector>

namespace Modules::General::HelperClasses {

/// Loads several assets, one in each frame, so that none of them is felt.
class AssetQueue {
public:
    void Add(const AssetLink& asset) { _assets.push_back(asset); }

    /// The task ends when all that were added so far are loaded.
    engine::Task<> LoadAsync() const;
    void Unload();

    const std::vector<AssetLink>& GetAssets() const { return _assets; }

private:
    std::vector<AssetLink> _assets;
};

}

namespace GameFlow {
using Modules::General::HelperClasses::AssetQueue;
}
