#pragma once

#include "game/features/rotating_events/ui/RankingUISettings.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace game {

class IRankingWidgetUIModel;
class RotatingEventRankingService;

/// The final ranking of an event, and what the player's place in it has won.
class IRotatingEventScoreboardMenuUIModel : public virtual Object {
public:
    virtual std::string EventID() const = 0;
    virtual bool HasLocalUserRewards() const = 0;
    virtual bool HasSelectableReward() const = 0;
    virtual Color PositionTitleColor() const = 0;
    virtual std::string PositionTitle() const = 0;
    virtual std::string PositionInfo() const = 0;
    virtual List<Ref<IRankingWidgetUIModel>> RankingModels() const = 0;

    /// Empty when the event had no ranking.
    virtual Ref<IRankingWidgetUIModel> LocalRankingModel() const = 0;
};

/// That of the ended event, else of the current one.
class RotatingEventScoreboardMenuUIModel : public IRotatingEventScoreboardMenuUIModel, public RotatingEventUIModel {
public:
    static void Describe(Type<RotatingEventScoreboardMenuUIModel>& type);

    std::string EventID() const override;
    bool HasLocalUserRewards() const override;
    bool HasSelectableReward() const override;
    Color PositionTitleColor() const override;
    std::string PositionTitle() const override { return RankText("UI_SCOREBOARD_{0}_TITLE"); }
    std::string PositionInfo() const override { return RankText("UI_SCOREBOARD_{0}_INFO"); }
    List<Ref<IRankingWidgetUIModel>> RankingModels() const override;
    Ref<IRankingWidgetUIModel> LocalRankingModel() const override;

private:
    std::string StaticId() const;
    std::string RankText(const char* keyFormat) const;

    /// The winner's is 0.
    int Place() const;
    eRankingRank Rank() const;

    Inject<RankingUISettings> _rankingUISettings;
    Inject<RotatingEventRankingService> _rotatingEventRankingService;
};

} // namespace game
