#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// The game's addresses in stores and social networks, from content/settings/UrlContainer.yaml.
struct UrlContainer : AssetSingleton<UrlContainer> {
    FIELDS(UrlContainer, void, androidMarketLink, androidAppPages, iosMarketLink, socialNetwork,
           firstSocialPage, secondSocialPage)

    std::string androidMarketLink;
    std::string androidAppPages;  ///< Pages of apps in that store. The id of an app follows.
    std::string iosMarketLink;
    std::string socialNetwork;  ///< The name of one of the two pages below follows.
    std::string firstSocialPage;
    std::string secondSocialPage;
};

}
