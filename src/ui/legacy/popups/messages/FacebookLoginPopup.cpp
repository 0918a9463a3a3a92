/*
 * Adds nothing to the popup beyond the COMPONENT line for its class.
 */
#include "ui/legacy/popups/messages/FacebookLoginPopup.h"

namespace GameFlow {

COMPONENT(FacebookLoginPopup)

}
