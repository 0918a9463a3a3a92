#pragma once

#include "engine/core/Event.h"

#include <map>

namespace GameFlow {

/// Puts the progress of all that is loading at the moment together, for the bar of the splash.
class LoadingsManager {
public:
    /// The average, from 0 to 1.
    engine::Event<float> OnChangeProgress;

    /// Whoever loads something reports here, with itself as the loader, until its progress is 1.
    void OnLoadProgress(float progress, const void* loader);

private:
    std::map<const void*, float> _loadings;
};

}
