/*
 * Describes the access widget model's fields, with the icon as the optional one, and defines its
 * icon getter.
 */
#include "previews/features/season_pass/ui/SeasonPassAccessPreviews.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

DESCRIBE(TestSeasonPassAccessWidgetUIModel) {
    FIELDS(timeLeft);
    OPTIONAL_FIELDS(icon);
}

Ref<Sprite> TestSeasonPassAccessWidgetUIModel::Icon() const {
    return icon;
}

} // namespace game
