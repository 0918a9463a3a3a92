/*
 * Passes a window's wish for advertisements on to AdsInitializer.
 */
#include "ads/AdsLoader.h"

#include "ads/AdsInitializer.h"

namespace GameFlow {

COMPONENT(AdsLoader)

void AdsLoader::LoadAds() const {
    if (_adsInitializer)
        _adsInitializer->LoadAds();
}

}
