/*
 * Works out the screen density for the simulated banner and lists the simulated kinds of
 * advertisement from a bit mask.
 */
#include "ads/simulation/AdvertisingEditorSettings.h"

namespace GameFlow {

int CustomBannerSettings::GetCurrentDeviceDPI() const {
    // None and Custom are no densities: both lead to customDeviceDPI and, where that is 0, to 463.
    if (currentDeviceDPI != DeviceDPI::None && currentDeviceDPI != DeviceDPI::Custom)
        return int(currentDeviceDPI);
    return customDeviceDPI ? customDeviceDPI : int(DeviceDPI::IphoneX);
}

std::vector<AdModule> AdvertisingEditorSettings::GetSupportedModules() const {
    std::vector<AdModule> modules;
    for (const AdModule module : {CustomBannerSettings::ModuleType, InterstitialSettings::ModuleType,
                                  RewardedVideoSettings::ModuleType})
        if (supportedModules & int(module))
            modules.push_back(module);
    return modules;
}

}
