/*
 * Makes the offer model fail loudly: reading the icon calls NotImplemented, which throws
 * std::logic_error, as the header's inline getters do.
 */
#include "previews/features/season_pass/ui/offers/SeasonPassOfferPreviews.h"

#include "engine/render/sprites/Sprite.h"

namespace game {

Ref<Sprite> TestSeasonPassOfferMenuUIModel::GetOfferIcon() const {
    // No return is needed, since NotImplemented is declared noreturn.
    NotImplemented();
}

void TestSeasonPassOfferMenuUIModel::NotImplemented() {
    throw std::logic_error("The preview of a season pass's offer is not implemented");
}

} // namespace game
