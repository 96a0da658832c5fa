/*
 * Gives the office's pages their shared life cycle, rating display and sequences. Initialize runs
 * the page's own setup and then subscribes it to the server's seconds, and Dispose undoes this.
 * Derived pages add their part through the Internal methods and OnSecondElapsed.
 */
#include "game/park/ui/office/OfficeManagerTab.h"

#include "engine/core/locale/Format.h"
#include "engine/tween/Tweens.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/controls/Slider.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/server/ServerTimeController.h"
#include "game/park/market/MarketSystem.h"
#include "game/ui/menus/Menu.h"

namespace game {
namespace {

constexpr float MaxRatingStars = 5;

} // namespace

DESCRIBE(OfficeManagerTab) {
    INJECT(_marketSystem, _messageBus);
    FIELDS(_canvasGroup, OnOperationPerformed);
    OPTIONAL_FIELDS(_ratingLabel, _ratingSlider);
}

void OfficeManagerTab::Initialize() {
    InitializeInternal();
    SubscribeToEvents();
}

void OfficeManagerTab::Dispose() {
    DisposeInternal();
    UnSubscribeToEvents();
}

void OfficeManagerTab::SubscribeToEvents() {
    // Drops an earlier subscription first, so that calling this twice does not deliver each second
    // twice.
    UnSubscribeToEvents();
    _messageBus->Subscribe<ServerTimeController::SecondElapsedEvent>({this, &OfficeManagerTab::OnSecondElapsed});
    SubscribeToEventsInternal();
    _isSubscribedToEvents = true;
}

void OfficeManagerTab::UnSubscribeToEvents() {
    // Makes repeated calls harmless, and lets SubscribeToEvents call this before there is any
    // subscription.
    if (!_isSubscribedToEvents) {
        return;
    }
    _messageBus->UnSubscribe<ServerTimeController::SecondElapsedEvent>({this, &OfficeManagerTab::OnSecondElapsed});
    UnSubscribeToEventsInternal();
    _isSubscribedToEvents = false;
}

Sequence OfficeManagerTab::NewTabSequence() const {
    return NewSequence().SetId(UIConstants::SequenceId).SetLink(*this);
}

void OfficeManagerTab::RefreshRating() const {
    const float rating = _marketSystem->GetGeneralRating();
    if (_ratingSlider) {
        // The slider takes a share of the greatest rating, so 4 stars give 0.8. Slider and label
        // are both optional, and a page may have either.
        _ratingSlider->SetValue(rating / MaxRatingStars);
    }
    if (_ratingLabel) {
        _ratingLabel->SetText(Format("{0:N1}", rating));
    }
}

} // namespace game
