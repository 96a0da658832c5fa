/*
 * Answers a welcome menu's questions about the current island and starts the flight of its
 * starting money. The model asks the evolution service for name and picture, while the service
 * builds models and takes the sum from the market system.
 */
#include "game/features/evolution/ui/ParkWelcomeMenuUIService.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/evolution/ui/WelcomeMenu.h"
#include "game/park/effects/CurrencyRewardsUseCases.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/ui/UIServices.h"

namespace game {

BIND_UI_SERVICE(IParkWelcomeMenuUIService, ParkWelcomeMenuUIService);

DESCRIBE(ParkWelcomeMenuUIModel) {
    INJECT(_evolutionUIService);
}

DESCRIBE(ParkWelcomeMenuUIService) {
    INJECT(_diContainer, _currencyRewardsUseCases, _marketSystem);
}

std::string ParkWelcomeMenuUIModel::ParkName() const {
    // The index is looked up on each call and never stored, so a model that is still held follows
    // a change of the current island.
    return _evolutionUIService->GetIslandName(_evolutionUIService->CurrentIslandIndex());
}

Ref<Sprite> ParkWelcomeMenuUIModel::ParkIllustration() const {
    return _evolutionUIService->GetIslandIllustration(_evolutionUIService->CurrentIslandIndex());
}

Ref<IParkWelcomeMenuUIModel> ParkWelcomeMenuUIService::GetMenuUIModel() const {
    // Each call creates a new model, and the container supplies its evolution service.
    return _diContainer->Create<ParkWelcomeMenuUIModel>();
}

void ParkWelcomeMenuUIService::ClaimInitialMoney(const Ref<Node>& source) {
    // The amount is the table's value for the island that is current when the menu hides, not when
    // it was opened.
    ShowStartingMoney(*_currencyRewardsUseCases, _marketSystem->CurrentIslandModel()->staticModel->initial_money,
                      source);
}

} // namespace game
