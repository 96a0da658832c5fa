#pragma once

#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/features/rotating_events/ui/RankingUISettings.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class ScrollRect;
}

namespace game {

class IPrizeUIModel;
class IRankingPrizeWidgetEventsListener;

/// The minigames have no ranking, so its rows are all this sample.
class MinigameRankingWidgetUIModel : public IRankingWidgetUIModel {
public:
    bool IsLocalUser() const override { return false; }
    eRankingRank Rank() const override;
    int Position() const override { return 2; }
    std::string UserName() const override;
    double Points() const override { return 23; }
    double FinalPoints() const override { return 25; }
    List<Ref<IPrizeUIModel>> Prizes() const override;
};

/// A ranking, and the player's own row.
class IMinigameRankingListWidgetUIModel : public virtual Object {
public:
    virtual List<Ref<IRankingWidgetUIModel>> Ranking() const = 0;
    virtual Ref<IRankingWidgetUIModel> LocalUserRanking() const = 0;
};

class MinigameRankingListWidgetUIModel : public IMinigameRankingListWidgetUIModel {
public:
    List<Ref<IRankingWidgetUIModel>> Ranking() const override;
    Ref<IRankingWidgetUIModel> LocalUserRanking() const override;
};

/// A ranking that scrolls. The player's row stays at the edge when its place has scrolled out of view.
class MinigameRankingListWidget : public BaseWidgetOf<IMinigameRankingListWidgetUIModel> {
public:
    static void Describe(Type<MinigameRankingListWidget>& type);

    void SetListener(const Ref<IRankingWidgetEventsListener>& listener,
                     const Ref<IRankingPrizeWidgetEventsListener>& prizeListener);

protected:
    void SubscribeToEventsInternal() override;
    void RefreshInternal() override;

private:
    /// It covers the player's row in the list, which keeps its room.
    void PlacePinnedRow();

    Ref<RankingWidgetPool> _rankingPositionWidgetPool;
    Ref<ScrollRect> _scrollRect;
    Ref<RankingWidget> _localUserRankingWidget;
    Ref<Node> _localUserTopLimit;
    Ref<Node> _localUserBottomLimit;
    Weak<RankingWidget> _localUserRanking;
};

} // namespace game
