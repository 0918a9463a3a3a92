#pragma once

namespace GameFlow {

class GUITank;

/// Functions that say where the player is on the story map.
class GlobalMap {
public:
    /// Returns the index of the first piece of the map whose levels are shown: the piece before the one with
    /// the next level, if there is one.
    static int FirstChunkIndex();

    /// The opponent in a level. Null after the end of the story, where opponents are chosen at random.
    static const GUITank* GetOpponent(int levelNumber);
};

}
