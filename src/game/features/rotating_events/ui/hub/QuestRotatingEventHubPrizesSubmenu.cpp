#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubPrizesSubmenu.h"

#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Label.h"
#include "engine/ui/layout/Layout.h"
#include "game/features/rotating_events/RotatingEventConstants.h"
#include "game/features/rotating_events/ui/hub/RotatingEventPrizeGoalData.h"
#include "game/ui/buttons/GalvoraButton.h"
#include "game/ui/utils/NumberUtils.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {
namespace {
/// The first time, the prizes appear one by one from this many before the one in focus.
constexpr int RevealedBeforeFocus = 5;
} // namespace

REGISTER(QuestRotatingEventHubPrizesSubmenuUIModel);

Ref<IQuestRotatingEventPrizesProgressBarModel> QuestRotatingEventHubPrizesSubmenuUIModel::ProgressBarModel() const {
    return _diContainer->Create<QuestRotatingEventPrizesProgressBarUIModel>();
}

Ref<IMilestonesProgressBarUIModel> QuestRotatingEventHubPrizesSubmenuUIModel::MilestonesProgressBarModel() const {
    return _diContainer->Create<QuestRotatingEventMilestonesProgressBarUIModel>();
}

Ref<IPassTicketWidgetUIModel>
QuestRotatingEventHubPrizesSubmenuUIModel::PassTicketModel(const std::string& tierId) const {
    return _diContainer->Create<PassTicketWidgetUIModel>(_diContainer->Create<RotatingEventPassTicketData>(tierId));
}

Ref<ITierPrizesWidgetUIModel>
QuestRotatingEventHubPrizesSubmenuUIModel::TierPrizesModel(const std::string& tierId) const {
    return _diContainer->Create<QuestRotatingEventTierPrizesWidgetUIModel>(tierId);
}

DESCRIBE(QuestRotatingEventHubPrizesSubmenu) {
    INJECT(_menuService);
    FIELDS(_levelLabel, _progressCheckIcon, _scrollRect, _veil, _focusScrollOffset, _prizesShowFrecuency);
    PARTS(_levelUpButton, _progressBarWidget, _freePassTicketWidget, _premiumPassTicketWidget, _freeTierPrizesWidget,
          _premiumTierPrizesWidget, _milestonesProgressBarWidget);
}

void QuestRotatingEventHubPrizesSubmenu::InitializeInternal() {
    SubMenuView::InitializeInternal();
    _freePassTicketWidget->SetListener(this);
    _premiumPassTicketWidget->SetListener(this);
    _freeTierPrizesWidget->SetListener(this);
    _premiumTierPrizesWidget->SetListener(this);
}

void QuestRotatingEventHubPrizesSubmenu::SubscribeToEventsInternal() {
    Listen(_levelUpButton->onClick, {this, [this] { _menuService->ShowLevelUpProgressMenu(); }});
}

void QuestRotatingEventHubPrizesSubmenu::SetDataInternal(const Ref<IQuestRotatingEventHubPrizesSubmenuUIModel>& model) {
    _progressBarWidget->SetData(model->ProgressBarModel());
    _freePassTicketWidget->SetData(model->PassTicketModel(RotatingEventConstants::FREE_TIER));
    _premiumPassTicketWidget->SetData(model->PassTicketModel(RotatingEventConstants::PREMIUM_TIER));
    _freeTierPrizesWidget->SetData(model->TierPrizesModel(RotatingEventConstants::FREE_TIER));
    _premiumTierPrizesWidget->SetData(model->TierPrizesModel(RotatingEventConstants::PREMIUM_TIER));
    _milestonesProgressBarWidget->SetData(model->MilestonesProgressBarModel());
}

