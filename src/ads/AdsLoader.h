#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class AdsInitializer;

/// Loads advertisements when a window asks for them.
class AdsLoader : public Component {
    FIELDS(AdsLoader, Component)

public:
    void LoadAds() const;

private:
    friend class engine::Container;
    void Construct(AdsInitializer* adsInitializer) { _adsInitializer = adsInitializer; }

    // Null if the game runs without advertising, as in many tests.
    AdsInitializer* _adsInitializer = nullptr;
};

}
