#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// Where the game can be found in the stores and elsewhere: settings/UrlContainer.yaml.
struct UrlContainer : AssetSingleton<UrlContainer> {
    FIELDS(UrlContainer, void, androidMarketLink, iosMarketLink, socialNetwork, firstSocialPage,
           secondSocialPage)

    std::string androidMarketLink;
    std::string iosMarketLink;
    std::string socialNetwork;  ///< The names of our pages there follow it.
    std::string firstSocialPage;
    std::string secondSocialPage;
};

}
