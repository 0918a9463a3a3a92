#pragma once

namespace GameFlow {

/// Leaves a match that is not over.
class LeaveGame {
public:
    /// Opens the menu, and reports to analytics that the player has left the match. If reportsTankTypes is
    /// true, the report contains the types of both tanks instead of their names for analytics.
    void Leave(bool reportsTankTypes = false) const;
};

}
