#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class AdsInitializer;

/// Lets a window have advertisements loaded.
class AdsLoader : public Component {
    FIELDS(AdsLoader, Component)

public:
    void LoadAds() const;

private:
    friend class engine::Container;
    void Construct(AdsInitializer* adsInitializer) { _adsInitializer = adsInitializer; }

    AdsInitializer* _adsInitializer = nullptr;  // Null where nobody has started it.
};

}
