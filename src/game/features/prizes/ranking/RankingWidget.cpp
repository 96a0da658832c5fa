/*
 * Fills a ranking row from its model and configures rows as a pool spawns them. The pool picks the
 * template by the name of the row's rank, then gives the spawned row its prize listener and two
 * display switches. A refresh writes the labels, passes the prizes to the row's nested pool and
 * switches the local user's decorations.
 */
#include "game/features/prizes/ranking/RankingWidget.h"

#include "engine/ui/RectTransform.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/format/NumberExtensions.h"
#include "game/ui/animations/UIVisibilityAnimationBase.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(RankingWidget) {
    FIELDS(_sceneObjectType);
    OPTIONAL_FIELDS(_positionLabel, _userNameLabel, _pointsLabel, _arrows, _backgroundFlash, _visibilityAnimation);
    PARTS(_prizesPool);
}

DESCRIBE(RankingWidgetPool) {
    FIELDS(_highlightLocalUser, _showFinalScore);
}

// Pairs with GetSceneObjectType in the pool: both take EnumName of a rank, so a GOLD row asks for
// the first entry here. A rank added to the enum is not listed until it is added here too.
List<std::string> RankingWidget::GetSceneObjectTypes() {
    using enum eRankingRank;
    return {EnumName(GOLD), EnumName(SILVER), EnumName(BRONZE), EnumName(IRON), EnumName(STANDARD)};
}

void RankingWidget::SetPrizeListener(const Ref<IRankingPrizeWidgetEventsListener>& listener) {
    _prizesPool->SetListener(listener);
}

Ref<RectTransform> RankingWidget::RectTransf() const {
    return GetNode().GetComponent<RectTransform>();
}

void RankingWidget::InitializeInternal() {
    if (_visibilityAnimation) {
        _visibilityAnimation->Initialize();
    }
}

void RankingWidget::DisposeInternal() {
    if (_visibilityAnimation) {
        _visibilityAnimation->Dispose();
    }
}

void RankingWidget::RefreshInternal() {
    if (_userNameLabel) {
        _userNameLabel->SetText(_model->UserName());
    }
    if (_positionLabel) {
        _positionLabel->SetText(ToDotSeparated(_model->Position()));
    }
    if (_pointsLabel) {
        _pointsLabel->SetText(
            NumberUtils::ToReadableValueNoDecimals(ShowFinalScore ? _model->FinalPoints() : _model->Points()));
    }
    _prizesPool->ShowWidgets(_model->Prizes());
    // Active is set both ways, so a row that is reused for another participant loses the
    // decorations it had for the local user.
    for (const Ref<Node>& highlight : {_arrows, _backgroundFlash}) {
        if (highlight) {
            highlight->SetActive(HighlightLocalUser && _model->IsLocalUser());
        }
    }
}

void RankingWidgetPool::SetListeners(const Ref<IRankingWidgetEventsListener>& listener,
                                     const Ref<IRankingPrizeWidgetEventsListener>& prizeListener) {
    SetListener(listener);
    _prizeListener = prizeListener;
}

std::string RankingWidgetPool::GetSceneObjectType(const Ref<IRankingWidgetUIModel>& row) const {
    return EnumName(row->Rank());
}

void RankingWidgetPool::SpawnWidgetInternal(RankingWidget& spawnedWidget) {
    WidgetMultiTypePool::SpawnWidgetInternal(spawnedWidget);
    // The row does not keep the listener but forwards it to its own prize pool, which must
    // therefore already be in place.
    spawnedWidget.SetPrizeListener(_prizeListener);
    // These are plain fields that RefreshInternal reads, so a change to them shows only after a
    // refresh.
    spawnedWidget.HighlightLocalUser = _highlightLocalUser;
    spawnedWidget.ShowFinalScore = _showFinalScore;
}

} // namespace game
