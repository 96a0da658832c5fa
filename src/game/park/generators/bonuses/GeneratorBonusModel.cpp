/*
 * Copies one bonus's entries out of a ride's per-level tables and reads them back at the ride's
 * current level. The copying happens once, in the constructor, so the provider's record must be
 * ready by then and later changes to it are not picked up. The level and the active state are
 * asked of the provider afresh on each call.
 */
#include "game/park/generators/bonuses/GeneratorBonusModel.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/park/generators/model/GeneratorStaticModel.h"

namespace game {

const IGeneratorBonusesProvider::Rows<std::string>& IGeneratorBonusesProvider::BonusesIdsByLevel() const {
    return BonusesRecord().bonuses_ids_by_level;
}

const IGeneratorBonusesProvider::Rows<float>& IGeneratorBonusesProvider::BonusesValuesByLevel() const {
    return BonusesRecord().bonuses_values_by_level;
}

const IGeneratorBonusesProvider::Rows<std::string>& IGeneratorBonusesProvider::BonusesScopesByLevel() const {
    return BonusesRecord().bonuses_scopes_by_level;
}

const IGeneratorBonusesProvider::Rows<std::string>& IGeneratorBonusesProvider::BonusesLocalOwnerByLevel() const {
    return BonusesRecord().bonuses_local_owner_by_level;
}

const Array<std::string>& IGeneratorBonusesProvider::BonusesLocalizationKeys() const {
    return BonusesRecord().bonuses_localization_by_level;
}

const Array<std::string>& IGeneratorBonusesProvider::BonusesIcons() const {
    return BonusesRecord().bonuses_icons_by_level;
}

GeneratorBonusModel::GeneratorBonusModel(IGeneratorBonusesProvider& provider, std::string id, int bonusIndex)
    : _provider(provider),
      _id(std::move(id)),
      _bonusIndex(bonusIndex),
      _localizationKey(ArrayUtils::SafeGet(provider.BonusesLocalizationKeys(), bonusIndex)),
      _icon(ArrayUtils::SafeGet(provider.BonusesIcons(), bonusIndex)) {
    FillValuesByLevel();
}

bool GeneratorBonusModel::IsBonusActive() const {
    return _provider->IsActive() && _provider->Level() > 0 && Value() != 0;
}

void GeneratorBonusModel::FillValuesByLevel() {
    for (int index = 0; index < _provider->BonusesValuesByLevel().Count(); ++index) {
        // Added even where the bonus is missing, to keep row 0 for level 1, row 1 for level 2 and
        // so on. A bonus at place 1 that first appears at level 2 has value 0 at level 1, which
        // IsBonusActive takes as inactive.
        Row& row = _rows.Add({});
        // Only the ids are checked for length, so the values, scopes and owners must be at least
        // as long as the ids in each row.
        if (_provider->BonusesIdsByLevel()[index].HasIndex(_bonusIndex)) {
            const bool isLocal = EqualsIgnoreCase(_provider->BonusesScopesByLevel()[index][_bonusIndex], "LOCAL");
            row.value = _provider->BonusesValuesByLevel()[index][_bonusIndex];
            row.scope = isLocal ? eBonusScope::LOCAL : eBonusScope::GLOBAL;
            row.localOwner = _provider->BonusesLocalOwnerByLevel()[index][_bonusIndex];
        }
    }
}

GeneratorBonusModel::Row GeneratorBonusModel::AtLevel(int level) const {
    return ArrayUtils::SafeGet(_rows, level - 1);
}

} // namespace game
