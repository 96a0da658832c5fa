#include "game/park/tables/MarketGameDynamicModel.h"

#include "game/data/items/ItemDynamicModel.h"
#include "game/events/rotating/RotatingEventDynamicModel.h"
#include "game/events/season_pass/SeasonPassEventDynamicModel.h"
#include "game/modules/progression/token_entities/TokenEntityDynamicModel.h"
#include "game/modules/shared/tables/WeekdayEventGameDynamicModel.h"
#include "game/park/generators/research/PremiumResearchStaticModel.h"
#include "game/quests/market/MarketQuestDynamicModel.h"
#include "game/quests/market/ServerTimerDynamicModel.h"

namespace game::park {

DESCRIBE(MarketGameDynamicModel) {
    FIELDS(premiumResearches, timers, seasonPasses);
    FIELD_AS(weekdayEvents, "scheduledEvents");
    FIELD_AS(TokenEntities, "tokenEntities");
    type.Property("rotatingEvent", nullptr, &MarketGameDynamicModel::ReadRotatingEvent);
}

MarketGameDynamicModel::MarketGameDynamicModel() {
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
    return items.Values().FindOrDefault(
        [&](const auto& item) { return item->templateId == templateId && item->quantity > 0; });
}

void MarketGameDynamicModel::ReadRotatingEvent(const Json& json) {
    if (!json.IsNull()) {
        rotatingEvent = FromJson<Ref<RotatingEventDynamicModel>>(json);
    }
}

} // namespace game::park
