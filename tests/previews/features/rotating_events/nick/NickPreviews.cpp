/*
 * Lists invalidNicks as the nick menu model's described field.
 */
#include "previews/features/rotating_events/nick/NickPreviews.h"

namespace game {

DESCRIBE(TestNickMenuUIModel) {
    FIELDS(invalidNicks);
}

} // namespace game
