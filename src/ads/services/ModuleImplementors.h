/*
 * Separates what a caller needs in order to show an advertisement from what a service needs in
 * order to report on it. The interfaces hold just pure methods; each base class joins one of them
 * with EventAdsImplementor and fixes the AdModule in its constructor. A concrete module therefore
 * passes on its service and implements availability and showing.
 */
#pragma once

#include "ads/AdModule.h"
#include "ads/services/EventAdsImplementor.h"

namespace GameFlow {

// Interfaces for each kind of advertisement. A new service derives its modules from the classes named
// "...ModuleImplementor".

class IBanner {
public:
    // Virtual, so that a module can be deleted through its interface.
    virtual ~IBanner() = default;
    virtual bool IsBannerAvailable() const = 0;
    virtual void ShowBanner(const std::string& placement) = 0;
    virtual void HideBanner() = 0;
};

class IInterstitial {
public:
    virtual ~IInterstitial() = default;
    virtual bool IsInterstitialAvailable() const = 0;
    virtual void ShowInterstitial(const std::string& placement) = 0;
};

class IRewardedVideo {
public:
    virtual ~IRewardedVideo() = default;
    virtual bool IsVideoAvailable() const = 0;
    virtual void ShowVideo(const std::string& placement) = 0;
};

/// Advertisements of our other games.
class ICrossPromo {
public:
    virtual ~ICrossPromo() = default;
    virtual bool IsInterstitialAvailable() const = 0;
    // Takes no placement, unlike the method of the same name in IInterstitial.
    virtual void ShowInterstitial() = 0;
};

class BannerModuleImplementor : public EventAdsImplementor, public IBanner {
public:
    explicit BannerModuleImplementor(const IAdvertisingService& service)
        : EventAdsImplementor(AdModule::Banner, service) {}
};

class InterstitialModuleImplementor : public EventAdsImplementor, public IInterstitial {
public:
    explicit InterstitialModuleImplementor(const IAdvertisingService& service)
        : EventAdsImplementor(AdModule::Interstitial, service) {}
};

class RewardedVideoModuleImplementor : public EventAdsImplementor, public IRewardedVideo {
public:
    explicit RewardedVideoModuleImplementor(const IAdvertisingService& service)
        : EventAdsImplementor(AdModule::Rewarded, service) {}
};

// Registers as AdModule::Interstitial too, so the kind alone does not tell it from an
// InterstitialModuleImplementor.
class CrossPromoModuleImplementor : public EventAdsImplementor, public ICrossPromo {
public:
    explicit CrossPromoModuleImplementor(const IAdvertisingService& service)
        : EventAdsImplementor(AdModule::Interstitial, service) {}
};

}
