/*
 * Supplies the map's progress bars with a current amount, a maximum and a way to write numbers.
 * The shared base holds the services and the number format, and each model under it picks its own
 * pair of amounts. They are read live on each call, so a bar follows the game when it is
 * refreshed.
 */
#include "game/features/world_map/ui/page/WorldMapProgressBarUIModels.h"

#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/widgets/bars/ProgressBarUIModel.h"

namespace game {

DESCRIBE(WorldMapProgressBarUIModel) {
    INJECT(_currenciesSystem, _evolutionUIService, _marketSystem);
}

REGISTER(WorldMapInaugurateEvolutionProgressBarUIModel);
REGISTER(WorldMapInaugurateEvolutionRequirementProgressBarUIModel);
REGISTER(WorldMapInaugurateIslandProgressBarUIModel);

NumberToText WorldMapProgressBarUIModel::NumberToTextMethod() const {
    return NumberUtils::ToReadableValue;
}

double WorldMapInaugurateEvolutionProgressBarUIModel::CurrentAmount() const {
    return _currenciesSystem->GetRecordAmount(CurrencyIds::Money);
}

double WorldMapInaugurateEvolutionProgressBarUIModel::MaxAmount() const {
    return _evolutionUIService->GetNextEvolutionCost().First().Amount;
}

double WorldMapInaugurateEvolutionRequirementProgressBarUIModel::CurrentAmount() const {
    // Progress below zero is shown as an empty bar: -2 becomes 0, while 3 stays 3.
    return std::max(_evolutionUIService->GetCurrentRequirementProgressAmount(), 0);
}

double WorldMapInaugurateEvolutionRequirementProgressBarUIModel::MaxAmount() const {
    return _evolutionUIService->GetCurrentRequirementGoal();
}

double WorldMapInaugurateIslandProgressBarUIModel::CurrentAmount() const {
    return _currenciesSystem->GetAmount(CurrencyIds::Money);
}

double WorldMapInaugurateIslandProgressBarUIModel::MaxAmount() const {
    // The cost of the park after the current one; just the first entry of that cost is measured.
    return _marketSystem->GetIslandParkCost(_marketSystem->CurrentParkIndex() + 1).First().Amount;
}

} // namespace game
