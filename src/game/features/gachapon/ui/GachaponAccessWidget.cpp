/*
 * Feeds a HUD entry that shows the ticket count, the cap, the size of the next batch and a
 * countdown, and passes its click to a listener. The model stores no figures: it asks the services
 * at each call, so every draw reads fresh values. New data triggers a full refresh, while a tick
 * rewrites the countdown alone. The count, the icons and the visibility therefore wait for the
 * next refresh.
 */
#include "game/features/gachapon/ui/GachaponAccessWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/TimeExtensionsUtil.h"
#include "game/features/gachapon/IGachaponService.h"
#include "game/hud/IMainMenuUIService.h"
#include "game/park/currencies/eResource.h"
#include "game/ui/buttons/MarketButton.h"
#include "game/ui/resources/IResourcesUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(GachaponAccessUIModel) {
    INJECT(_gachaponService, _mainMenuUIService, _resourcesUIService);
}

DESCRIBE(GachaponAccessWidget) {
    FIELDS(_button, _ticketsLabel, _newTicketsAmountLabel, _timeLeftNewTicketsLabel, _maxTicketsColor, _hasTicketsIcon,
           _noTicketsIcon);
}

int GachaponAccessUIModel::CurrentTickets() const {
    // This is the amount synched with the cache, turned into a whole number. GachaponMenuModel
    // asks the currency service instead, so don't assume that both give the same figure at a given
    // moment.
    return ToInt(_resourcesUIService->GetResourceAmountSynchedWithCache(eResource::GACHAPON_TICKETS));
}

int GachaponAccessUIModel::MaxTickets() const {
    return _gachaponService->MaxGachaponTickets();
}

float GachaponAccessUIModel::TimeLeftNewTickets() const {
    return _gachaponService->TimeLeftTicketsGeneration();
}

int GachaponAccessUIModel::NewTicketsAmount() const {
    return _gachaponService->GachaponTicketsGeneratedNext();
}

bool GachaponAccessUIModel::ShouldBeVisible() const {
    return _mainMenuUIService->ShouldShowGachaponElements();
}

void GachaponAccessWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, [this] { _listener->OnGachaponAccessButtonClicked(); }});
}

void GachaponAccessWidget::SetDataInternal(const Ref<IGachaponAccessUIModel>& model) {
    Refresh();
}

void GachaponAccessWidget::TickInternal(float deltaTime) {
    RefreshTimeLeft();
}

void GachaponAccessWidget::RefreshInternal() {
    GetNode().SetActive(_model->ShouldBeVisible());
    // A hidden entry skips the rest, so its ticket count and icons keep their old state until a
    // refresh finds it visible again.
    if (!_model->ShouldBeVisible()) {
        return;
    }
    const int tickets = _model->CurrentTickets();
    // With 3 tickets and a cap of 10 this reads 3/10, where the slash and the cap take
    // _maxTicketsColor.
    _ticketsLabel->SetText(NumberUtils::ToReadableValue(tickets) +
                           Colored("/" + NumberUtils::ToReadableValue(_model->MaxTickets()), _maxTicketsColor));
    // The two conditions are opposites, so exactly one icon is active; zero counts as having none.
    _hasTicketsIcon->SetActive(tickets > 0);
    _noTicketsIcon->SetActive(tickets <= 0);
    _newTicketsAmountLabel->SetText(NumberUtils::ToReadableValueDelta(_model->NewTicketsAmount()));
    RefreshTimeLeft();
}

void GachaponAccessWidget::RefreshTimeLeft() {
    // No countdown runs at the cap or above it: 9 of 10 gives the time left, 10 of 10 the UI_MAX
    // text.
    _timeLeftNewTicketsLabel->SetText(_model->CurrentTickets() < _model->MaxTickets()
                                          ? ToCountdown(_model->TimeLeftNewTickets())
                                          : Localization::Get("UI_MAX"));
}

} // namespace game
