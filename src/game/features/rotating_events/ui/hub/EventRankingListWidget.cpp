/*
 * Turns the ranking of an event into row models and shows them in a scrolling list, with the
 * player's own row pinned in a second pool. CreateRows marks the player's row once, and that flag
 * then drives FindLocalRow, the reuse of widgets in Show and the arrows in RefreshArrows. A row
 * model keeps a user and a zero-based index, and asks the ranking service for rank and prizes at
 * each call. Pressing a prize in either pool opens the one popup they share, which places its
 * arrow by the side of the screen it is on.
 */
#include "game/features/rotating_events/ui/hub/EventRankingListWidget.h"

#include "engine/core/locale/Localization.h"
#include "engine/ui/controls/ScrollRect.h"
#include "engine/ui/graphics/Label.h"
#include "game/base/kernel/utils/Tools.h"
#include "game/features/prizes/ui/IPrizeUIService.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"
#include "game/features/rotating_events/ui/RankingUISettings.h"
#include "game/hud/HudParts.h"
#include "game/park/tables/MarketGameStaticModel.h"
#include "game/ui/utils/UIRectUtils.h"

namespace game {

class PrizeInfoPopupWidgetUIModel : public IPrizeInfoPopupWidgetUIModel {
public:
    explicit PrizeInfoPopupWidgetUIModel(const Ref<IPrizeUIModel>& reward) : _reward(reward) {}

    std::string Title() const override { return _reward->Name(); }

