/*
 * Plays the part of an advertising network: it records what the game asks for and answers as the
 * test has set its fields. Load answers a request for a rewarded video through the registered
 * listener before it returns. Show only counts, so a test reports the course of a video itself
 * through GetListener.
 */
#pragma once

#include "ads/AdModule.h"
#include "ads/mediation/IAdMediation.h"
#include "engine/core/Time.h"

#include <map>
#include <vector>

namespace GameFlow {

/// An advertising mediation whose videos are controlled by the test.
class FakeMediation : public IAdMediation {
public:
    static inline const Ad Video = {"teapots", "steam", "film", 0.001};

    bool isHanging = false;  ///< If true, Start only stores its callback in startLate.
    std::function<void(bool)> startLate;
    bool hasVideos = true;
    std::vector<double> loadTimes;  ///< The times at which the game has asked for a video, in seconds.
    int showCount = 0;
    BannerPlace bannerPlace;

    // Throws if no listener is registered for the module, so SetListener must come before this and
    // before a rewarded Load.
    Listener& GetListener(AdModule module) { return *_listeners.at(module); }

    void Start(const std::string&, bool, std::function<void(bool)> onStarted) override {
        // The flag is read at each Start. A hanging start ends when the test calls startLate, with
        // true or false.
        if (isHanging)
            startLate = std::move(onStarted);
        else
            onStarted(true);
    }
    void SetHasUserConsent(bool) override {}
    void SetIsAgeRestrictedUser(bool) override {}
    void SetDoNotSell(bool) override {}
    void SetCreativeDebuggerEnabled(bool) override {}
    void SetListener(AdModule module, Listener& listener) override { _listeners[module] = &listener; }
    void Load(AdModule module, const std::string&) override {
        // Other modules get no answer and leave no trace, so loadTimes holds rewarded requests
        // only.
        if (module != AdModule::Rewarded)
            return;
        // Noted before the answer, so the times stay in order even if a listener calls Load again
        // from its callback.
        loadTimes.push_back(engine::Time::RealNow());
        if (hasVideos)
            GetListener(module).OnLoaded(Video);
        else
            GetListener(module).OnLoadFailed("sold out", "come back tomorrow");
    }
    void Show(AdModule, const std::string&, const std::string&) override { ++showCount; }
    void PlaceBanner(const std::string&, const BannerPlace& place) override { bannerPlace = place; }
    void HideBanner(const std::string&) override {}
    void SetExtraParameter(AdModule, const std::string&, const std::string&, const std::string&) override {}
    std::string GetCountryCode() const override { return "GB"; }
    std::string GetUserSegment() const override { return "drinks tea"; }
    bool IsTablet() const override { return false; }
    void ShowMediationDebugger() override {}

private:
    // The listeners aren't owned and must outlive their use here. A second one for the same module
    // replaces the first.
    std::map<AdModule, Listener*> _listeners;
};

}
