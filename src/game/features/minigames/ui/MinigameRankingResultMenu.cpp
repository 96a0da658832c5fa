/*
 * Shows the final place in a minigame's ranking as a popup. The caller hands over the minigame's
 * id first, then shows the menu. Before it appears, the menu asks its service for a model of that
 * id and fills the widgets from it, and once it is up the background flashes. Closing it claims
 * the rewards if there are some.
 */
#include "game/features/minigames/ui/MinigameRankingResultMenu.h"

#include "engine/animation/Animator.h"
#include "engine/core/locale/Localization.h"
#include "engine/ui/graphics/Image.h"
#include "engine/ui/graphics/Label.h"
#include "game/features/minigames/ui/MinigameRankingResultMenuUIService.h"
#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/ui/GalvoraUISystem.h"
#include "game/ui/utils/Parallax.h"

namespace game {

DESCRIBE(MinigameRankingResultMenu) {
    INJECT(_menuService);
    FIELDS(_gradientImage, _trophyImage, _minigameIcon, _minigameIllustrationImage, _minigameNameLabel,
           _rankingResultInfoLabel, _victoryVisual, _backgroundAnimator);
    PARTS(_pattern, _rankingPositionWidget);
}

void MinigameRankingResultMenu::Refresh() {
    // Fetched once, so the row widget and the position in the text below come from the same model.
    const Ref<IRankingWidgetUIModel> row = _model->RankingPositionModel();
    // Both formats get the position as their argument, so either translation can name the place.
    const char* resultKey =
        _model->HasRewards() ? "UI_RANKING_RESULT_PRIZE_FORMAT" : "UI_RANKING_RESULT_NO_PRIZE_FORMAT";
    _gradientImage->SetSprite(_model->BackgroundGradient());
    _trophyImage->SetSprite(_model->TrophyIcon());
    _minigameIcon->SetSprite(_model->MinigameIcon());
    _minigameIllustrationImage->SetSprite(_model->MinigameIllustration());
    _minigameNameLabel->SetText(_model->MinigameName());
    _rankingPositionWidget->SetData(row);
    _rankingPositionWidget->Refresh();
    _rankingResultInfoLabel->SetText(Localization::GetFormatted(resultKey, row->Position()));
    _victoryVisual->SetActive(_model->HasRewards());
}

void MinigameRankingResultMenu::OnCloseButtonClicked() {
    PopupMenu::OnCloseButtonClicked();
    // The model fetched when the menu was shown is still held here, so it can be asked after the
    // base class has handled the close.
    if (_model->HasRewards()) {
        _menuService->ClaimRewards();
    }
}

void MinigameRankingResultMenu::PreShow() {
    PopupMenu::PreShow();
    // Must come before the refresh, which reads the model without a null check.
    _model = _menuService->GetMenuUIModel(_minigameId);
    Refresh();
}

void MinigameRankingResultMenu::PostShow() {
    PopupMenu::PostShow();
    _backgroundAnimator->SetTrigger("flash");
}

void GalvoraUISystem::ShowMinigameRankingResultMenu(const std::string& minigameId) {
    MinigameRankingResultMenu& menu = GetMenu<MinigameRankingResultMenu>();
    // The id must be set before the menu is shown, since PreShow uses it to fetch the model.
    menu.SetData(minigameId);
    ShowMenu(menu);
}

} // namespace game
