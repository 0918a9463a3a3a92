#pragma once

namespace GameFlow {

/// The player's way out of a match that is not over.
class LeaveGame {
public:
    /// Leads to the menu. The match counts as left, not as lost. If true, the report names both tanks by
    /// their types, and otherwise by their analytics names.
    void Leave(bool reportsTankTypes = false) const;
};

}
