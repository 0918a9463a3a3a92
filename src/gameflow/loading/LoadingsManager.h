#pragma once

#include "engine/core/Event.h"
#include "gameflow/loading/IOnLoadProgressSubscriber.h"

#include <map>

namespace GameFlow {

/// Puts the progress of all that is loading at the moment together, for the bar of the splash.
class LoadingsManager : public IOnLoadProgressSubscriber {
public:
    /// The average, from 0 to 1.
    engine::Event<float> OnChangeProgress;

    void OnLoadProgress(float progress, const void* loader) override;

private:
    std::map<const void*, float> _loadings;
};

}
