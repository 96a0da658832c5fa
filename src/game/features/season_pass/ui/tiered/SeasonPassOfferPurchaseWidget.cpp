/*
 * Presents the pass's current offer with its picture, text, prices and countdown, and passes a
 * purchase on to the listener. The model reads the available offer afresh on each call, while the
 * widget remembers the id it last displayed. Comparing the two on each tick and each click reveals
 * an offer that has appeared, ended or been replaced. The model's getters use the offer without
 * checking it, so the widget consults ShouldShow before calling them.
 */
#include "game/features/season_pass/ui/tiered/SeasonPassOfferPurchaseWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/CurrencyConversor.h"
#include "game/features/season_pass/SeasonPassOfferController.h"
#include "game/features/season_pass/ui/SeasonPassMenuBase.h"
#include "game/features/season_pass/ui/SeasonPassUISettings.h"
#include "game/features/store/ui/IInAppsUIService.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(SeasonPassOfferPurchaseWidgetUIModel) {
    INJECT(_inAppsUIService, _settings);
}

DESCRIBE(SeasonPassOfferPurchaseWidget) {
    FIELDS(_offerImage, _descriptionLabel, _priceLabels, _timedPriceLabel, _offLabel, _timeLeftLabel);
    OPTIONAL_FIELDS(_normalContent, _timedContent);
    PARTS(_buyButton);
}

std::string SeasonPassOfferPurchaseWidgetUIModel::OfferInAppId() const {
    return _pass->GetAvailableOffer()->GetInAppId();
}

Ref<Sprite> SeasonPassOfferPurchaseWidgetUIModel::OfferIcon() const {
    const SeasonPassMenuOfferUISettings& icons = *_settings->seasonPassMenuOfferUISettings;
    return IsEndOffer() ? icons.endOfferIcon : icons.engagedOfferIcon;
}

std::string SeasonPassOfferPurchaseWidgetUIModel::Description() const {
    return Localization::Get(IsEndOffer() ? "UI_SEASON_PASS_OFFER_PURCHASE_END"
                                          : "UI_SEASON_PASS_OFFER_PURCHASE_ENGAGED");
}

std::string SeasonPassOfferPurchaseWidgetUIModel::Price() const {
    // The store's price already includes the discount, so the usual price is worked back from it:
    // 7.50 at a discount of 0.25 is 7.50 / 0.75 = 10. The discount must be below 1, or this
    // divides by zero.
    const float usual =
        _inAppsUIService->GetInAppPriceValue(OfferInAppId()) / (1 - _pass->GetAvailableOffer()->GetDiscount());
    return CurrencyConversor::ToString(_inAppsUIService->GetInAppCurrencyCode(OfferInAppId()), usual,
                                       /*showDecimals=*/false);
}

// The price as the store words it, whereas Price builds its own text without decimals.
std::string SeasonPassOfferPurchaseWidgetUIModel::TimedPrice() const {
    return _inAppsUIService->GetInAppPrice(OfferInAppId());
}

float SeasonPassOfferPurchaseWidgetUIModel::OffValue() const {
    // The discount is a fraction, so 0.25 becomes 25.
    return _pass->GetAvailableOffer()->GetDiscount() * 100;
}

int SeasonPassOfferPurchaseWidgetUIModel::TimeLeft() const {
    return _pass->GetAvailableOffer()->GetRemainingActiveTime();
}

bool SeasonPassOfferPurchaseWidgetUIModel::IsEndOffer() const {
    // The kind of offer is told by comparing controllers, and it selects both the icon and the
    // description.
    return _pass->GetAvailableOffer() == _pass->GetEndOfferController();
}

void SeasonPassOfferPurchaseWidget::SubscribeToEventsInternal() {
    const auto buy = [this] {
        // If the offer changed since the last refresh, the click only updates the display. The
        // player thus never starts a purchase other than the one on screen.
        if (HasOfferChanged()) {
            Refresh();
        } else if (!_shownInAppId.empty()) {
            _listener->OnPurchaseOfferButtonClicked(_shownInAppId);
        }
    };
    Listen(_buyButton->onClick, {this, buy});
}

bool SeasonPassOfferPurchaseWidget::HasOfferChanged() const {
    // No visible offer counts as an empty id, so appearing and disappearing are detected as well
    // as a change of product.
    return _shownInAppId != (_model->ShouldShow() ? _model->OfferInAppId() : "");
}

void SeasonPassOfferPurchaseWidget::RefreshInternal() {
    // Stored before the early return, so that hiding is remembered too; otherwise HasOfferChanged
    // would stay true and each tick would refresh again.
    _shownInAppId = _model->ShouldShow() ? _model->OfferInAppId() : "";
    GetNode().SetActive(_model->ShouldShow());
    if (!_model->ShouldShow()) {
        return;
    }
    _offerImage->SetSprite(_model->OfferIcon());
    _descriptionLabel->SetText(_model->Description());
    _timeLeftLabel->SetText(ToPassTime(_model->TimeLeft()));
    RefreshPrices();
}

void SeasonPassOfferPurchaseWidget::TickInternal(float deltaTime) {
    if (HasOfferChanged()) {
        Refresh();
    } else if (_model->ShouldShow()) {
        // With the same offer on screen, only the countdown is rewritten; the prices wait for a
        // refresh.
        _timeLeftLabel->SetText(ToPassTime(_model->TimeLeft()));
    }
}

void SeasonPassOfferPurchaseWidget::RefreshPrices() {
    for (const Ref<Label>& label : _priceLabels) {
        label->SetText(_model->Price());
    }
    _timedPriceLabel->SetText(_model->TimedPrice());
    _offLabel->SetText(NumberUtils::ToReadableValue(_model->OffValue()));
    // The two content nodes are optional, so a layout may leave out either one. Where both exist,
    // exactly one is active.
    if (_normalContent) {
        _normalContent->SetActive(!_model->IsDiscountActive());
    }
    if (_timedContent) {
        _timedContent->SetActive(_model->IsDiscountActive());
    }
}

} // namespace game
