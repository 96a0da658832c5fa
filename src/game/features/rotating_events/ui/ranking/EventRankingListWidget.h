#pragma once

#include "game/features/prizes/ranking/RankingPrizeWidget.h"
#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/ui/widgets/base/BaseWidget.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

class IPrizeInfoSource;
class PrizeInfoPopupWidget;

/// The rows of a ranking with the player's own pinned below them, for the hub and for the scoreboard.
class EventRankingListWidget : public BaseWidget,
                               public IRankingWidgetEventsListener,
                               public IRankingPrizeWidgetEventsListener {
public:
    using Rows = List<Ref<IRankingWidgetUIModel>>;

    static void Describe(Type<EventRankingListWidget>& type);

    void SetPrizeInfoSource(IPrizeInfoSource& source);

    /// Without a local row none is pinned.
    void Show(const Rows& rows, const Ref<IRankingWidgetUIModel>& localRow);
    void ScrollToTop();
    void HidePrizeInfo();

    /// They point to the player's row while that is out of sight.
    void RefreshArrows();

    // A prize is explained while it is held, and for long enough to read that.
    void OnRankingPrizeButtonClicked(PrizeWidget& widget) override {}
    void OnRankingPrizeButtonClickStarted(PrizeWidget& widget) override;
    void OnRankingPrizeButtonClickReleased(PrizeWidget& widget) override;

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    void OnScrolled();
    /// Keeps the widgets while the player's place is the same, as a row's look is otherwise that of its place.
    void ShowRows(const Rows& rows);

    Ref<RankingWidgetPool> _rankingWidgetPool;
    Ref<RankingWidgetPool> _localRankingWidgetPool;
    Ref<ScrollRect> _scrollRect;
    Ref<PrizeInfoPopupWidget> _prizeInfoPopupWidget;
    Ref<Node> _arrowsTop;
    Ref<Node> _arrowsBottom;
    Weak<IPrizeInfoSource> _prizeInfoSource;
};

} // namespace game
