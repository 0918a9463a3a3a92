/*
 * Contains nothing but the COMPONENT line for ColorAnimations.
 */
#include "foundation/windows/stateanimations/ColorAnimations.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Color {

COMPONENT(ColorAnimations)

}
