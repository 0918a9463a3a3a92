#pragma once

#include "foundation/assets/AssetLink.h"

#include <vector>

namespace Modules::General::HelperClasses {

/// Loads several assets, one in each frame, so that the game doesn't stutter.
class AssetQueue {
public:
    void Add(const AssetLink& asset) { _assets.push_back(asset); }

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
