#pragma once

namespace GameFlow {

/// The player's way out of a match that is not over.
class LeaveGame {
public:
    /// Leads to the menu. The match counts as left, not as lost.
    void Leave() const;
};

}
