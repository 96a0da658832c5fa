/*
 * Packs an old save's boosters into one JSON object, quantities keyed by model id, as the call's
 * "data" parameter.
 */
#include "game/features/boosters/drafts/CallConvertBoostersToItems.h"

namespace game {

void CallConvertBoostersToItems::SetData(const List<DraftBoosterPersistentModel>& boosters) {
    Json quantities = Json::MakeObject();
    for (const DraftBoosterPersistentModel& booster : boosters) {
        quantities.Set(booster.modelId, booster.quantity);
    }
    AddParameter("data", quantities.ToString());
}

} // namespace game
