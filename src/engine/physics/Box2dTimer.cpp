// Box2D asks the clock ten times in each step, for measurements that nobody reads, a tenth of a match.
// These functions take the place of its own.

#include <box2d/b2_timer.h>

b2Timer::b2Timer() = default;
void b2Timer::Reset() {}
float b2Timer::GetMilliseconds() const {
    return 0;
}
