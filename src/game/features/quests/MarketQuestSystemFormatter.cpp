/*
 * Fills the placeholders in a quest's template with the ids of the park's rides and evolution. A
 * new quest gets the rides of the player's latest island outside the event, while a dealt one gets
 * the ride that its statistic already names. Both ways work on a copy and leave the template as it
 * was. The park must be loaded, since its island and evolution are read without a check.
 */
#include "game/features/quests/MarketQuestSystemFormatter.h"

#include "engine/core/JsonMapper.h"
#include "game/features/quests/MarketQuestStaticModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/MarketEvolutionModel.h"

namespace game {

namespace {

/// Stands for the id of the park's present evolution, whose statistics start afresh with it.
constexpr const char* EvolutionPlaceholder = "<evolution>";

/// Where a "<ride:2>" stands in a text.
struct Placeholder {
    // In "a_<ride:12>_b" begin is 2, end is 11, just past the bracket, and digits is "12".
    size_t begin;
    size_t end;
    std::string digits;
};

std::optional<Placeholder> FindPlaceholder(const std::string& text, size_t from) {
    constexpr std::string_view Opening = "<ride:";
    for (size_t begin = text.find(Opening, from); begin != text.npos; begin = text.find(Opening, begin + 1)) {
        const size_t digits = begin + Opening.size();
        const size_t closing = text.find_first_not_of("0123456789", digits);
        // At least one digit and the closing bracket are needed, so "<ride:>" is passed over and
        // the search goes on behind it.
        if (closing != text.npos && closing > digits && text[closing] == '>') {
            return Placeholder{begin, closing + 1, text.substr(digits, closing - digits)};
        }
    }
    return std::nullopt;
}

} // namespace

DESCRIBE(MarketQuestSystemFormatter) {
    INJECT(_marketSystem, _tables);
}

bool MarketQuestSystemFormatter::NeedsToFormatQuest(const MarketQuestStaticModel& quest) const {
    const std::string statistic = quest.GetParameter(0);
    return FindPlaceholder(statistic, 0) || statistic.ends_with(EvolutionPlaceholder);
}

Ref<MarketQuestStaticModel> MarketQuestSystemFormatter::FormatQuest(const MarketQuestStaticModel& quest) const {
    return Format(quest, [this](const std::string& text) { return FormatQuestField(text); });
}

Ref<MarketQuestStaticModel> MarketQuestSystemFormatter::FormatDealtQuest(const MarketQuestStaticModel& quest,
                                                                         const std::string& statistic) const {
    const std::string goal = quest.GetParameter(0);
    const std::optional<Placeholder> found = FindPlaceholder(goal, 0);
    if (!found || !statistic.starts_with(goal.substr(0, found->begin))) {
        return nullptr;
    }
    // For the goal "lvl_<ride:2>_<evolution>" in evolution "e1", the statistic "lvl_wheel_e1"
    // loses "lvl_" and "_e1", which leaves "wheel".
    const std::string ride = Replace(statistic.substr(found->begin), FormatQuestField(goal.substr(found->end)), "");
    // Guards against a wrong remainder: counted in an earlier evolution, the same statistic would
    // leave "wheel_e1", which is no ride.
    if (!_tables->GetGeneratorStaticModel(ride)) {
        return nullptr;
    }
    const std::string placeholder = goal.substr(found->begin, found->end - found->begin);
    return Format(quest, [&](const std::string& text) { return FormatQuestField(Replace(text, placeholder, ride)); });
}

Ref<MarketQuestStaticModel>
MarketQuestSystemFormatter::Format(const MarketQuestStaticModel& quest,
                                   const std::function<std::string(const std::string&)>& format) const {
    // The detour through JSON carries over every described field, so only those with placeholders
    // are set below.
    const auto copy = FromJson<Ref<MarketQuestStaticModel>>(WriteObject(quest));
    copy->goal_parameter = quest.goal_parameter.Select(format);
    copy->statisticsRequired = quest.statisticsRequired.Select(format);
    copy->icon = ToLower(format(quest.icon)); // As the rides' icons are named.
    copy->navigationId = format(quest.navigationId);
    copy->description = format(quest.description);
    return copy;
}

std::string MarketQuestSystemFormatter::FormatQuestField(const std::string& text) const {
    std::string formatted;
    size_t done = 0;
    while (const std::optional<Placeholder> found = FindPlaceholder(text, done)) {
        const std::optional<int> index = ParseInt(found->digits);
        formatted +=
            index ? text.substr(done, found->begin - done) + GetRideId(*index) : text.substr(done, found->end - done);
        done = found->end;
    }
    return Replace(formatted + text.substr(done), EvolutionPlaceholder, _marketSystem->CurrentEvolutionModel()->id);
}

std::string MarketQuestSystemFormatter::GetRideId(int index) const {
    const Ref<IslandModel> island = _marketSystem->GetIslandModel(_marketSystem->GetLastNonEventIslandUnlockedId());
    return island->GetShopIdByIndex(index, /*includePremium=*/false);
}

} // namespace game
