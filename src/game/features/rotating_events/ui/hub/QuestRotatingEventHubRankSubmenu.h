#pragma once

#include "game/features/rotating_events/ui/hub/EventRankingListWidget.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

class IQuestRotatingEventHubRankSubmenuUIModel : public ISubMenuUIModel {
public:
    virtual int PointsLocalUser() const = 0;
    virtual List<Ref<IRankingWidgetUIModel>> RankingModels() const = 0;

    /// Empty without a ranking.
    virtual Ref<IRankingWidgetUIModel> LocalRankingModel() const = 0;
};

class QuestRotatingEventHubRankSubmenuUIModel : public IQuestRotatingEventHubRankSubmenuUIModel,
                                                public RotatingEventUIModel {
public:
    int PointsLocalUser() const override;
    List<Ref<IRankingWidgetUIModel>> RankingModels() const override;
    Ref<IRankingWidgetUIModel> LocalRankingModel() const override;
};

/// The hub's page of the ranking.
class QuestRotatingEventHubRankSubmenu : public SubMenuView<IQuestRotatingEventHubRankSubmenuUIModel> {
public:
    static void Describe(Type<QuestRotatingEventHubRankSubmenu>& type);

protected:
    void RefreshInternal() override;
    void PreShow() override { _ranking->ScrollToTop(); }
    void PostShow() override { _ranking->RefreshArrows(); }
    void PreHide() override { _ranking->HidePrizeInfo(); }

private:
    Ref<Label> _starsAmountLabel;
    Ref<EventRankingListWidget> _ranking;
};

} // namespace game
