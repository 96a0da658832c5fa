// The named numbers that quests, offers and unlock conditions read.

#include "engine/core/locale/Localization.h"
#include "game/base/frameworks/statistics/StatisticsSystem.h"
#include "game/features/evolution/ui/EvolutionUIService.h"
#include "game/features/quests/MarketQuestSystem.h"
#include "game/features/quests/QuestConstants.h"
#include "game/features/rotating_events/quests/IRotatingEventQuestsSystem.h"
#include "game/park/common/LanguageConstants.h"
#include "game/park/currencies/FiniteSum.h"
#include "game/park/market/MarketSystem.h"

namespace game {

namespace {

// Keeps named statistics in the market's model, tests requirements against them and words some of
// those requirements for the player. A write picks the name, with the event prefix on an event
// island, and then has both quest systems look again. A read takes the name just as it is given,
// so a caller who wants the event's number must ask with the prefix. The requirement checks all
// read through GetStatistic and differ in what they make of a missing number.
constexpr const char* REQUIREMENTS_DESC_TEMPLATE_ID = "UI_UNLOCK_TIER_REQUIREMENT";

/// What a condition takes a statistic to be that was never written, so that it counts as met.
constexpr double UnknownStatistic = std::numeric_limits<double>::max();

} // namespace

double MarketSystem::GetStatistic(const std::string& statName, double defaultValue) const {
    if (!_model) {
        return defaultValue;
    }
    // Find gives a pointer, so a stored 0 is told apart from a missing entry and still wins over
    // the server's value.
    if (const double* value = _model->statistics.Find(statName)) {
        return *value;
    }
    // The server's statistics are ints and an infinite default has no int form, so the lowest int
    // stands in for it.
    const int serverDefault = std::isinf(defaultValue) ? std::numeric_limits<int>::min() : ToInt(defaultValue);
    const int serverValue = _statisticsProvider->GetProgressValue(statName, serverDefault);
    // Getting the default back is read as having no value. The caller then receives the double it
    // passed, so 2.5 stays 2.5 and does not come back as an int.
    return serverValue == serverDefault ? defaultValue : serverValue;
}

void MarketSystem::SetStatistic(const std::string& statName, double absoluteValue, bool ignoreEvent) {
    _model->statistics.Set(GetWrittenStatisticName(statName, ignoreEvent), absoluteValue);
    RefreshQuestsProgress();
}

void MarketSystem::AddToStatistic(const std::string& statName, double newValue, bool ignoreEvent) {
    // This refers to the entry in the map itself, so the assignment below stores the sum.
    double& statistic = _model->statistics.GetOrAdd(GetWrittenStatisticName(statName, ignoreEvent));
    statistic = FiniteSum(statistic, newValue);
    RefreshQuestsProgress();
}

std::string MarketSystem::GetWrittenStatisticName(const std::string& statName, bool ignoreEvent) const {
    // On an event island "RIDES" is written as "EVENT_RIDES", and the plain entry stays as it was.
    // With ignoreEvent the plain name is used everywhere.
    return !ignoreEvent && IsCurrentIslandEventIsland() ? QuestConstants::EVENT_PREFIX + statName : statName;
}

// Must follow the write, as the quests read the new value. Each single write pays for both
// refreshes.
void MarketSystem::RefreshQuestsProgress() {
    _marketQuestSystem->RefreshActiveQuestsProgress();
    _rotatingEventQuestsSystem->RefreshQuestsProgress();
}

bool MarketSystem::UserMeetRequirements(const List<std::string>& requirements,
                                        const List<float>& requirementValues) const {
    // Entries without a partner in the other list are ignored, and empty lists count as met.
    for (int index = 0; index < std::min(requirements.Count(), requirementValues.Count()); ++index) {
        // A missing statistic reads as 0 here, so a positive requirement fails. The cast rounds
        // both sides alike: 0.1 as a float is slightly more than 0.1 as a double, and would
        // otherwise count as not reached.
        if (requirementValues[index] > static_cast<float>(GetStatistic(requirements[index]))) {
            return false;
        }
    }
    return true;
}

List<MarketSystem::ConditionModel> MarketSystem::GetPendingConditions(const List<std::string>& parameters,
                                                                      const List<float>& goals,
                                                                      const List<std::string>& navigationTypes,
                                                                      const List<std::string>& navigationIds) const {
    List<ConditionModel> pending;
    for (int index = 0; index < std::min(parameters.Count(), goals.Count()); ++index) {
        // Reaching the goal exactly is enough: 5 of 5 is not pending.
        if (GetStatistic(parameters[index], UnknownStatistic) < goals[index]) {
            // The navigation lists may be shorter than the goals. Such a condition is still
            // reported, with empty navigation.
            pending.Add({
                .ParameterId = parameters[index],
                .RequiredValue = goals[index],
                .NavigationType = navigationTypes.HasIndex(index) ? navigationTypes[index] : "",
                .NavigationId = navigationIds.HasIndex(index) ? navigationIds[index] : "",
            });
        }
    }
    return pending;
}

std::string MarketSystem::GetStatisticDescription(const std::string& statName, double defaultValue) const {
    for (std::string_view prefix : {QuestConstants::REACHLEVEL_PREFIX, QuestConstants::BUILD_PREFIX}) {
        if (statName.starts_with(prefix)) {
            const std::string ride = Localization::Get(statName.substr(prefix.size()), LanguageConstants::SHEET_SHOPS);
            // Here defaultValue is the number that the text asks for, not a fallback.
            return Localization::GetFormatted(REQUIREMENTS_DESC_TEMPLATE_ID, ride, defaultValue);
        }
    }
    // An empty island id yields the bare prefix, and what follows it in the statistic's name is
    // the island.
    const std::string evolutionPrefix = QuestConstants::GetReachEvolutionInIsland("");
    if (statName.starts_with(evolutionPrefix)) {
        const std::string island = ToLower(statName.substr(evolutionPrefix.size()));
        const Ref<IEvolutionUIService> names = _container->Resolve<IEvolutionUIService>();
        return Localization::GetFormatted(LanguageConstants::KEY_WORLD_EVOLUTION_LOCKED_FORMAT,
                                          names->GetEvolutionName(island, ToInt(defaultValue)),
                                          names->GetIslandName(island));
    }
    return {};
}

} // namespace game
