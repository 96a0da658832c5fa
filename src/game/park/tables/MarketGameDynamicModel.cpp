/*
 * Ties the server's reply to the player's tables and answers lookups in them. Most keys fill a
 * table directly, while the rotating event passes through a reader of its own that can skip it.
 * The lookups only read, and give a null Ref when nothing matches.
 */
#include "game/park/tables/MarketGameDynamicModel.h"

#include "game/base/data/items/ItemDynamicModel.h"
#include "game/features/figures/PremiumResearchStaticModel.h"
#include "game/features/legendary_rides/tokens/TokenEntityDynamicModel.h"
#include "game/features/quests/MarketQuestDynamicModel.h"
#include "game/features/quests/ServerTimerDynamicModel.h"
#include "game/features/rotating_events/RotatingEventDynamicModel.h"
#include "game/features/season_pass/SeasonPassEventDynamicModel.h"
#include "game/features/weekday_events/WeekdayEventGameDynamicModel.h"

namespace game {

DESCRIBE(MarketGameDynamicModel) {
    FIELDS(premiumResearches, timers, seasonPasses);
    FIELD_AS(weekdayEvents, "scheduledEvents");
    FIELD_AS(TokenEntities, "tokenEntities");
    // Goes through a method because a null under this key must not reach the member.
    type.Property("rotatingEvent", nullptr, &MarketGameDynamicModel::ReadRotatingEvent);
}

MarketGameDynamicModel::MarketGameDynamicModel() {
    // This table is inherited, so the game's own quest type is named here, before any reply is
    // read into it.
    quests.Holds<MarketQuestDynamicModel>();
}

MarketGameDynamicModel::~MarketGameDynamicModel() = default;

Ref<PremiumResearchDynamicModel> MarketGameDynamicModel::GetPremiumResearch(const std::string& id) const {
    return premiumResearches.GetOr(id);
}

Ref<SeasonPassEventDynamicModel> MarketGameDynamicModel::GetSeasonPassEvent(const std::string& id) const {
    return seasonPasses.GetOr(id);
}

Ref<ServerTimerDynamicModel> MarketGameDynamicModel::GetTimer(const std::string& id) const {
    return timers.GetOr(id);
}

Ref<ItemDynamicModel> MarketGameDynamicModel::GetItemByTemplateId(const std::string& templateId) const {
    // Used-up items are passed over: with quantities 0 and 3 for one template, the second item is
    // returned.
    return items.Values().FindOrDefault(
        [&](const auto& item) { return item->templateId == templateId && item->quantity > 0; });
}

void MarketGameDynamicModel::ReadRotatingEvent(const Json& json) {
    // A null leaves the event of an earlier reply in place. Any other value replaces the whole
    // Ref, and fakeRotatingEvent is not touched in either case.
    if (!json.IsNull()) {
        rotatingEvent = FromJson<Ref<RotatingEventDynamicModel>>(json);
    }
}

} // namespace game
