// Replaces Box2D's timer by one that does nothing. Box2D reads the clock ten times in each physics step for
// measurements that the game doesn't use; that took a tenth of the computing time of a match.

#include <box2d/b2_timer.h>

b2Timer::b2Timer() = default;
void b2Timer::Reset() {}
float b2Timer::GetMilliseconds() const {
    return 0;
}
