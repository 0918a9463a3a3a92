/*
 * Prepares advertising step by step: it starts the mediation, asks for consent, and then hands the
 * settings to the manager. A mediation that fails or answers too late is logged but doesn't hold
 * up the later steps. Its answer is kept in _isMediationStarted, which the start callback writes
 * and both waiting tasks read. LoadAds can therefore still load ads after a late success.
 */
#include "ads/AdsInitializer.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/DefaultAdvertisingTestData.h"
#include "ads/mediation/IAdMediation.h"
#include "ads/placements/GamePlacements.h"
#include "ads/services/MaxAdvertisingServiceImplementor.h"
#include "engine/core/Log.h"
#include "engine/core/Wait.h"
#include "engine/device/Store.h"
#include "foundation/CustomDebug.h"
#include "services/consent/UserConsentManager.h"
#include "services/remote_config/InGameAbTestData.h"
#include "services/remote_config/RemoteConfigService.h"

namespace GameFlow {

AdsInitializer::AdsInitializer(const QJMaxSettings& settings, IAdMediation& mediation, IPreBid& preBid,
                               IAdvertisingNecessaryInfo& player, RemoteConfigService& remoteConfig,
                               InGameAbTestData& inGameAbTestData)
    : _settings(settings),
      _mediation(mediation),
      _preBid(preBid),
      _player(player),
      _remoteConfig(remoteConfig),
      _inGameAbTestData(inGameAbTestData) {}

engine::Task<> AdsInitializer::Initialize() {
    co_await StartMediation();
    co_await AskForConsent();
    CustomAdvertisingManager& manager = CustomAdvertisingManager::Instance();
    manager.SetAdvertisingManagerSettings(GetSettings());
    co_await manager.Initialize();
}

engine::Task<> AdsInitializer::StartMediation() {
    if (_settings.SdkKey.empty())
        Log::Error("Advertising has no key, so there will be no videos");
    // The lambdas below capture this pointer instead of the object, so a late answer doesn't go
    // through the object's members.
    const auto isStarted = _isMediationStarted;
    _mediation.Start(_settings.SdkKey, CustomDebug::IsEnabled(),
                     [isStarted](bool hasStarted) { *isStarted = hasStarted; });
    const double end = Time::RealNow() + LongestStart;
    // The answer has three states: empty while nothing is known, then true or false. Either answer
    // ends the wait, and so does the deadline.
    const std::function<bool()> isDecided = [isStarted, end] {
        return isStarted->has_value() || Time::RealNow() >= end;
    };
    co_await engine::Until(isDecided);
    // Covers both a refusal and a missing answer.
    if (!isStarted->value_or(false))
        Log::Error("Advertising did not start. The game goes on without it");
}

engine::Task<> AdsInitializer::AskForConsent() {
    UserConsentManager& consent = UserConsentManager::Instance();
    co_await consent.HandleGdpr();
    // The player's choice can be passed on only now, after HandleGdpr has finished.
    _mediation.SetHasUserConsent(consent.HasUserConsent());
    _mediation.SetIsAgeRestrictedUser(false);
    _mediation.SetDoNotSell(false);
    Store::Get().SetInt("IABTCF_gdprApplies", consent.HasUserConsent());
    Store::Get().Save();
    _isInitialized = true;
}

AdvertisingManagerSettings AdsInitializer::GetSettings() {
    const auto testData = std::make_shared<DefaultAdvertisingTestData>();
    _remoteConfig.Bind(*testData);
    // The remote values are bound before GetGameConditions receives this data below.
    _remoteConfig.Bind(_inGameAbTestData);
    _service = std::make_shared<MaxAdvertisingServiceImplementor>(_settings, _mediation, _preBid);
    return {.AdServices = {_service},
            .AdvertisingInfo = &_player,
            .AbTestData = {testData},
            .AdAvailabilityParameters = GetGameConditions(_inGameAbTestData, _player),
            .AdvertisingPlacements = GetGamePlacements()};
}

void AdsInitializer::LoadAds() {
    // The service exists only once GetSettings has run. An earlier call does nothing and isn't
    // made up for later.
    if (_service)
        _loading.Add(LoadOnceStarted());
}

engine::Task<> AdsInitializer::LoadOnceStarted() {
    // Unlike StartMediation, this wait has no deadline. While the answer is missing or false, the
    // task keeps waiting and no ads are loaded.
    const std::function<bool()> isStarted = [answer = _isMediationStarted] {
        return answer->value_or(false);
    };
    co_await engine::Until(isStarted);
    _service->LoadAds();
}

}
