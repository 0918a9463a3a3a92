/*
 * Holds the one aggregator behind EventDispatcher, created on first use.
 */
#include "foundation/ioc/EventDispatcher.h"

namespace Modules::Trellis::Ioc {

EventAggregator& EventDispatcher::GetAggregator() {
    static EventAggregator aggregator;
    return aggregator;
}

}
