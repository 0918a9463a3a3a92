/*
 * Requests each listed drawing from Art at every Draw, without using the result.
 */
#include "engine/render/ReadyDrawings.h"

#include "engine/render/Art.h"

namespace engine {

COMPONENT(ReadyDrawings)

void ReadyDrawings::Draw(const Brush&) {
    for (const std::string& drawing : _drawings)
        Art::Get().GetDrawing(drawing);
}

}
