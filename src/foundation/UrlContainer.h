#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// Where the game can be found in the stores and elsewhere: settings/UrlContainer.yaml.
struct UrlContainer : AssetSingleton<UrlContainer> {
    FIELDS(UrlContainer, void, androidMarketLink, androidAppPages, iosMarketLink, socialNetwork,
           firstSocialPage, secondSocialPage)

    std::string androidMarketLink;
    std::string androidAppPages;  ///< The pages of all games in that store, which ask for an id.
    std::string iosMarketLink;
    std::string socialNetwork;  ///< The names of our pages there follow it.
    std::string firstSocialPage;
    std::string secondSocialPage;
};

}
