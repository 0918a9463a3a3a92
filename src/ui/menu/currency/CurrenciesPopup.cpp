#include "ui/menu/currency/CurrenciesPopup.h"

namespace GameFlow {

COMPONENT(CurrenciesPopup)

}
