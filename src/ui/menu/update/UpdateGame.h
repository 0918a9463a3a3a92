#pragma once

namespace GameFlow {

/// Leads to a newer version of the game.
class UpdateGame {
public:
    /// Opens the page of the game in the device's store.
    void ShowMarketPage() const;
};

}
