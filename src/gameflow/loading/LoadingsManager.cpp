/*
 * Averages the latest progress of each loader that is still listed, and drops a loader when it
 * reaches 1.
 */
#include "gameflow/loading/LoadingsManager.h"

#include <cmath>

namespace GameFlow {

void LoadingsManager::OnLoadProgress(float progress, const void* loader) {
    _loadings[loader] = progress;
    float sum = 0;
    for (const auto& [other, otherProgress] : _loadings)
        sum += otherProgress;
    OnChangeProgress(sum / float(_loadings.size()));
    // Dropped only after the event, so the finished loader still counts in that average: 1 and 0.5
    // give 0.75.
    if (std::abs(1 - progress) < 1e-6f)
        _loadings.erase(loader);
}

}
