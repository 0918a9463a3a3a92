#pragma once

#include "engine/render/Drawable.h"

namespace engine {

/// Keeps pages of the atlas in memory whose drawings may be needed at any moment, because loading a page then
/// would delay a frame visibly. Shows nothing.
class ReadyDrawings : public Drawable {
    FIELDS(ReadyDrawings, Drawable, _drawings)

public:
    void Draw(const Brush& brush) override;

private:
    // Names of drawings to keep in memory. The atlas packs many drawings onto a page and loads whole pages,
    // so one name for each page is enough.
    std::vector<std::string> _drawings;
};

}
