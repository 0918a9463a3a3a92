/*
 * Holds just the COMPONENT line, as the class consists of one constant.
 */
#include "unused/services/QJCountryCodeRegister.h"

namespace GameFlow {

COMPONENT(QJCountryCodeRegister)

}
