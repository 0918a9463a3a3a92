#pragma once

#include "engine/core/Template.h"
#include "foundation/AssetSingleton.h"
#include "foundation/CustomDebug.h"

#include <string>

namespace GameFlow {

/// settings/UserConsentSettings.yaml.
struct UserConsentSettings : AssetSingleton<UserConsentSettings> {
    FIELDS(UserConsentSettings, void, popupTemplate, companyName, companyLogo, sharkLogo, termsLink,
           privacyLink, isCmpEnabled, ignoreCMPDate, cmpYear, cmpMonth, cmpDay,
           raiseAdmobCallbacksOnMainThread, connectionPage)

    engine::Template<engine::SceneObject> popupTemplate;  ///< Has an IConsentWindow.
    std::string companyName;
    engine::DrawingName companyLogo;
    engine::DrawingName sharkLogo;  ///< A second one, or none.
    std::string termsLink;
    std::string privacyLink;

    // Whether somebody asks players about personal advertising, and from which day on.
    bool isCmpEnabled = false;
    bool ignoreCMPDate = false;
    int cmpYear = 2000;
    int cmpMonth = 1;
    int cmpDay = 1;
    bool raiseAdmobCallbacksOnMainThread = true;
    std::string connectionPage;  ///< If it answers, that somebody can be reached.

    /// Builds for developers always do.
    bool IgnoreCmpDate() const { return ignoreCMPDate || CustomDebug::IsEnabled(); }
};

}
