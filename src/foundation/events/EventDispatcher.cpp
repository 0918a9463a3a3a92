/*
 * Holds the one aggregator behind EventDispatcher, created at first use.
 */
#include "foundation/events/EventDispatcher.h"

namespace Modules::Trellis::Ioc {

EventAggregator& EventDispatcher::GetAggregator() {
    static EventAggregator aggregator;
    return aggregator;
}

}
