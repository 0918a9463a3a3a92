#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// The game's addresses in stores and social networks, from content/settings/UrlContainer.yaml.
struct UrlContainer : AssetSingleton<UrlContainer> {
    FIELDS(UrlContainer, void, androidMarketLink, androidAppPages, iosMarketLink, socialNetwork,
           firstSocialPage, secondSocialPage)

    std::string androidMarketLink;
    /// Address of a page in the Android store, to which the game adds the id of an app.
    std::string androidAppPages;
    std::string iosMarketLink;
    /// Address of a social network, to which the game can add firstSocialPage or secondSocialPage.
    std::string socialNetwork;
    std::string firstSocialPage;
    std::string secondSocialPage;
};

}
