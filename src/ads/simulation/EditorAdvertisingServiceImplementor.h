#pragma once

#include "ads/services/EventAdsImplementor.h"
#include "ads/services/IAdvertisingService.h"
#include "ads/simulation/AdvertisingEditorSettings.h"
#include "engine/core/Task.h"

namespace GameFlow {

/// One kind of advertisement for developers. There is always another one some seconds later.
class AdvertisingEditorModuleImplementor : public EventAdsImplementor {
public:
    AdvertisingEditorModuleImplementor(AdModule module, const AdvertisingEditorSettings& settings);
    ~AdvertisingEditorModuleImplementor() override;

    void Initialize() { RespondAfter(_moduleSettings.firstLoadDelay); }
    void Show(const std::string& placement) override;
    void Hide() override;

private:
    void RespondAfter(int seconds);
    void OnShown();
    void OnEditorAdHide(AdModule module, AdActionResultType result);

    const AdvertisingEditorSettings& _settings;
    const AdModuleSettings _moduleSettings;
    engine::CancelToken _loading;
};

/// Advertisements without a network, for those who try out where they appear. Phones never have them.
class EditorAdvertisingServiceImplementor : public IAdvertisingService {
public:
    explicit EditorAdvertisingServiceImplementor(const AdvertisingEditorSettings& settings);

    std::string GetServiceName() const override { return "editor"; }
    void SetUserConsent(bool) override {}
    void Initialize() override;
    bool IsSupportedByCurrentPlatform() const override { return false; }
    std::vector<EventAdsImplementor*> GetSupportedAdsModules() const override;

private:
    std::vector<std::unique_ptr<AdvertisingEditorModuleImplementor>> _modules;
};

}
