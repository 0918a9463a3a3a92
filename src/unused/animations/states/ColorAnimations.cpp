/*
 * Holds only the COMPONENT line, since the class defines its methods inline.
 */
#include "unused/animations/states/ColorAnimations.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Color {

COMPONENT(ColorAnimations)

}
