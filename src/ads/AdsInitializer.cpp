#include "ads/AdsInitializer.h"

#include "engine/device/Journal.h"

namespace GameFlow {

using engine::Journal;

// Nothing about the player leaves this machine, so there is nothing to agree to.
engine::Task<> AdsInitializer::Initialize() {
    Journal::Write("ads", "Initialize");
    co_return;
}

void AdsInitializer::LoadAds() {
    Journal::Write("ads", "LoadAds");
}

}
