#include "foundation/windows/buttons/NotByAccident.h"

namespace GameFlow {

COMPONENT(NotByAccident)

}
