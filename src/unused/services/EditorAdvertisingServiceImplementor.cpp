/*
 * Creates one simulated module for each supported kind of advertisement and starts them all later,
 * in Initialize. Until then no timer runs.
 */
#include "unused/services/EditorAdvertisingServiceImplementor.h"

#include "unused/services/AdvertisingEditorModuleImplementors.h"

namespace GameFlow {

template<typename T>
void EditorAdvertisingServiceImplementor::Add(const AdvertisingEditorSettings& settings) {
    auto module = std::make_unique<T>(*this, settings);
    // Keeps the concrete type, whose Initialize is called later. The pointer is taken before the
    // move and stays valid, as the module itself doesn't move when the list grows.
    _initializations.push_back([module = module.get()] { module->Initialize(); });
    _modules.push_back(std::move(module));
}

EditorAdvertisingServiceImplementor::EditorAdvertisingServiceImplementor(
    const AdvertisingEditorSettings& settings) {
    // Any kind other than banner and interstitial gets the rewarded video module.
    for (const AdModule module : settings.GetSupportedModules())
        if (module == AdModule::Banner)
            Add<AdvertisingEditorBannerModuleImplementor>(settings);
        else if (module == AdModule::Interstitial)
            Add<AdvertisingEditorInterstitialModuleImplementor>(settings);
        else
            Add<AdvertisingEditorRewardedVideoModuleImplementor>(settings);
}

void EditorAdvertisingServiceImplementor::Initialize() {
    // Success is reported first, so listeners hear of the service before its modules start
    // loading.
    OnServiceInitialized(*this, InitializationStatus::Success);
    for (const auto& initialize : _initializations)
        initialize();
}

std::vector<IEventAds*> EditorAdvertisingServiceImplementor::GetSupportedAdsModules() const {
    std::vector<IEventAds*> modules;
    for (const auto& module : _modules)
        modules.push_back(module.get());
    return modules;
}

}