    std::string Info() const override {
        // Both texts get the same three arguments in the same order: colour, amount and name. A
        // new text must keep to that order even if it leaves one out.
        const char* key = _reward->Type() == ePrizeType::SELECTABLE ? "UI_ROTATING_EVENT_RANKING_SELECTABLE_REWARD_DESC"
                                                                    : "UI_ROTATING_EVENT_RANKING_REWARD_DESC";
        return Format(Localization::Get(key), Tools::ColorToHex(_reward->Color()), _reward->Amount(), _reward->Name());
    }

private:
    Ref<IPrizeUIModel> _reward;
};

DESCRIBE(QuestRotatingEventRankingWidgetUIModel) {
    INJECT(_rotatingEventRankingService);
}

QuestRotatingEventRankingWidgetUIModel::QuestRotatingEventRankingWidgetUIModel(const Ref<IRankingUserModel>& user,
                                                                               int positionIndex, bool isLocalUser)
    : _rankingUser(user), _positionIndex(positionIndex), _isLocalUser(isLocalUser) {}

List<Ref<IRankingWidgetUIModel>> QuestRotatingEventRankingWidgetUIModel::CreateRows(Container& container,
                                                                                    bool isFinal) {
    List<Ref<IRankingWidgetUIModel>> rows;
    // Without a ranking controller the loop is skipped and the list stays empty, which
    // FindLocalRow and Show both accept.
    if (const auto controller = container.Resolve<RotatingEventsService>()->rankingController()) {
        const IFakeRankingModel& ranking = *controller->Model();
        // The model counts places from 1 and the rows from 0, hence the -1. For a player in place
        // 3, own is 2, so the row made while two are already in the list is the player's. A place
        // of 0 gives -1, which matches no row.
        const int own = (isFinal ? ranking.GetFinalLocalUserPosition() : ranking.GetLocalUserPosition()) - 1;
        for (const auto& user : isFinal ? ranking.GetFinalRankingUsersOrdered() : ranking.GetRankingUsersOrdered()) {
            // The new row's index is the count before it is added, so the users must come in
            // ranking order for Position, Rank and Prizes to be right.
            rows.Add(container.Create<QuestRotatingEventRankingWidgetUIModel>(user, rows.Count(), rows.Count() == own));
        }
    }
    return rows;
}

Ref<IRankingWidgetUIModel>
QuestRotatingEventRankingWidgetUIModel::FindLocalRow(const List<Ref<IRankingWidgetUIModel>>& rows) {
    const int index = rows.FindIndex([](const auto& row) { return row->IsLocalUser(); });
    return index < 0 ? nullptr : rows[index];
}

eRankingRank QuestRotatingEventRankingWidgetUIModel::Rank() const {
    const std::string eventId = _rotatingEventsService->RankedEventStaticId();
    // The rank is the index of the position's reward in the event's list of rewards: the first
    // reward gives the eRankingRank of value 0, the second that of value 1. A position whose
    // reward is not in the list gets STANDARD, and an index past STANDARD is cut down to it, so
    // extra rewards never give a value outside the enum. Reordering the rewards changes the ranks
    // shown.
    const int tier = _rotatingEventRankingService->GetRankingRewards(eventId).IndexOf(
        _rotatingEventRankingService->FindRankingRewardForPosition(eventId, _positionIndex));
    return tier < 0 ? eRankingRank::STANDARD : std::min(static_cast<eRankingRank>(tier), eRankingRank::STANDARD);
}

std::string QuestRotatingEventRankingWidgetUIModel::UserName() const {
    return _rankingUser->Nick();
}

double QuestRotatingEventRankingWidgetUIModel::Points() const {
    return _rankingUser->Score();
}

double QuestRotatingEventRankingWidgetUIModel::FinalPoints() const {
    return _rankingUser->FinalScore();
}

List<Ref<IPrizeUIModel>> QuestRotatingEventRankingWidgetUIModel::Prizes() const {
    const std::string eventId = _rotatingEventsService->RankedEventStaticId();
    auto rewards = _rotatingEventRankingService->GetRewardsForPosition(eventId, _positionIndex);

    const auto tier = _rotatingEventRankingService->FindRankingRewardForPosition(eventId, _positionIndex);
    if (tier && !tier->selectableRewardPrefix.empty()) {
        const auto tables = _diContainer->Resolve<MarketGameStaticModel>();
        // The selectable reward is not among those the service returns for the position. It is
        // looked up by its prefix and put first, ahead of the others.
        rewards.Insert(0, tables->GetRotatingEventReward(tier->selectableRewardPrefix));
    }
    const auto prizes = _diContainer->Resolve<IPrizeUIService>();
    return rewards.Select([&](const auto& reward) { return prizes->GetPrizeUIModel(*reward); });
}

DESCRIBE(PrizeInfoPopupWidget) {
    FIELDS(_titleLabel, _infoLabel, _arrow, _arrowOffsetFromBorder);
}

void PrizeInfoPopupWidget::SetPosition(Vec3 position, std::optional<Vec2> screenOffsetPos) {
    // The popup's side is told by comparing its x with that of its parent node. To the right of it
    // the arrow is anchored to the right edge and moved inwards by a negative offset, such as -135
    // with the default; otherwise it is anchored to the left edge and moved by +135. Its height
    // stays as it was.
    const bool isOnTheRight = position.x > GetNode().Parent()->Position().x;
    const float side = isOnTheRight ? 1 : 0;
    UIRectUtils::SetAnchors(*_arrow, side, 0, side, 0);
    _arrow->SetAnchoredPosition(
        {isOnTheRight ? -_arrowOffsetFromBorder : _arrowOffsetFromBorder, _arrow->AnchoredPosition().y});
    // The order matters: the pivot is taken from where the arrow now is, and the base class then
    // places the popup by that pivot. Moving the arrow later would leave it off the target.
    UIRectUtils::SetPivotToPoint(*GetComponent<RectTransform>(), *_arrow);
    InfoPopup::SetPosition(position, screenOffsetPos);
}

void PrizeInfoPopupWidget::RefreshInternal() {
    _titleLabel->SetText(_model->Title());
    _infoLabel->SetText(_model->Info());
}

DESCRIBE(EventRankingListWidget) {
    FIELDS(_scrollRect, _arrowsTop, _arrowsBottom);
    PARTS(_rankingWidgetPool, _localRankingWidgetPool, _prizeInfoPopupWidget);
}

void EventRankingListWidget::InitializeInternal() {
    // Both pools report to this widget, so a prize on the pinned row opens the popup just as one
    // in the list does.
    _rankingWidgetPool->SetListeners(this, this);
    _localRankingWidgetPool->SetListeners(this, this);
}

void EventRankingListWidget::SubscribeToEventsInternal() {
    Listen(_scrollRect->onValueChanged, {this, [this](Vec2) { RefreshArrows(); }});
}

void EventRankingListWidget::Show(const List<Ref<IRankingWidgetUIModel>>& rows,
                                  const Ref<IRankingWidgetUIModel>& localRow) {
    // A row's look is that of its place, but for the player's.
    const List<Ref<RankingWidget>>& shown = _rankingWidgetPool->Widgets();
    const auto fits = [](const auto& row, const auto& widget) {
        return row->IsLocalUser() == widget->Model()->IsLocalUser();
    };
    // Widgets are kept only if there are as many as rows and the player's row has the same index
    // as before. If the player climbs from index 4 to 3, the flags differ at both and the pool
    // shows the rows anew; if only scores change, each widget just takes its new model.
    if (std::equal(rows.begin(), rows.end(), shown.begin(), shown.end(), fits)) {
        for (int index = 0; index < rows.Count(); ++index) {
            ShowModel(*shown[index], rows[index]);
        }
    } else {
        _rankingWidgetPool->ShowWidgets(rows);
    }

    List<Ref<IRankingWidgetUIModel>> pinned;
    if (localRow) {
        pinned.Add(localRow);
    }
    _localRankingWidgetPool->ShowWidgets(pinned);
    RefreshArrows();
}

void EventRankingListWidget::ScrollToTop() {
    _scrollRect->SetVerticalNormalizedPosition(1);
    HidePrizeInfo();
}

// Runs on each scroll and at the end of Show, as both can move the player's row in or out of
// sight. It looks at the list's widgets and not at the pinned row.
void EventRankingListWidget::RefreshArrows() {
    UIRectUtils::InsideViewportVerticalInfo place;
    for (const Ref<RankingWidget>& row : _rankingWidgetPool->Widgets()) {
        if (row->Model()->IsLocalUser()) {
            UIRectUtils::IsInsideViewportVertically(*row->RectTransf(), *_scrollRect->GetComponent<RectTransform>(),
                                                    place, UIRectUtils::CheckMode::PivotInside);
        }
    }
    _arrowsTop->SetActive(place.isOutsideFromTop);
    _arrowsBottom->SetActive(place.isOutsideFromBottom);
}

// The popup lasts as long as the press: it opens here and is hidden on release, while the click
// itself does nothing.
void EventRankingListWidget::OnRankingPrizeButtonClickStarted(PrizeWidget& widget) {
    ShowModel(*_prizeInfoPopupWidget, New<PrizeInfoPopupWidgetUIModel>(widget.Model()));
    _prizeInfoPopupWidget->Show(Ref<Node>(widget.GetNode()));
}

} // namespace game
