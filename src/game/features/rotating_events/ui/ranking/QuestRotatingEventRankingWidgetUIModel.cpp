/*
 * Turns the players of a ranking into rows and answers each row's questions from its user and
 * place. CreateRows takes the ordered users from the controller's model and fixes user, place and
 * local flag in each row. Rank and prizes are looked up anew on every call, under the event id
 * that the service gives at that moment.
 */
#include "game/features/rotating_events/ui/ranking/QuestRotatingEventRankingWidgetUIModel.h"

#include "game/features/prizes/ui/IPrizeUIService.h"
#include "game/features/rotating_events/RotatingEventsStaticModelService.h"
#include "game/features/rotating_events/ranking/IFakeRankingSystem.h"
#include "game/features/rotating_events/ranking/RotatingEventRankingService.h"

namespace game {

DESCRIBE(QuestRotatingEventRankingWidgetUIModel) {
    INJECT(_rotatingEventRankingService, _prizeUIService, _repository);
}

QuestRotatingEventRankingWidgetUIModel::Rows QuestRotatingEventRankingWidgetUIModel::CreateRows(Container& container,
                                                                                                Order order) {
    const Ref<IFakeRankingController> controller = container.Resolve<RotatingEventsService>()->rankingController();
    if (!controller) {
        return {};
    }
    const IFakeRankingModel& ranking = *controller->Model();
    // The place comes from this order alone. The choice does not alter what a row tells: Points
    // and FinalPoints are both open in either order.
    const auto users = order == Order::Final ? ranking.GetFinalRankingUsersOrdered() : ranking.GetRankingUsersOrdered();
    Rows rows;
    for (const Ref<IRankingUserModel>& user : users) {
        // The count before the add is the new row's zero-based place: the first player gets 0,
        // which Position shows as 1.
        rows.Add(
            container.Create<QuestRotatingEventRankingWidgetUIModel>(user, rows.Count(), user == ranking.LocalUser()));
    }
    return rows;
}

// Works on rows already built, so the pinned row is the same object as the one in the list.
// Without a local player among them the result is empty.
Ref<IRankingWidgetUIModel> QuestRotatingEventRankingWidgetUIModel::FindLocalRow(const Rows& rows) {
    return rows.FindOrDefault([](const auto& row) { return row->IsLocalUser(); });
}

QuestRotatingEventRankingWidgetUIModel::QuestRotatingEventRankingWidgetUIModel(const Ref<IRankingUserModel>& user,
                                                                               int positionIndex, bool isLocalUser)
    : _rankingUser(user), _positionIndex(positionIndex), _isLocalUser(isLocalUser) {}

// The index of the first reward range that holds the place is used as the rank's enum value, so
// the enum's order must match that of the ranges. The ranges are tested with the zero-based place:
// with 0 to 0 and 1 to 2, the second player has index 1 and gets the rank of value 1. A place in
// no range is STANDARD, and so is a tier beyond it.
eRankingRank QuestRotatingEventRankingWidgetUIModel::Rank() const {
    const int tier = _rotatingEventRankingService->GetRankingRewardRanges(EventId()).FindIndex(
        [this](const Range<int>& places) { return places.ContainsValue(_positionIndex); });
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
    auto rewards = _rotatingEventRankingService->GetRewardsForPosition(EventId(), _positionIndex);
    const auto tier = _rotatingEventRankingService->FindRankingRewardForPosition(EventId(), _positionIndex);
    // A place may have no tier, or its tier no choice; the rewards then stay as the service gave
    // them.
    if (tier && !tier->selectableRewardPrefix.empty()) {
        rewards.Insert(0, _repository->FindReward(tier->selectableRewardPrefix));
    }
    return rewards.Select([this](const auto& reward) { return _prizeUIService->GetPrizeUIModel(*reward); });
}

std::string QuestRotatingEventRankingWidgetUIModel::EventId() const {
    return _rotatingEventsService->RankedEventStaticId();
}

} // namespace game
