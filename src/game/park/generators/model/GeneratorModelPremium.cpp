/*
 * Models a generator whose unlocking and looks come from its premium record instead of from bought
 * levels. The market system judges and describes the record's requirements, while the premium
 * research system tells whether the research tied to its in-app id is active. Neither answer is
 * stored here, so each call reflects the current state of those systems.
 */
#include "game/park/generators/model/GeneratorModelPremium.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/features/figures/PremiumResearchSystem.h"
#include "game/park/generators/bonuses/IGeneratorBonusesService.h"
#include "game/park/market/MarketSystem.h"

namespace game {

GeneratorModelPremium::GeneratorModelPremium(const Ref<GeneratorStaticModelPremium>& staticModel,
                                             const Ref<IslandModel>& island)
    : GeneratorModelBase(staticModel, island), _record(staticModel) {}

int GeneratorModelPremium::FindIndexForLevel(int level) const {
    return IsAttractionRide() ? FindTierIndexForLevel(level) : 0;
}

std::string GeneratorModelPremium::CurrentLevelTemplate() const {
    // The stem is the first prefab entry, and the index follows it directly: "ride" with index 3
    // gives "ride3".
    return ArrayUtils::SafeGet(_record->visual_level_prefab, 0) + std::to_string(CurrentIndexTemplate());
}

int GeneratorModelPremium::CurrentIndexTemplate() const {
    const List<int>& templates = _record->visual_level_change;
    // A built ride shows the last entry whatever its level: {0, 2, 5} gives 5.
    return IsBuilt() ? ArrayUtils::SafeGet(templates, templates.Count() - 1) : 0;
}

void GeneratorModelPremium::SetBonusesService(const Ref<IGeneratorBonusesService>& service) {
    _bonusesService = service;
    // Called at once, so the service must not be empty.
    _bonusesService->RefreshBonuses();
}

bool GeneratorModelPremium::UserMeetRequirements() const {
    return _marketSystem->UserMeetRequirements(_record->requirement_parameters, _record->requirement_values);
}

std::string GeneratorModelPremium::GetRequirementsDescription() const {
    const List<std::string>& statistics = _record->requirement_parameters;
    const List<float>& values = _record->requirement_values;
    List<std::string> lines;
    // The two lists pair up by position, and entries beyond the shorter one are ignored.
    for (int index = 0; index < std::min(statistics.Count(), values.Count()); ++index) {
        if (std::string line = _marketSystem->GetStatisticDescription(statistics[index], values[index]);
            !line.empty()) {
            lines.Add(line);
        }
    }
    return Join(lines, "\n");
}

bool GeneratorModelPremium::IsGeneratorPremiumPurchased() const {
    const std::string& inAppId = _record->associated_in_app;
    // A record without an in-app id skips the lookup and counts as not purchased.
    const auto research = inAppId.empty() ? nullptr : _premiumResearchSystem->GetResearchStaticModelByInApp(inAppId);
    return research && _premiumResearchSystem->IsResearchActive(research->id);
}

} // namespace game
