/*
 * Turns an article's static data into the values and readable texts that the shop shows. The
 * article's amount is its price, while the quantity it gives stands in currencies_amount.
 */
#include "game/features/shop/InGameUIModel.h"

#include "engine/render/sprites/Sprite.h"
#include "game/features/store/GalvoraInGameStaticModel.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

std::string InGameUIModel::Id() const {
    return _article->id;
}

Ref<Sprite> InGameUIModel::Icon() const {
    return Sprite::FindOrReport(_article->icon);
}

std::string InGameUIModel::Amount() const {
    // Only the first amount is shown. An empty array gives 0, so First isn't called on it.
    const Array<int>& amounts = _article->currencies_amount;
    return NumberUtils::ToReadableValue(amounts.IsEmpty() ? 0 : amounts.First());
}

std::string InGameUIModel::Price() const {
    return NumberUtils::ToReadableValue(_article->amount);
}

std::string InGameUIModel::Item() const {
    return _article->item;
}

// The same number as in Price, but unformatted, for callers that have to calculate with it.
int InGameUIModel::PriceAmount() const {
    return _article->amount;
}

} // namespace game
