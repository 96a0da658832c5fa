/*
 * Works out what a special client earns at a ride. GetPointsGenerated finds the ride and its
 * manager, takes the base points for the rarity, and lets ApplyPerks add the effect of the active
 * perks. The parts stay in the result beside the final sum, so a caller can show how it came
 * about.
 */
#include "game/features/managers_event/ManagersEventsPointsService.h"

#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/features/managers/eGeneratorManagerRarity.h"
#include "game/features/managers_event/ManagersEventStaticModel.h"
#include "game/features/managers_event/perks/GalvarPerkContextData.h"
#include "game/features/managers_event/perks/IPerksSystem.h"
#include "game/features/managers_event/perks/PerkBaseController.h"
#include "game/park/generators/controllers/GeneratorControllerBase.h"
#include "game/park/generators/manager/GeneratorManagerSubController.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/visitors/people/IPeopleController.h"
#include "game/park/visitors/people/PeopleSystem.h"

namespace game {

namespace {

/// A rarity beyond the table's end takes its last entry.
float BasePointsOf(const std::string& rarity, const List<int>& pointsByRarity) {
    // A rarity name that can't be parsed counts as COMMON.
    const auto index =
        static_cast<int>(ParseEnum<eGeneratorManagerRarity>(rarity).value_or(eGeneratorManagerRarity::COMMON));
    // With points 10, 20 and 30, rarity number 4 is cut to index 2 and earns 30. The empty table
    // is handled first, as the cut would otherwise give index -1.
    return pointsByRarity.IsEmpty() ? 0
                                    : static_cast<float>(pointsByRarity[std::min(index, pointsByRarity.Count() - 1)]);
}

} // namespace

DESCRIBE(ManagersEventsPointsService) {
    INJECT(_marketSystem, _peopleSystem, _perksSystem);
}

ManagerEventPointsData ManagersEventsPointsService::GetPointsGenerated(int visitorId, const std::string& zoneId,
                                                                       const IManagersEventStaticModel& event) const {
    const Ref<GeneratorControllerBase> ride = _marketSystem->FindController(zoneId);
    if (!ride || !ride->Manager() || !ride->Manager()->HasManagerUnlocked()) {
        // This empty result carries client id 0, not the visitor's id.
        return {};
    }
    const auto context = New<GalvarPerkContextData>(_peopleSystem->GetControllerFor(visitorId),
                                                    ride->Manager()->ManagerController(), ride);
    auto points = ManagerEventPointsData::Plain(BasePointsOf(context->Rarity(), event.PointsPerClient()), visitorId);
    ApplyPerks(points, *context);
    return points;
}

// Sums first, multiplies next, and adds the extra points last so that no multiplier touches them.
// With 10 base points, 5 from perks, multipliers 1.5 and 2 and 3 extra points, the result is (10 +
// 5) * 1.5 * 2 + 3 = 48.
void ManagersEventsPointsService::ApplyPerks(ManagerEventPointsData& points, const IPerkContextData& context) const {
    float joinedMultiplier = 0;
    for (const Ref<IPerkController>& perk : _perksSystem->ActivePerks()) {
        points.BasePerkPoints += perk->GetBasePerkPoints(context);
        points.ExtraPoints += perk->GetExtraPoints(context);
        // Joined multipliers are added to each other, not multiplied: 0.5 and 0.75 make a single
        // factor of 1.25.
        joinedMultiplier += perk->GetJoinedMultiplier(context);
        if (const float multiplier = perk->GetMultiplier(context); multiplier > 1) {
            points.Multipliers.Add(multiplier);
        }
    }
    // The sum starts at 0, so without this check a lack of joined perks would wipe out the points.
    // A sum of 1 or less is dropped.
    if (joinedMultiplier > 1) {
        points.Multipliers.Insert(0, joinedMultiplier);
    }

    points.FinalPoints = points.BasePoints + points.BasePerkPoints;
    for (const float multiplier : points.Multipliers) {
        points.FinalPoints *= multiplier;
    }
    points.FinalPoints += points.ExtraPoints;
}

} // namespace game
