#pragma once

#include "game/features/prizes/ranking/RankingWidget.h"
#include "game/features/rotating_events/ui/RankingUISettings.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace game {

class IPrizeUIService;
class IRankingUserModel;
class IRotatingEventsStaticModelService;
class RotatingEventRankingService;

/// A player's row in the ranking of the ended event, else of the current one.
class QuestRotatingEventRankingWidgetUIModel : public IRankingWidgetUIModel, public RotatingEventUIModel {
public:
    using Rows = List<Ref<IRankingWidgetUIModel>>;

    /// By the scores of this moment, or by those at the event's end.
    enum class Order { Current, Final };

    static void Describe(Type<QuestRotatingEventRankingWidgetUIModel>& type);

    /// A row for each player, the best first. None without a ranking.
    static Rows CreateRows(Container& container, Order order);
    static Ref<IRankingWidgetUIModel> FindLocalRow(const Rows& rows);

    QuestRotatingEventRankingWidgetUIModel(const Ref<IRankingUserModel>& user, int positionIndex, bool isLocalUser);

    bool IsLocalUser() const override { return _isLocalUser; }
    eRankingRank Rank() const override;
    int Position() const override { return _positionIndex + 1; }
    std::string UserName() const override;
    double Points() const override;
    double FinalPoints() const override;

    /// A chest to choose from comes first.
    List<Ref<IPrizeUIModel>> Prizes() const override;

private:
    std::string EventId() const;

    Inject<RotatingEventRankingService> _rotatingEventRankingService;
    Inject<IPrizeUIService> _prizeUIService;
    Inject<IRotatingEventsStaticModelService> _repository;
    Ref<IRankingUserModel> _rankingUser;
    int _positionIndex;
    bool _isLocalUser;
};

} // namespace game
