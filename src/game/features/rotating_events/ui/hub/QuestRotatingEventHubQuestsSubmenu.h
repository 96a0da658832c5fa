#pragma once

#include "game/features/rotating_events/ui/hub/EventHubQuestsScrollerController.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"
#include "game/features/rotating_events/ui/hub/QuestSetRewardWidget.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace game {

class IQuestRotatingEventHubQuestsSubmenuUIModel : public ISubMenuUIModel {
public:
    virtual int Level() const = 0;
    virtual Ref<IQuestRotatingEventPrizesProgressBarModel> ProgressBarModel() const = 0;
    virtual Ref<IQuestSetRewardWidgetUIModel> QuestSetRewardModel() const = 0;
    virtual Ref<ITierQuestsWidgetUIModel> FreeTierQuestsModel() const = 0;
    virtual Ref<ITierQuestsWidgetUIModel> PremiumTierQuestsModel() const = 0;
    virtual Ref<INewQuestsComingWidgetUIModel> NewQuestsComingModel() const = 0;
};

class QuestRotatingEventHubQuestsSubmenuUIModel : public IQuestRotatingEventHubQuestsSubmenuUIModel,
                                                  public RotatingEventUIModel {
public:
    int Level() const override { return _uiService->GetRewardsProgressLevel(); }
    Ref<IQuestRotatingEventPrizesProgressBarModel> ProgressBarModel() const override;
    Ref<IQuestSetRewardWidgetUIModel> QuestSetRewardModel() const override;
    Ref<ITierQuestsWidgetUIModel> FreeTierQuestsModel() const override;
    Ref<ITierQuestsWidgetUIModel> PremiumTierQuestsModel() const override;
    Ref<INewQuestsComingWidgetUIModel> NewQuestsComingModel() const override;
};

/// The hub's page of quests.
class QuestRotatingEventHubQuestsSubmenu : public SubMenuView<IQuestRotatingEventHubQuestsSubmenuUIModel>,
                                           public IQuestWidgetEventsListener,
                                           public IQuestSetRewardWidgetEventsListener {
public:
    static void Describe(Type<QuestRotatingEventHubQuestsSubmenu>& type);

    QuestRotatingEventPrizesProgressBarWidget& ProgressBarWidget() const { return *_progressBarWidget; }

    Ref<QuestWidget> GetQuestWidget(const std::string& questId) const {
        return _scrollerController->GetActiveQuestWidget(questId);
    }

    void OnClaimQuestButtonClicked(const std::string& questId) override { _menuService->ClaimQuest(questId); }
    void OnQuestNavigationButtonClicked(const std::string& questId) override { _menuService->NavigateToQuest(questId); }
    void OnQuestPurchaseTierButtonClicked(const std::string& tierId) override { _menuService->PurchaseTier(tierId); }
    void OnClaimQuestSetRewardButtonClicked() override { _menuService->ClaimQuestSetReward(); }

protected:
    void InitializeInternal() override;
    void RefreshInternal() override;
    void PostHide() override { _scrollerController->ResetQuests(); }

private:
    Inject<IQuestRotatingEventHubMenuUIService> _menuService;
    Ref<Label> _levelLabel;
    Ref<QuestRotatingEventPrizesProgressBarWidget> _progressBarWidget;
    Ref<QuestSetRewardWidget> _questSetRewardWidget;
    Ref<EventHubQuestsScrollerController> _scrollerController;
};

} // namespace game
