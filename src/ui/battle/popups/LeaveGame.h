#pragma once

namespace GameFlow {

/// Leaves a match that is not over.
class LeaveGame {
public:
    /// Opens the menu. The match is reported as left, not as lost. If reportsTankTypes is true, the report
    /// names both tanks by their types, and otherwise by their names for analytics.
    void Leave(bool reportsTankTypes = false) const;
};

}
