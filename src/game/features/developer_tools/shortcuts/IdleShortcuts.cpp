// The places for a developer's handles on the features that have none at present.

#include "game/features/managers/GeneratorManagersUseCases.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

// These components have no members of their own. Each needs its REGISTER line below, so a class
// added, renamed or removed here must be changed there as well.
class AdsShortcuts : public Component {};
class CollectionsShortcuts : public Component {};
class ConstructionTimeShortcuts : public Component {};
class CurrencyShortcuts : public Component {};
class GameplayShortcuts : public Component {};
class GeneratorShortcuts : public Component {};
class IslandShortcuts : public Component {};
class PremiumResearchesShortcuts : public Component {};
class ProfitsWorldViewShortcuts : public Component {};
class QuestsShortcuts : public Component {};
class RotatingEventsShortcuts : public Component {};
class SalesShortcuts : public Component {};
class SeasonPassEventShortcuts : public Component {};
class StatisticsShortcuts : public Component {};
class TimeShortcuts : public Component {};
class UIShortcuts : public Component {};

// The list follows the order of the declarations above. GeneratorManagersShortcuts is not in it,
// because it has members to declare and does so with DESCRIBE.
REGISTER(AdsShortcuts);
REGISTER(CollectionsShortcuts);
REGISTER(ConstructionTimeShortcuts);
REGISTER(CurrencyShortcuts);
REGISTER(GameplayShortcuts);
REGISTER(GeneratorShortcuts);
REGISTER(IslandShortcuts);
REGISTER(PremiumResearchesShortcuts);
REGISTER(ProfitsWorldViewShortcuts);
REGISTER(QuestsShortcuts);
REGISTER(RotatingEventsShortcuts);
REGISTER(SalesShortcuts);
REGISTER(SeasonPassEventShortcuts);
REGISTER(StatisticsShortcuts);
REGISTER(TimeShortcuts);
REGISTER(UIShortcuts);

// Unlike the empty components above, this one holds injected services and two editable values, a
// manager's id and an amount of fragments. It exposes no methods.
class GeneratorManagersShortcuts : public Component {
public:
    static void Describe(Type<GeneratorManagersShortcuts>& type);

private:
    Inject<IGeneratorManagersSystem> _generatorManagersSystem;
    Inject<GeneratorManagersUseCases> _generatorManagersUseCases;
    Inject<IBonusesSystem> _bonusesSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<MarketGameStaticModel> _gameStaticModel;
    // Empty until somebody enters an id.
    std::string managerId;
    int fragmentsAmount = 10;
};

// Members are named here one by one, so a service or value added to the class has to be added to
// INJECT or FIELDS too. There is no METHODS line, as the class has no handles to list.
DESCRIBE(GeneratorManagersShortcuts) {
    INJECT(_generatorManagersSystem, _generatorManagersUseCases, _bonusesSystem, _marketSystem, _gameStaticModel);
    FIELDS(managerId, fragmentsAmount);
}

} // namespace game
