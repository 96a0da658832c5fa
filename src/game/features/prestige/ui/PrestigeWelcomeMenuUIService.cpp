/*
 * Creates the welcome menu's model and starts the display of the evolution's starting money from a
 * node that the menu chooses.
 */
#include "game/features/prestige/ui/PrestigeWelcomeMenuUIService.h"

#include "game/features/evolution/ui/WelcomeMenu.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketEvolutionModel.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(IPrestigeWelcomeMenuUIService, PrestigeWelcomeMenuUIService);

DESCRIBE(PrestigeWelcomeMenuUIService) {
    INJECT(_diContainer, _currencyRewardsUseCases, _marketSystem);
}

Ref<IPrestigeWelcomeMenuUIModel> PrestigeWelcomeMenuUIService::GetMenuUIModel() const {
    // The container makes the model because it has injected dependencies of its own. Each call
    // gives a new one.
    return _diContainer->Create<PrestigeWelcomeMenuUIModel>();
}

void PrestigeWelcomeMenuUIService::ClaimInitialMoney(const Ref<Node>& source) {
    // The amount is read at the moment of the claim, from the evolution that is current then.
    ShowStartingMoney(*_currencyRewardsUseCases, _marketSystem->CurrentEvolutionModel()->evolution_money, source);
}

} // namespace game
