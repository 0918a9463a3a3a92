#pragma once

#include "engine/render/Drawable.h"

namespace engine {

/// Shows nothing, but keeps pages of the atlas in memory, because loading them would delay a frame visibly.
class ReadyDrawings : public Drawable {
    FIELDS(ReadyDrawings, Drawable, _drawings)

public:
    void Draw(const Brush& brush) override;

private:
    // One drawing of each page is enough, because whole pages are loaded.
    std::vector<std::string> _drawings;
};

}
