/*
 * Shows what each level of a ride grants, one page per level. A refresh selects the page of the
 * current level, and the paginator reports page changes back to OnPageChanged. The first page is
 * filled at once. Later changes play a hide animation, swap the content, then play a show
 * animation, and the paginator stays locked in between.
 */
#include "game/features/legendary_rides/ui/older/TokenRideBonusesInfoWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/render/sprites/Sprite.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/legendary_rides/ui/SpecialRideBonusWidget.h"
#include "game/features/legendary_rides/ui/SpecialRideSkinWidget.h"
#include "game/features/rotating_events/ui/IQuestRelatedRotatingEventUIService.h"
#include "game/ui/utils/NumberUtils.h"

namespace game {

DESCRIBE(TokenRideBonusesInfoWidgetUIModel) {
    INJECT(_rotatingEventUIService);
}

List<Ref<ISpecialRideBonusUIModel>> TokenRideBonusesInfoWidgetUIModel::GetBonusModelsForLevel(int levelIndex) const {
    return _rotatingEventUIService->GetSpecialRideBonusUIModels(_ride->RideId(), levelIndex);
}

List<Ref<ISpecialRideSkinUIModel>> TokenRideBonusesInfoWidgetUIModel::GetSkinModelsForLevel(int levelIndex) const {
    // The flag asks for the skins of earlier levels too, and is false when only those of this
    // level are wanted.
    return _rotatingEventUIService->GetSpecialRideSkinUIModels(_ride->RideId(), levelIndex,
                                                               _skins == eSkins::UpToTheLevel);
}

DESCRIBE(TokenRideBonusesInfoWidget) {
    FIELDS(_tokenIcon, _lackingTokensTab, _lackingTokensLabel, _unlockedContent, _lockedContent, _lockInfoLabel);
    PARTS(_paginator, _bonusWidgetPool, _skinWidgetPool);
}

void TokenRideBonusesInfoWidget::InitializeInternal() {
    // The listener has to be known before RefreshInternal selects a page, because that
    // notification is what fills the page.
    _paginator->SetListener(this);
}

void TokenRideBonusesInfoWidget::RefreshInternal() {
    _sequence.Kill();
    // A stopped animation may have left the paginator locked, as its unlocking comes only at the
    // end of the show part.
    _paginator->SetInteractable(true);
    _paginator->ResetSelectedPage();
    _paginator->ShowPageIndicators(_model->TotalLevels());
    // Levels count from 1 and pages from 0, so level 3 opens page 2. A ride at level 0 would give
    // -1 and is held at page 0.
    _paginator->Select(std::max(_model->CurrentLevel() - 1, 0), /*notify=*/true);
}

void TokenRideBonusesInfoWidget::OnPageChanged(int newPageIndex, std::optional<int> prevPageIndex) {
    _sequence.Complete(Callbacks::Run);
    _pageIndex = newPageIndex;
    _paginator->Refresh();
    // With no previous page there is nothing to animate away, so the content is put in place
    // directly.
    if (!prevPageIndex) {
        FillPage();
        return;
    }

    // Going from page 1 to page 2 moves the widgets left, and going back moves them right.
    const bool isMovingLeft = *prevPageIndex < newPageIndex;
    _paginator->SetInteractable(false);
    _sequence =
        Chain(_bonusWidgetPool->PlayHideAnimation(isMovingLeft), _skinWidgetPool->PlayHideAnimation(isMovingLeft));
    // The old widgets must be gone before FillPage replaces them, so the second half waits for the
    // end of the hide animation.
    _sequence.OnComplete({this, [this, isMovingLeft] { ShowPage(isMovingLeft); }});
}

void TokenRideBonusesInfoWidget::ShowPage(bool isMovingLeft) {
    FillPage();
    // FillPage has just put the new widgets in place. They are hidden again so that the show
    // animation can bring them in.
    _bonusWidgetPool->HideWidgetsInstantly();
    _skinWidgetPool->HideWidgetsInstantly();
    _sequence =
        Chain(_bonusWidgetPool->PlayShowAnimation(isMovingLeft), _skinWidgetPool->PlayShowAnimation(isMovingLeft));
    _sequence.OnComplete({this, [this] { _paginator->SetInteractable(true); }});
}

Sequence TokenRideBonusesInfoWidget::Chain(const Sequence& bonuses, const Sequence& skins) const {
    // The total length less one widget's length is the moment the last bonus starts, and the skins
    // start one step after it. With 3 bonuses of 0.3 seconds that start 0.1 apart, the total is
    // 0.5, the last starts at 0.2 and the skins at 0.3.
    const float lastBonusStart = _bonusWidgetPool->ShowLength() - _bonusWidgetPool->WidgetShowLength();
    return NewSequence().Append(bonuses).Insert(lastBonusStart + _bonusWidgetPool->ShowFrecuency(), skins);
}

void TokenRideBonusesInfoWidget::FillPage() {
    _unlockedContent->SetActive(!IsPageLocked());
    _lockedContent->SetActive(IsPageLocked());
    _lockInfoLabel->SetText(Localization::GetFormatted("UI_BONUS_LEVEL_INFO_LOCKED_FORMAT", _pageIndex + 1));
    if (IsPageLocked()) {
        _bonusWidgetPool->DespawnWidgets();
        _skinWidgetPool->DespawnWidgets();
    } else {
        _bonusWidgetPool->ShowWidgets(_model->GetBonusModelsForLevel(_pageIndex));
        _skinWidgetPool->ShowWidgets(_model->GetSkinModelsForLevel(_pageIndex));
    }

    // The page whose index equals the current level is the next one to earn: at level 2 that is
    // page 2, which stands for level 3. Once the level equals the number of pages, no page shows
    // the tab.
    _lackingTokensTab->SetActive(_pageIndex == _model->CurrentLevel());
    _lackingTokensLabel->SetText(NumberUtils::ToReadableValue(_model->LackingTokens()));
    _tokenIcon->SetSprite(_model->TokenIcon());
}

} // namespace game
