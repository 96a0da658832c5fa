#pragma once

#include "game/features/season_pass/rewards/UISeasonPassRewardModel.h"
#include "game/ui/widgets/pools/WidgetPool.h"

namespace engine {
class Label;
}

namespace game {

class IRewardController;
class ISeasonPassEventSystem;
class IUISeasonPassRewardsService;
class SeasonPassRewardWidget;

/// A row of the tracks: a goal between its free and its premium reward.
class SeasonPassRewardStepWidget : public BaseWidgetOf<IUISeasonPassRewardStepModel> {
public:
    static void Describe(Type<SeasonPassRewardStepWidget>& type);

protected:
    void SetDataInternal(const Ref<IUISeasonPassRewardStepModel>& step) override;
    void RefreshInternal() override;

private:
    Ref<SeasonPassRewardWidget> _freeWidget;
    Ref<SeasonPassRewardWidget> _premiumWidget;
    Ref<Label> _pointsLabel;
    Ref<Node> _blackPanel;
    Ref<Node> _leftArrow;
};

/// The rows of the current pass, the highest goal first.
class SeasonPassRewardStepDisplayer : public WidgetPool<SeasonPassRewardStepWidget, IUISeasonPassRewardStepModel> {
public:
    static void Describe(Type<SeasonPassRewardStepDisplayer>& type);

    void SetData();

private:
    /// By rising goal; none without a pass.
    List<Ref<IUISeasonPassRewardStepModel>> GetDependantElements() const;
    Ref<IUISeasonPassRewardModel> ModelOf(const Ref<IRewardController>& reward) const;

    Inject<ISeasonPassEventSystem> _seasonPassSystem;
    Inject<IUISeasonPassRewardsService> _seasonPassService;
};

} // namespace game
