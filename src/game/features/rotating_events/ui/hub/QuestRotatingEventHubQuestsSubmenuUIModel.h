/*
 * Sets out what the quests page may ask for, apart from where the answers come from. The page
 * depends on the interface alone, while the implementation draws on the running event through
 * RotatingEventUIModel. The nested models are only forward declared, so code that calls them must
 * include their headers.
 */
#pragma once

#include "game/features/rotating_events/ui/RotatingEventUIModel.h"
#include "game/ui/ISubMenuUIModel.h"

namespace game {

class INewQuestsComingWidgetUIModel;
class IQuestRotatingEventPrizesProgressBarModel;
class IQuestSetRewardWidgetUIModel;
class ITierQuestsWidgetUIModel;

/// The event's level, the set that is under way, and the open quests.
class IQuestRotatingEventHubQuestsSubmenuUIModel : public ISubMenuUIModel {
public:
    // The number of goals reached, as on the prizes page.
    virtual int Level() const = 0;
    virtual Ref<IQuestRotatingEventPrizesProgressBarModel> ProgressBarModel() const = 0;
    virtual Ref<IQuestSetRewardWidgetUIModel> QuestSetRewardModel() const = 0;
    // Each tier comes as its own model, and the page passes the quests of both to one scroller.
    virtual Ref<ITierQuestsWidgetUIModel> FreeTierQuestsModel() const = 0;
    virtual Ref<ITierQuestsWidgetUIModel> PremiumTierQuestsModel() const = 0;
    virtual Ref<INewQuestsComingWidgetUIModel> NewQuestsComingModel() const = 0;
};

/// Those of the running event.
class QuestRotatingEventHubQuestsSubmenuUIModel : public IQuestRotatingEventHubQuestsSubmenuUIModel,
                                                  public RotatingEventUIModel {
public:
    int Level() const override;
    Ref<IQuestRotatingEventPrizesProgressBarModel> ProgressBarModel() const override;
    Ref<IQuestSetRewardWidgetUIModel> QuestSetRewardModel() const override;
    Ref<ITierQuestsWidgetUIModel> FreeTierQuestsModel() const override;
    Ref<ITierQuestsWidgetUIModel> PremiumTierQuestsModel() const override;
    Ref<INewQuestsComingWidgetUIModel> NewQuestsComingModel() const override;
};

} // namespace game
