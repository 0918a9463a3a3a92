#pragma once

#include "engine/core/Event.h"
#include "gameflow/loading/IOnLoadProgressSubscriber.h"

#include <map>

namespace GameFlow {

/// Combines the progress of everything that is loading, for the progress bar of the splash.
class LoadingsManager : public IOnLoadProgressSubscriber {
public:
    engine::Event<float> OnChangeProgress;  ///< The average of all progress, from 0 to 1.

    void OnLoadProgress(float progress, const void* loader) override;

private:
    std::map<const void*, float> _loadings;
};

}
