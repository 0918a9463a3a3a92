#pragma once

#include "engine/core/Template.h"
#include "foundation/AssetSingleton.h"
#include "foundation/CustomDebug.h"

#include <string>

namespace GameFlow {

/// Settings for asking players for consent, read from settings/UserConsentSettings.yaml.
struct UserConsentSettings : AssetSingleton<UserConsentSettings> {
    FIELDS(UserConsentSettings, void, popupTemplate, companyName, companyLogo, sharkLogo, termsLink,
           privacyLink, isCmpEnabled, ignoreCMPDate, cmpYear, cmpMonth, cmpDay,
           raiseAdmobCallbacksOnMainThread, connectionPage)

    /// The template of the window with the terms. Must have a component that is an IConsentWindow.
    engine::Template<engine::SceneObject> popupTemplate;
    std::string companyName;
    engine::DrawingName companyLogo;
    engine::DrawingName sharkLogo;  ///< A second logo in the window with the terms. May be empty.
    std::string termsLink;
    std::string privacyLink;

    // Players are asked about personalized advertising if isCmpEnabled is true, from the given day on. If
    // ignoreCMPDate is true, the day doesn't matter.
    bool isCmpEnabled = false;
    bool ignoreCMPDate = false;
    int cmpYear = 2000;
    int cmpMonth = 1;
    int cmpDay = 1;
    bool raiseAdmobCallbacksOnMainThread = true;
    /// The address of a well-known page. If the page answers, the internet can be reached.
    std::string connectionPage;

    /// Always true in builds for developers.
    bool IgnoreCmpDate() const { return ignoreCMPDate || CustomDebug::IsEnabled(); }
};

}
