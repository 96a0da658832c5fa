/*
 * Fades the page of figures in and out and keeps its summary current. The cards are filled once
 * per showing by BeginShow, while each second of the server repeats only Refresh.
 */
#include "game/park/ui/office/OfficeManagerStatsTab.h"

#include "engine/tween/Tweens.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/ui/office/OfficeManagerStatsProductsList.h"
#include "game/park/ui/office/OfficeManagerStatsSummary.h"

namespace game {

DESCRIBE(OfficeManagerStatsTab) {
    FIELDS(_summary, _productsList);
}

Sequence OfficeManagerStatsTab::ShowAnimated(float duration) {
    // Sets the rating right away, without waiting for the sequence to reach BeginShow.
    RefreshRating();
    return NewTabSequence()
        .AppendCallback({this, &OfficeManagerStatsTab::BeginShow})
        .Append(Tweens::Fade(*_canvasGroup, 1, duration));
}

Sequence OfficeManagerStatsTab::HideAnimated(float duration) {
    return NewTabSequence().Append(Tweens::Fade(*_canvasGroup, 0, duration));
}

void OfficeManagerStatsTab::BeginShow() {
    _productsList->Initialize();
    _productsList->Show(_marketSystem->Model());
    Refresh();
}

void OfficeManagerStatsTab::OnSecondElapsed() {
    const bool hasPark = static_cast<bool>(_marketSystem->parkingController()); // None while the island changes.
    // The page stays subscribed while it is hidden, so the seconds arrive then too and are
    // skipped.
    if (hasPark && GetNode().IsActiveInHierarchy()) {
        Refresh();
    }
}

void OfficeManagerStatsTab::Refresh() {
    _summary->Refresh();
    RefreshRating();
}

} // namespace game
