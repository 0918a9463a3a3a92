/*
 * Sets the rectangle's offset in each frame to a point on a sine wave around the offset it had at
 * creation.
 */
#include "foundation/windows/animations/Sway.h"

#include "engine/ui/Rectangle.h"

#include <cmath>
#include <numbers>

namespace GameFlow {

COMPONENT(Sway)

void Sway::OnCreate() {
    Rectangle* rectangle = GetOwner().Find<Rectangle>();
    _rectangle = rectangle ? rectangle : &GetOwner().Add<Rectangle>();
    _middle = _rectangle->GetOffset();
}

void Sway::OnFrame() {
    // Taken from the clock instead of added up, so uneven frames cause no drift. With seconds = 4
    // and start = 0.25, the object is at the end of way at time 0, since sin(pi / 2) = 1.
    const double rounds = Time::Now() / seconds + start;
    _rectangle->SetOffset(_middle + way * float(std::sin(rounds * 2 * std::numbers::pi)));
}

}
