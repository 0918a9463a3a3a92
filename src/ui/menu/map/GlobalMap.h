#pragma once

namespace GameFlow {

class GUITank;

/// Where the player is on the story map.
class GlobalMap {
public:
    /// The piece of the map before that with the next level, or the very first one.
    static int FirstChunkIndex();

    /// Whom the player meets in a level; null after the end of the story, where lots are drawn.
    static const GUITank* GetOpponent(int levelNumber);
};

}
