#pragma once

#include "ads/services/QJMaxSettings.h"
#include "engine/core/Color.h"
#include "engine/core/Enum.h"

#include <functional>
#include <memory>
#include <string>

namespace GameFlow {

DECLARE_ENUM(AdModule)

/// The company that chooses between advertisers, loads what they have, and shows it. Its library is used
/// nowhere but behind this interface: Create says who it is.
class IAdMediation {
public:
    struct Ad {
        std::string networkName;
        std::string creativeIdentifier;
        std::string format;
        double revenue = 0;                 ///< US dollars.
        std::string networkPlacement = {};  ///< How that network calls the place that it has filled.
    };

    /// Where a strip lies, and what is behind it.
    struct BannerPlace {
        MaxBannerPosition position = MaxBannerPosition::BottomCenter;
        int width = 0;  ///< Points of the screen. Without one the mediation chooses.
        engine::Color background;
    };

    /// Hears of one kind of advertisement, on the main thread and never inside of a call.
    class Listener {
    public:
        virtual ~Listener() = default;
        virtual void OnLoaded(const Ad& ad) = 0;
        virtual void OnLoadFailed(const std::string& message, const std::string& info) = 0;
        virtual void OnDisplayed() = 0;
        virtual void OnDisplayFailed(const std::string& error) = 0;
        virtual void OnRewarded(const Ad& ad) = 0;  ///< The player has seen enough of a film.
        virtual void OnHidden(const Ad& ad) = 0;
        virtual void OnClicked(const Ad& ad) = 0;
        virtual void OnRevenuePaid(const Ad& ad) = 0;
    };

    virtual ~IAdMediation() = default;

    /// Calls back when it has started, with false if it could not.
    virtual void Start(const std::string& sdkKey, bool isVerbose, std::function<void(bool)> onStarted) = 0;

    // What it may do with what it knows of the player.
    virtual void SetHasUserConsent(bool hasUserConsent) = 0;
    virtual void SetIsAgeRestrictedUser(bool isAgeRestrictedUser) = 0;
    virtual void SetDoNotSell(bool doNotSell) = 0;

    /// Whether a tap on an advertisement tells who has made it.
    virtual void SetCreativeDebuggerEnabled(bool isEnabled) = 0;

    virtual void SetListener(AdModule module, Listener& listener) = 0;

    virtual void Load(AdModule module, const std::string& unitId) = 0;
    virtual void Show(AdModule module, const std::string& unitId, const std::string& placement) = 0;
    virtual void PlaceBanner(const std::string& unitId, const BannerPlace& place) = 0;
    virtual void HideBanner(const std::string& unitId) = 0;
    virtual void SetExtraParameter(AdModule module, const std::string& unitId, const std::string& name,
                                   const std::string& value) = 0;

    virtual std::string GetCountryCode() const = 0;

    /// The group of players to which it counts this one.
    virtual std::string GetUserSegment() const = 0;
    virtual bool IsTablet() const = 0;

    /// The window in which developers see what it has loaded.
    virtual void ShowMediationDebugger() = 0;

    static std::shared_ptr<IAdMediation> Create();
};

}
