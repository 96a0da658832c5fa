#pragma once

#include "game/features/prizes/ui/PassTicketWidget.h"
#include "game/features/prizes/ui/TierPrizesWidget.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventHubMilestonesProgressBar.h"
#include "game/features/rotating_events/ui/hub/QuestRotatingEventPrizesProgressBarWidget.h"
#include "game/ui/widgets/base/SubMenuView.h"

namespace engine {
class ScrollRect;
} // namespace engine

namespace game {

class GalvoraButton;

class IQuestRotatingEventHubPrizesSubmenuUIModel : public ISubMenuUIModel {
public:
    virtual int Level() const = 0;
    virtual Ref<IQuestRotatingEventPrizesProgressBarModel> ProgressBarModel() const = 0;
    virtual Ref<IMilestonesProgressBarUIModel> MilestonesProgressBarModel() const = 0;
    virtual Ref<IPassTicketWidgetUIModel> PassTicketModel(const std::string& tierId) const = 0;
    virtual Ref<ITierPrizesWidgetUIModel> TierPrizesModel(const std::string& tierId) const = 0;
};

class QuestRotatingEventHubPrizesSubmenuUIModel : public IQuestRotatingEventHubPrizesSubmenuUIModel,
                                                  public RotatingEventUIModel {
public:
    int Level() const override { return _uiService->GetRewardsProgressLevel(); }
    Ref<IQuestRotatingEventPrizesProgressBarModel> ProgressBarModel() const override;
    Ref<IMilestonesProgressBarUIModel> MilestonesProgressBarModel() const override;
    Ref<IPassTicketWidgetUIModel> PassTicketModel(const std::string& tierId) const override;
    Ref<ITierPrizesWidgetUIModel> TierPrizesModel(const std::string& tierId) const override;
};

/// The hub's page of prizes: the free ones and the pass's, on either side of the goals.
class QuestRotatingEventHubPrizesSubmenu : public SubMenuView<IQuestRotatingEventHubPrizesSubmenuUIModel>,
                                           public IPassTicketWidgetEventsListener,
                                           public IPrizeGoalWidgetEventsListener {
public:
    static void Describe(Type<QuestRotatingEventHubPrizesSubmenu>& type);

    void OnClaimTierRewardsButtonClicked(const std::string& tierId) override { _menuService->ClaimTierRewards(tierId); }
    void OnPurchaseTierButtonClicked(const std::string& tierId) override { _menuService->PurchaseTier(tierId); }
    void OnClaimPrizeButtonClicked(const std::string& prizeId) override { _menuService->ClaimPrize(prizeId); }

protected:
    void InitializeInternal() override;
    void SubscribeToEventsInternal() override;
    void SetDataInternal(const Ref<IQuestRotatingEventHubPrizesSubmenuUIModel>& model) override;
    void RefreshInternal() override;
    void PreShow() override;
    void PreHide() override { _menuShownInThisSession = true; }
    void PostHide() override;

private:
    /// The first prize that can be claimed, else the last but one that has been reached.
    Ref<PrizeGoalWidget> FindFocusWidget() const;
    void FocusScroll(const PrizeGoalWidget& prize);

    Inject<IQuestRotatingEventHubMenuUIService> _menuService;
    Ref<Label> _levelLabel;
    Ref<QuestRotatingEventPrizesProgressBarWidget> _progressBarWidget;
    Ref<GalvoraButton> _levelUpButton;
    Ref<Node> _progressCheckIcon;
    Ref<PassTicketWidget> _freePassTicketWidget;
    Ref<PassTicketWidget> _premiumPassTicketWidget;
    Ref<TierPrizesWidget> _freeTierPrizesWidget;
    Ref<TierPrizesWidget> _premiumTierPrizesWidget;
    Ref<QuestRotatingEventHubMilestonesProgressBar> _milestonesProgressBarWidget;
    Ref<ScrollRect> _scrollRect;
    Ref<RectTransform> _veil;
    float _focusScrollOffset = 58;
    float _prizesShowFrecuency = 0.2f;
    bool _menuShownInThisSession = false;
};

} // namespace game