void QuestRotatingEventHubPrizesSubmenu::PreShow() {
    _freeTierPrizesWidget->SpawnWidgets();
    _premiumTierPrizesWidget->SpawnWidgets();
    Refresh();

    const Ref<PrizeGoalWidget> focus = FindFocusWidget();
    if (focus) {
        FocusScroll(*focus);
    }
    if (const Ref<PrizeGoalWidget> claimable = _freeTierPrizesWidget->GetNextClaimablePrize()) {
        claimable->SetClaimButtonName("ClaimButtonEventPrize");
    }
    if (!_menuShownInThisSession) {
        const int shownAtOnce = _freeTierPrizesWidget->Widgets().IndexOf(focus) - RevealedBeforeFocus;
        _freeTierPrizesWidget->ShowPrizes(_prizesShowFrecuency, shownAtOnce);
        _premiumTierPrizesWidget->ShowPrizes(_prizesShowFrecuency, shownAtOnce);
    }
}

void QuestRotatingEventHubPrizesSubmenu::PostHide() {
    _freeTierPrizesWidget->DespawnWidgets();
    _premiumTierPrizesWidget->DespawnWidgets();
}

void QuestRotatingEventHubPrizesSubmenu::RefreshInternal() {
    const bool isCompleted = _model->ProgressBarModel()->IsCompleted();
    _levelLabel->SetText(NumberUtils::ToReadableLevel(_model->Level(), 1));
    _progressBarWidget->Refresh();
    _progressCheckIcon->SetActive(isCompleted);
    _levelUpButton->GetNode().SetActive(!isCompleted);
    _freePassTicketWidget->Refresh();
    _premiumPassTicketWidget->Refresh();

    for (const Ref<TierPrizesWidget>& tier : {_freeTierPrizesWidget, _premiumTierPrizesWidget}) {
        tier->Refresh();
        if (_menuShownInThisSession) {
            tier->ShowPrizesInstantly();
        }
    }
    if (_freeTierPrizesWidget->Widgets().IsEmpty()) {
        return;
    }

    Layout::RebuildNow(_scrollRect->Content()->GetNode());
    _milestonesProgressBarWidget->SetMilestonesPositions(_freeTierPrizesWidget->GetPrizesPositions(),
                                                         /*ignorePosX=*/true, /*ignorePosY=*/false);
    _milestonesProgressBarWidget->Refresh();

    const auto next =
        _freeTierPrizesWidget->GetNextPrizeFromReference(_model->MilestonesProgressBarModel()->CurrentPoints());
    PlaceVeil(*_veil, next ? next->GetComponent<RectTransform>() : nullptr);
}

Ref<PrizeGoalWidget> QuestRotatingEventHubPrizesSubmenu::FindFocusWidget() const {
    const Ref<PrizeGoalWidget> free = _freeTierPrizesWidget->GetNextClaimablePrize();
    const Ref<PrizeGoalWidget> premium = _premiumTierPrizesWidget->GetNextClaimablePrize();
    if (free || premium) {
        return !premium || (free && free->Model()->GoalValue() <= premium->Model()->GoalValue()) ? free : premium;
    }
    const List<Ref<PrizeGoalWidget>>& prizes = _freeTierPrizesWidget->Widgets();
    return prizes.IsEmpty() ? nullptr : prizes[std::max(_model->Level() - 2, 0)];
}

void QuestRotatingEventHubPrizesSubmenu::FocusScroll(const PrizeGoalWidget& prize) {
    const RectTransform& tile = *prize.GetComponent<RectTransform>();
    const RectTransform& track = *_scrollRect->Content();
    const float depth = -UIRectUtils::GetElementPosInViewport(tile, track, 0.5f, 1).y -
                        UIRectUtils::SizeTopPivotSide(tile) - _focusScrollOffset;
    const float travel = track.Height() - _scrollRect->GetComponent<RectTransform>()->Height();

    _scrollRect->StopMovement();
    _scrollRect->SetVerticalNormalizedPosition(travel > 0 ? 1 - Clamp(depth / travel, 0.0f, 1.0f) : 1);
}

} // namespace game
