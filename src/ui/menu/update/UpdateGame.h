#pragma once

namespace GameFlow {

/// The action of UpdateGamePopup, which leads to a newer version of the game.
class UpdateGame {
public:
    void ShowMarketPage() const;  ///< Opens the page of the game in the device's store.
};

}
