/*
 * Starts one load per frame in the order of adding. Unload keeps the assets in the queue.
 */
#include "unused/assets/AssetQueue.h"

namespace Modules::General::HelperClasses {

engine::Task<> AssetQueue::LoadAsync() const {
    // Add may grow the list during the wait: an index stays valid then, and the new assets are
    // loaded too.
    for (std::size_t i = 0; i < _assets.size(); ++i) {
        _assets[i].Load();
        co_await engine::NextFrame();
    }
}

void AssetQueue::Unload() {
    for (AssetLink& asset : _assets)
        asset.Unload();
}

}
