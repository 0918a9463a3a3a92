#include "ads/CustomAdvertisingManager.h"

#include "engine/device/Journal.h"

namespace GameFlow {

COMPONENT(CustomAdvertisingManager)

void CustomAdvertisingManager::ShowVideo(const std::string& placement, Callback callback) {
    Journal::Write("ads", "ShowVideo", {{"placement", placement}});
    Answer(AdActionResultType::Watched, std::move(callback));
}

void CustomAdvertisingManager::ShowInterstitial(const std::string& placement, Callback callback) {
    Journal::Write("ads", "ShowInterstitial", {{"placement", placement}});
    Answer(AdActionResultType::Not_Available, std::move(callback));
}

void CustomAdvertisingManager::ShowBanner() {
    Journal::Write("ads", "ShowBanner");
}

void CustomAdvertisingManager::HideBanner() {
    Journal::Write("ads", "HideBanner");
}

Task<> CustomAdvertisingManager::Answer(AdActionResultType result, Callback callback) {
    co_await NextFrame();
    co_await NextFrame();
    if (callback)
        callback(result);
}

}
