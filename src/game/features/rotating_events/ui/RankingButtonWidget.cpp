/*
 * Shows the player's ranking position as text such as "#3" and passes clicks to the listener. The
 * position is asked of the service at each refresh, so the label keeps its old text between
 * refreshes.
 */
#include "game/features/rotating_events/ui/RankingButtonWidget.h"

#include "engine/core/locale/Format.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/rotating_events/RotatingEventsService.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/ui/buttons/MarketButton.h"

namespace game {

DESCRIBE(RankingButtonWidgetUIModel) {
    INJECT(_rotatingEventsService);
}

DESCRIBE(RankingButtonWidget) {
    FIELDS(_positionLabel, _button);
}

int RankingButtonWidgetUIModel::LocalPosition() const {
    const Ref<IFakeRankingController> ranking = _rotatingEventsService->rankingController();
    // A quest event alone is not enough: without a ranking controller the result is also 0, which
    // the label shows as "#0".
    return _rotatingEventsService->IsQuestEvent() && ranking ? ranking->Model()->GetLocalUserPosition() : 0;
}

void RankingButtonWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick, {this, [this] { _listener->OnRankingButtonClicked(); }});
}

void RankingButtonWidget::RefreshInternal() {
    _positionLabel->SetText(Format("#{0}", _model->LocalPosition()));
}

} // namespace game
