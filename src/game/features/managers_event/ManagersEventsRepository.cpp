/*
 * Looks up the row of a managers event in the static tables and wraps it in a model. Each
 * successful call makes a new wrapper, so callers should compare ids, not pointers.
 */
#include "game/features/managers_event/ManagersEventsRepository.h"

#include "game/features/managers_event/ManagersEventGameStaticModel.h"
#include "game/features/managers_event/ManagersEventStaticModel.h"
#include "game/park/tables/MarketGameStaticModel.h"

namespace game {

DESCRIBE(ManagersEventsRepository) {
    INJECT(_staticModel);
}

Ref<IManagersEventStaticModel> ManagersEventsRepository::GetManagersEventStaticModel(const std::string& eventId) const {
    const auto& table = _staticModel->managersEvents;
    const Ref<ManagersEventGameStaticModel> record = table.GetOr(eventId, table.GetOr(DEFAULT_KEY));
    return record ? New<ManagersEventStaticModel>(record) : nullptr;
}

} // namespace game
