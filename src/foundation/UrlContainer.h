#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// The game's addresses in stores and social networks, from content/settings/UrlContainer.yaml.
struct UrlContainer : AssetSingleton<UrlContainer> {
    FIELDS(UrlContainer, void, androidMarketLink, androidAppPages, iosMarketLink, socialNetwork,
           firstSocialPage, secondSocialPage)

    std::string androidMarketLink;
    std::string androidAppPages;  ///< Pages of apps in the Android store. The game adds the id of an app.
    std::string iosMarketLink;
    std::string socialNetwork;  ///< The game can add firstSocialPage or secondSocialPage.
    std::string firstSocialPage;
    std::string secondSocialPage;
};

}
