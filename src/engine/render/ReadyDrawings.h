#pragma once

#include "engine/render/Drawable.h"

namespace engine {

/// Shows nothing, but keeps drawings in memory that may be needed at any moment: reading them then would cost
/// a visible frame.
class ReadyDrawings : public Drawable {
    FIELDS(ReadyDrawings, Drawable, _drawings)

public:
    void Draw(const Brush& brush) override;

private:
    std::vector<std::string> _drawings;  // One for each page.
};

}
