/*
 * Describes the access widget model, with minigameIcon as its optional field, and defines its icon
 * and tickets getters, which return the stored Refs.
 */
#include "previews/features/weekday_events/arcade/ArcadePreviews.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(TestArcadeAccessWidgetUIModel) {
    FIELDS(hasOnGoingEvent);
    OPTIONAL_FIELDS(minigameIcon);
}

Ref<Sprite> TestArcadeAccessWidgetUIModel::MinigameIcon() const {
    return minigameIcon;
}

Ref<TicketsTrackerWidgetUIModel> TestArcadeAccessWidgetUIModel::TicketsTracker() const {
    return ticketsTracker;
}

} // namespace game
