// Not built yet: buying and refreshing the server's sales.

#include "game/features/offers/sales/SalesSystem.h"

#include "game/features/offers/sales/GalvoraSalesSystem.h"

namespace game {

// onFailure runs before Purchase returns, so a caller that waits for one of the two answers is
// released at once. The overload below and Refresh keep to this as well.
void SalesSystem::Purchase(const std::string& id, const Action<const OfferTakingResult&>& onSuccess,
                           const Action<>& onFailure) {
    onFailure();
}

void GalvoraSalesSystem::Purchase(const std::string& id, const Action<const OfferTakingResult&>& onSuccess,
                                  const Action<>& onFailure) {
    onFailure();
}

void SalesSystem::Refresh(const Action<>& onSuccess, const Action<>& onFailure) {
    onFailure();
}

void SalesSystem::RefreshWarehouses() {}

} // namespace game
