/*
 * Finds the offer's picture in two steps on each call: the event service names the current reward,
 * then gives the small sprite for that id.
 */
#include "game/ui/hud/quests/QuestRotatingEventBoardWidgetUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/ui/events/rotating/IQuestRelatedRotatingEventUIService.h"

namespace game::ui {

DESCRIBE(QuestRotatingEventOfferWidgetUIModel) {
    INJECT(_eventUIService);
}

Ref<Sprite> QuestRotatingEventOfferWidgetUIModel::EventIcon() const {
    return _eventUIService->GetEventRideSmallSprite(_eventUIService->GetCurrentEventRewardId());
}

} // namespace game::ui
