/*
 * Turns a ride's bonus tables into entries of the park's bonus system. The constructor makes one
 * model for each bonus; RefreshBonuses then grants or withdraws each according to the ride's state
 * at that moment. The scope at the current level decides whether the entry is global or belongs to
 * one ride.
 */
#include "game/park/generators/bonuses/GeneratorBonusesService.h"

#include "game/park/bonuses/IBonusesSystem.h"
#include "game/park/market/MarketSystem.h"

namespace game {

DESCRIBE(GeneratorBonusesService) {
    INJECT(_bonusesSystem, _marketSystem);
}

GeneratorBonusesService::GeneratorBonusesService(IGeneratorBonusesProvider& provider) {
    for (const List<std::string>& ids : provider.BonusesIdsByLevel()) {
        for (int place = 0; place < ids.Count(); ++place) {
            const std::string key = ids[place] + "_" + std::to_string(place);
            // A bonus comes up again in the rows of later levels, but its one model already holds
            // all levels. Rows of [SPEED] and [SPEED, PROFIT] give SPEED_0 and PROFIT_1.
            if (!_bonuses.Contains(key)) {
                _bonuses.Add(key, New<GeneratorBonusModel>(provider, ids[place], place));
            }
        }
    }
}

void GeneratorBonusesService::RefreshBonuses() {
    for (const Ref<GeneratorBonusModel>& bonus : Bonuses()) {
        if (bonus->IsBonusActive()) {
            Grant(*bonus);
        } else {
            Withdraw(*bonus);
        }
    }
}

void GeneratorBonusesService::RemoveBonuses() {
    for (const Ref<GeneratorBonusModel>& bonus : Bonuses()) {
        Withdraw(*bonus);
    }
}

void GeneratorBonusesService::Grant(const GeneratorBonusModel& bonus) {
    if (bonus.Scope() == eBonusScope::GLOBAL) {
        _bonusesSystem->UpdateGlobalBonus(bonus.ID(), bonus.SourceId(), bonus.Value());
    } else if (const std::string owner = FindOwner(bonus); !owner.empty()) {
        _bonusesSystem->UpdateLocalBonus(owner, bonus.ID(), bonus.SourceId(), bonus.Value());
    }
}

void GeneratorBonusesService::Withdraw(const GeneratorBonusModel& bonus) {
    if (bonus.Scope() == eBonusScope::GLOBAL) {
        _bonusesSystem->RemoveGlobalBonus(bonus.ID(), bonus.SourceId());
    } else if (const std::string owner = FindOwner(bonus); !owner.empty()) {
        _bonusesSystem->RemoveLocalBonus(owner, bonus.ID(), bonus.SourceId());
    }
}

// The owner is a place among the rides of the current island, so the answer depends on which
// island that is. The default "NONE" is not a number and finds no ride, and such a bonus is
// neither granted nor withdrawn.
std::string GeneratorBonusesService::FindOwner(const GeneratorBonusModel& bonus) const {
    const std::optional<int> place = ParseInt(bonus.LocalOwner());
    return place ? _marketSystem->CurrentIslandModel()->GetShopIdByIndex(*place, false) : "";
}

DESCRIBE(GeneratorBonusesServiceFactory) {
    INJECT(_container);
}

Ref<IGeneratorBonusesService> GeneratorBonusesServiceFactory::Create(IGeneratorBonusesProvider& provider) {
    return _container->Create<GeneratorBonusesService>(provider);
}

} // namespace game
