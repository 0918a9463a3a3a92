#pragma once

#include "foundation/AssetSingleton.h"

#include <string>

namespace GameFlow {

/// Where the game can be found in the stores: settings/UrlContainer.yaml.
struct UrlContainer : AssetSingleton<UrlContainer> {
    FIELDS(UrlContainer, void, androidMarketLink, iosMarketLink)

    std::string androidMarketLink;
    std::string iosMarketLink;
};

}
