#pragma once

#include "ads/services/QJMaxSettings.h"
#include "engine/core/Color.h"
#include "engine/core/Enum.h"

#include <functional>
#include <memory>
#include <string>

namespace GameFlow {

DECLARE_ENUM(AdModule)

/// The mediation: a company that chooses between advertisers, and loads and shows their advertisements. Its
/// library may only be used behind this interface.
class IAdMediation {
public:
    struct Ad {
        std::string networkName;
        std::string creativeIdentifier;
        std::string format;
        double revenue = 0;                 ///< What the advertisement has earned, in US dollars.
        std::string networkPlacement = {};  ///< The advertising network's own name for the placement.
    };

    struct BannerPlace {
        MaxBannerPosition position = MaxBannerPosition::BottomCenter;
        /// In points of about 1/160 inch. If 0, the mediation chooses a width.
        int width = 0;
        engine::Color background;
    };

    /// Gets the events of one kind of advertisement: on the main thread, never during a call to IAdMediation.
    class Listener {
    public:
        virtual ~Listener() = default;
        virtual void OnLoaded(const Ad& ad) = 0;
        virtual void OnLoadFailed(const std::string& message, const std::string& info) = 0;
        virtual void OnDisplayed() = 0;
        virtual void OnDisplayFailed(const std::string& error) = 0;
        /// Called when the player has watched enough of the video for the reward.
        virtual void OnRewarded(const Ad& ad) = 0;
        virtual void OnHidden(const Ad& ad) = 0;
        virtual void OnClicked(const Ad& ad) = 0;
        virtual void OnRevenuePaid(const Ad& ad) = 0;
    };

    virtual ~IAdMediation() = default;

    /// Starts the mediation. Calls back with whether it has started.
    virtual void Start(const std::string& sdkKey, bool isVerbose, std::function<void(bool)> onStarted) = 0;

    // What the mediation may do with the player's data.
    virtual void SetHasUserConsent(bool hasUserConsent) = 0;
    virtual void SetIsAgeRestrictedUser(bool isAgeRestrictedUser) = 0;
    virtual void SetDoNotSell(bool doNotSell) = 0;

    /// Sets whether developers can tap an advertisement to see who made it.
    virtual void SetCreativeDebuggerEnabled(bool isEnabled) = 0;

    virtual void SetListener(AdModule module, Listener& listener) = 0;

    virtual void Load(AdModule module, const std::string& unitId) = 0;
    virtual void Show(AdModule module, const std::string& unitId, const std::string& placement) = 0;
    virtual void PlaceBanner(const std::string& unitId, const BannerPlace& place) = 0;
    virtual void HideBanner(const std::string& unitId) = 0;
    virtual void SetExtraParameter(AdModule module, const std::string& unitId, const std::string& name,
                                   const std::string& value) = 0;

    virtual std::string GetCountryCode() const = 0;

    /// Returns the group of players into which the mediation has put this player.
    virtual std::string GetUserSegment() const = 0;
    virtual bool IsTablet() const = 0;

    /// Opens a window in which developers see the loaded advertisements.
    virtual void ShowMediationDebugger() = 0;

    static std::shared_ptr<IAdMediation> Create();
};

}
