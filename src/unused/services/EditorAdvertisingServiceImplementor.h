/*
 * Declares an advertising service that owns simulated modules and hands them out as plain
 * pointers, which are valid only while the service lives.
 */
#pragma once

#include "ads/services/IAdvertisingService.h"

namespace GameFlow {

struct AdvertisingEditorSettings;

/// Simulated advertisements, for developers who try out where they appear. Not for players' devices.
class EditorAdvertisingServiceImplementor : public IAdvertisingService {
public:
    explicit EditorAdvertisingServiceImplementor(const AdvertisingEditorSettings& settings);

    std::string GetServiceName() const override { return "editor"; }
    void SetUserConsent(bool) override {}
    void Initialize() override;
    bool IsSupportedByCurrentPlatform() const override { return false; }
    std::vector<IEventAds*> GetSupportedAdsModules() const override;

private:
    // Defined in the .cpp file, so it can only be used there.
    template<typename T>
    void Add(const AdvertisingEditorSettings& settings);

    std::vector<std::unique_ptr<IEventAds>> _modules;
    // These calls point into _modules, so no module may be removed while its call remains.
    std::vector<std::function<void()>> _initializations;
};

}
