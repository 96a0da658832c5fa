/*
 * Makes a ranking prize pressable: clicks, presses and releases of its button go to a listener,
 * and a press also changes the alpha of the highlighted groups until the release. The pool hands
 * its own listener to the widgets it spawns.
 */
#include "game/features/prizes/ranking/RankingPrizeWidget.h"

#include "engine/ui/CanvasGroup.h"
#include "engine/ui/graphics/Image.h"
#include "game/ui/buttons/GalvoraButton.h"

namespace game {

DESCRIBE(RankingPrizeWidget) {
    FIELDS(_highlightedAlpha, _highlightedCanvasGroups);
    PARTS(_button);
}

REGISTER(RankingPrizeWidgetPool);

void RankingPrizeWidget::SubscribeToEventsInternal() {
    Listen(_button->onClick,
           {this, [this] { Report(&IRankingPrizeWidgetEventsListener::OnRankingPrizeButtonClicked); }});
    Listen(_button->onClickStarted, {this, &RankingPrizeWidget::OnPressed});
    Listen(_button->onClickReleasedImmediately, {this, &RankingPrizeWidget::OnReleased});
}

void RankingPrizeWidget::RefreshRewardIcon() {
    // The image is optional, and a prize without one is left as it is.
    if (_prizeImage) {
        _prizeImage->SetSprite(_model->SmallIcon());
    }
}

// Takes the listener's method as a pointer to member, so one null check serves the three events.
// Without a listener the highlight still works.
void RankingPrizeWidget::Report(void (IRankingPrizeWidgetEventsListener::*what)(PrizeWidget&)) {
    if (_listener) {
        ((*_listener).*what)(*this);
    }
}

void RankingPrizeWidget::OnPressed() {
    Report(&IRankingPrizeWidgetEventsListener::OnRankingPrizeButtonClickStarted);
    SetHighlighted(true);
}

void RankingPrizeWidget::OnReleased() {
    Report(&IRankingPrizeWidgetEventsListener::OnRankingPrizeButtonClickReleased);
    SetHighlighted(false);
}

void RankingPrizeWidget::SetHighlighted(bool isHighlighted) {
    for (const Ref<CanvasGroup>& group : _highlightedCanvasGroups) {
        group->SetAlpha(isHighlighted ? _highlightedAlpha : 1);
    }
}

void RankingPrizeWidgetPool::SpawnWidgetInternal(PrizeWidget& spawnedWidget) {
    // Spawned widgets of another type fail the cast and get no listener.
    if (const Ref<RankingPrizeWidget> prize = Ref<PrizeWidget>(spawnedWidget).As<RankingPrizeWidget>()) {
        prize->SetListener(_prizeListener);
    }
}

} // namespace game
