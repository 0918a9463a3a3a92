#pragma once

#include "engine/core/Task.h"

namespace GameFlow {

/// Gets advertising ready while the game starts, and lets it load what may be shown later.
class AdsInitializer {
public:
    virtual ~AdsInitializer() = default;

    virtual engine::Task<> Initialize();
    void LoadAds();
};

}
