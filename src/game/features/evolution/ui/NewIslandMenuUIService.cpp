/*
 * Supplies a menu with its island model and starts the flight of the island's starting money. The
 * two calls share no state except the injected services.
 */
#include "game/features/evolution/ui/NewIslandMenuUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/evolution/ui/WelcomeMenu.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(INewIslandMenuUIService, NewIslandMenuUIService);

DESCRIBE(NewIslandMenuUIService) {
    INJECT(_marketSystem, _currencyRewardsUseCases, _diContainer);
}

void NewIslandMenuUIService::ClaimInitialMoney(const Ref<Node>& source) {
    // The sum comes from the current island's static table, not from the player's balance, so that
    // island must still be current here.
    ShowStartingMoney(*_currencyRewardsUseCases, _marketSystem->CurrentIslandModel()->staticModel->initial_money,
                      source);
}

Ref<INewIslandMenuUIModel> NewIslandMenuUIService::GetMenuUIModel() const {
    // Going through the container lets the model's injected members be filled.
    return _diContainer->Create<NewIslandMenuUIModel>();
}

} // namespace game
