/*
 * Reads the player's gem balance and passes spending on to an adapter. SpendGems returns nothing
 * and does not check the balance itself, so callers learn the outcome through the two callbacks.
 */
#include "game/features/researches/ResearchesCurrencyService.h"

#include "game/base/data/user/UserController.h"
#include "game/park/currencies/SpendPremiumResourceAdapter.h"

namespace game {

DESCRIBE(ResearchesCurrencyService) {
    INJECT(_userController, _spendAdapter);
}

int ResearchesCurrencyService::GetGemsAmount() const {
    return _userController->GetResourceAmount(RESOURCE);
}

void ResearchesCurrencyService::SpendGems(int amount, const Action<>& onSuccess, const Action<>& onFail,
                                          const std::string& researchId, const List<std::string>& context) {
    _spendAdapter->SpendGems(amount, {this, onSuccess}, {this, onFail}, researchId, context);
}

} // namespace game
