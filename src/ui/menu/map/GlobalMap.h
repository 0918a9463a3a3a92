#pragma once

namespace GameFlow {

class GUITank;

/// Functions that say where the player is on the story map.
class GlobalMap {
public:
    /// Returns the index of the piece of the map before the piece with the next level. 0 if there is none.
    static int FirstChunkIndex();

    /// Returns the opponent in a level. Null after the end of the story, where opponents are chosen at
    /// random.
    static const GUITank* GetOpponent(int levelNumber);
};

}
