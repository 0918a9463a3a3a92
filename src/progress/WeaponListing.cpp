/*
 * Holds just the COMPONENT entry of WeaponListing, which is plain data.
 */
#include "progress/WeaponListing.h"

namespace GameFlow {

COMPONENT(WeaponListing)

}
