/*
 * Holds just the COMPONENT line of QJCountryCodeRegister.
 */
#include "foundation/QJCountryCodeRegister.h"

namespace GameFlow {

COMPONENT(QJCountryCodeRegister)

}
