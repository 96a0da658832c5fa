/*
 * Fills a season sale's banner from its model and reports clicks on its button to the listener. A
 * refresh writes the countdown and the discount, while a tick rewrites the countdown alone.
 */
#include "game/features/shop/ui/offers/SeasonalSaleShopOfferWidget.h"

#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/offers/ui/OfferMenus.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(SeasonalSaleShopOfferWidget) {
    FIELDS(_seasonSaleId, _timeLeftLabel, _offValueLabel);
    PARTS(_button);
    OPTIONAL_PARTS(_patterns);
}

void SeasonalSaleShopOfferWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, [this] { _listener->OnSeasonalSaleShopOfferButtonClicked(); }});
}

void SeasonalSaleShopOfferWidget::RefreshInternal() {
    _timeLeftLabel->SetText(ToCountdown(_model->TimeLeft()));
    _offValueLabel->SetText(FormatOffValue(_model->OffValue()));
}

// Asks the model again instead of subtracting deltaTime, so the label can't drift from the sale's
// own remaining time.
void SeasonalSaleShopOfferWidget::TickInternal(float deltaTime) {
    _timeLeftLabel->SetText(ToCountdown(_model->TimeLeft()));
}

REGISTER(SeasonalSaleShopOfferWidgetPool);

} // namespace game
