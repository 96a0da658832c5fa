/*
 * Carries the data of one offer, fixed when it is made, apart from the right to re-roll.
 */
#include "game/features/managers_event/perks/ui/EventPerkSelectionMenuUIModel.h"

#include "game/features/managers_event/perks/PerkSelectionService.h"
#include "game/features/managers_event/perks/ui/PerkCardWidgetModel.h"

namespace game {

DESCRIBE(EventPerkSelectionMenuUIModel) {
    INJECT(_perkSelection);
}

EventPerkSelectionMenuUIModel::EventPerkSelectionMenuUIModel(std::string eventId, std::string eventRewardId,
                                                             int eventGoal, List<Ref<IPerkCardWidgetModel>> perkModels)
    : _eventId(std::move(eventId)),
      _eventRewardId(std::move(eventRewardId)),
      _eventGoal(eventGoal),
      _perkModels(std::move(perkModels)) {}

bool EventPerkSelectionMenuUIModel::CanReRoll() const {
    // Asked anew at each call, so a menu refresh sees the present state and not that of the moment
    // when the model was built.
    return _perkSelection->CanReRoll();
}

} // namespace game
