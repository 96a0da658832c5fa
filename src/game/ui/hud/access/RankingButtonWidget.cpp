/*
 * Shows the player's place in the event's ranking and passes clicks on to a listener. The place is
 * read through the model at each refresh and not stored here.
 */
#include "game/ui/hud/access/RankingButtonWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/ui/graphics/Label.h"
#include "game/events/rotating/RotatingEventsService.h"
#include "game/minigames/ranking/IFakeRankingSystem.h"
#include "game/ui/core/buttons/MarketButton.h"

namespace game::ui {

DESCRIBE(RankingButtonWidgetUIModel) {
    INJECT(_rotatingEventsService);
}

DESCRIBE(RankingButtonWidget) {
    FIELDS(_positionLabel, _button);
}

int RankingButtonWidgetUIModel::LocalPosition() const {
    // The ranking controller is asked only during a quest event; at other times the label reads
    // "#0".
    return _rotatingEventsService->IsQuestEvent() ? _rotatingEventsService->rankingController()->GetLocalUserPosition()
                                                  : 0;
}

void RankingButtonWidget::SubscribeToEventsInternal() {
    // The listener is looked up at the click, so one that is set after subscribing still gets it.
    _button->onClick.Add({this, [this] { _listener->OnRankingButtonClicked(); }});
}

void RankingButtonWidget::UnSubscribeToEventsInternal() {
    _button->onClick.Clear();
}

void RankingButtonWidget::RefreshInternal() {
    _positionLabel->SetText(Format("#{0}", _model->LocalPosition()));
}

} // namespace game::ui
