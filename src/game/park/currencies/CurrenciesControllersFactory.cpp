/*
 * Asks for the container to be injected, which both create methods of the factory use.
 */
#include "game/park/currencies/CurrenciesControllersFactory.h"

namespace game {

DESCRIBE(CurrenciesControllersFactory) {
    INJECT(_container);
}

} // namespace game
