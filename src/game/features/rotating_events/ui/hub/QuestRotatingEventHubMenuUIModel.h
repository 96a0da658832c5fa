/*
 * Declares the data the hub's menu reads and its version for the running event. The menu knows
 * only the interface and is given a new instance at each showing. The class adds no fields of its
 * own: the event and its ride are reached through RotatingEventUIModel.
 */
#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class ILegendaryRideEventWidgetUIModel;
class IQuestRotatingEventHubPrizesSubmenuUIModel;
class IQuestRotatingEventHubQuestsSubmenuUIModel;
class IQuestRotatingEventHubRankSubmenuUIModel;

/// What the hub shows above its pages, and the pages' own models.
class IQuestRotatingEventHubMenuUIModel : public virtual Object {
public:
    virtual Ref<ILegendaryRideEventWidgetUIModel> LegendaryRideEventWidgetUIModel() const = 0;
    // The implementation creates a new page model at each call, so a caller that needs the same
    // one again must hold on to it.
    virtual Ref<IQuestRotatingEventHubPrizesSubmenuUIModel> PrizesSubmenuModel() const = 0;
    virtual Ref<IQuestRotatingEventHubQuestsSubmenuUIModel> QuestsSubmenuModel() const = 0;
    virtual Ref<IQuestRotatingEventHubRankSubmenuUIModel> RankSubmenuModel() const = 0;

    /// In seconds.
    virtual int TimeLeft() const = 0;
    virtual std::string Title() const = 0;
    // Has to work for a player without a place in the ranking, as does RankTabIcon.
    virtual std::string RankTabTitle() const = 0;
    virtual Ref<Sprite> RankTabIcon() const = 0;
    virtual Ref<Sprite> MainIllustration() const = 0;
    virtual Ref<Sprite> SecondaryIllustration() const = 0;
};

/// The hub of the running event.
class QuestRotatingEventHubMenuUIModel : public IQuestRotatingEventHubMenuUIModel, public RotatingEventUIModel {
public:
    Ref<ILegendaryRideEventWidgetUIModel> LegendaryRideEventWidgetUIModel() const override;
    Ref<IQuestRotatingEventHubPrizesSubmenuUIModel> PrizesSubmenuModel() const override;
    Ref<IQuestRotatingEventHubQuestsSubmenuUIModel> QuestsSubmenuModel() const override;
    Ref<IQuestRotatingEventHubRankSubmenuUIModel> RankSubmenuModel() const override;
    // Passed on as it is, even below zero; the menu does the clamping.
    int TimeLeft() const override { return CurrentEvent().timeToFinish(); }
    std::string Title() const override;
    std::string RankTabTitle() const override;
    Ref<Sprite> RankTabIcon() const override;
    Ref<Sprite> MainIllustration() const override;
    Ref<Sprite> SecondaryIllustration() const override;
};

} // namespace game
