/*
 * Declares the ranking page with the model that feeds it. The page knows the model by its
 * interface and leaves the rows to a list widget, adding the player's points and the steps at
 * showing and hiding. The implementation reads the running event through RotatingEventUIModel.
 */
#pragma once

#include "engine/tween/Tween.h"
#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/features/rotating_events/ui/hub/EventHubSubmenu.h"
#include "game/ui/ISubMenuUIModel.h"

namespace engine {
class Label;
} // namespace engine

namespace game {

class EventRankingListWidget;
class IQuestRotatingEventHubMenuUIService;
class IRankingWidgetUIModel;

/// The ranking as it stands.
class IQuestRotatingEventHubRankSubmenuUIModel : public ISubMenuUIModel {
public:
    // Zero when the local player has no row.
    virtual int PointsLocalUser() const = 0;
    virtual List<Ref<IRankingWidgetUIModel>> RankingModels() const = 0;

    /// Empty without a ranking.
    virtual Ref<IRankingWidgetUIModel> LocalRankingModel() const = 0;
};

/// The running event's rivals.
class QuestRotatingEventHubRankSubmenuUIModel : public IQuestRotatingEventHubRankSubmenuUIModel,
                                                public RotatingEventUIModel {
public:
    int PointsLocalUser() const override;
    List<Ref<IRankingWidgetUIModel>> RankingModels() const override;
    // Searches the rows of RankingModels, so it costs at least as much as fetching the whole list.
    Ref<IRankingWidgetUIModel> LocalRankingModel() const override;
};

/// The hub's page of the ranking.
class QuestRotatingEventHubRankSubmenu : public EventHubSubmenu<IQuestRotatingEventHubRankSubmenuUIModel> {
public:
    static void Describe(Type<QuestRotatingEventHubRankSubmenu>& type);

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;
    Sequence ShowFirstTime() override;
    void PreShow() override;
    void PostShow() override;
    // Extends the base's PreHide, which the override must still call.
    void PreHide() override;

private:
    Inject<IQuestRotatingEventHubMenuUIService> _menuService;
    Ref<Label> _starsAmountLabel;
    Ref<EventRankingListWidget> _ranking;
    float _firstTimeShowDelay = 0; ///< In seconds.
};

} // namespace game
