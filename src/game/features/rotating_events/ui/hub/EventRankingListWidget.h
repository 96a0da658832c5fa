#pragma once

#include "game/features/prizes/ranking/RankingPrizeWidget.h"
#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/widgets/popups/InfoPopupWidget.h"

namespace engine {
class Label;
class ScrollRect;
} // namespace engine

namespace game {

class IRankingUserModel;
class RotatingEventRankingService;

/// A player's row in the ranking of the ended event, else of the current one.
class QuestRotatingEventRankingWidgetUIModel : public IRankingWidgetUIModel, public RotatingEventUIModel {
public:
    static void Describe(Type<QuestRotatingEventRankingWidgetUIModel>& type);

    QuestRotatingEventRankingWidgetUIModel(const Ref<IRankingUserModel>& user, int positionIndex, bool isLocalUser);

    /// A row for each player, the best first. None without a ranking.
    static List<Ref<IRankingWidgetUIModel>> CreateRows(Container& container, bool isFinal);
    static Ref<IRankingWidgetUIModel> FindLocalRow(const List<Ref<IRankingWidgetUIModel>>& rows);

    bool IsLocalUser() const override { return _isLocalUser; }
    eRankingRank Rank() const override;
    int Position() const override { return _positionIndex + 1; }
    std::string UserName() const override;
    double Points() const override;
    double FinalPoints() const override;
    List<Ref<IPrizeUIModel>> Prizes() const override;

private:
    Inject<RotatingEventRankingService> _rotatingEventRankingService;
    Ref<IRankingUserModel> _rankingUser;
    int _positionIndex;
    bool _isLocalUser;
};

class IPrizeInfoPopupWidgetUIModel : public virtual Object {
public:
    virtual std::string Title() const = 0;
    virtual std::string Info() const = 0;
};

/// Tells what a prize is. It opens towards the middle of the screen.
class PrizeInfoPopupWidget : public InfoPopupWidget<IPrizeInfoPopupWidgetUIModel> {
public:
    static void Describe(Type<PrizeInfoPopupWidget>& type);

    using InfoPopup::SetPosition;
    void SetPosition(Vec3 position, std::optional<Vec2> screenOffsetPos) override;

protected:
    void RefreshInternal() override;

private:
    Ref<Label> _titleLabel;
    Ref<Label> _infoLabel;
    Ref<RectTransform> _arrow;
    float _arrowOffsetFromBorder = 135;
};

/// The rows of a ranking with the player's own pinned beside them, for the hub and for the scoreboard.
class EventRankingListWidget : public BaseWidget,
                               public IRankingWidgetEventsListener,
                               public IRankingPrizeWidgetEventsListener {
public:
    static void Describe(Type<EventRankingListWidget>& type);

    /// Without a local row none is pinned.
    void Show(const List<Ref<IRankingWidgetUIModel>>& rows, const Ref<IRankingWidgetUIModel>& localRow);
    void ScrollToTop();
    void HidePrizeInfo() { _prizeInfoPopupWidget->HideInstantly(); }

    /// They point to the player's row while that is out of sight.
    void RefreshArrows();

    void OnRankingPrizeButtonClicked(PrizeWidget& widget) override {}
    void OnRankingPrizeButtonClickStarted(PrizeWidget& widget) override;
    void OnRankingPrizeButtonClickReleased(PrizeWidget& widget) override { _prizeInfoPopupWidget->Hide(); }

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;

private:
    Ref<RankingWidgetPool> _rankingWidgetPool;
    Ref<RankingWidgetPool> _localRankingWidgetPool;
    Ref<ScrollRect> _scrollRect;
    Ref<PrizeInfoPopupWidget> _prizeInfoPopupWidget;
    Ref<Node> _arrowsTop;
    Ref<Node> _arrowsBottom;
};

} // namespace game
