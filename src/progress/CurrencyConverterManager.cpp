/*
 * Holds just the component macro, since the conversions are inline in the header.
 */
#include "progress/CurrencyConverterManager.h"

namespace GameFlow {

COMPONENT(CurrencyConverterManager)

}
