#pragma once

namespace GameFlow {

/// The action of UpdateGamePopup, which leads to a newer version of the game.
class UpdateGame {
public:
    /// Opens the page of the game in the device's store.
    void ShowMarketPage() const;
};

}
