/*
 * Lets the hub's pages act on the running event without knowing the systems behind it. The prizes
 * and quests pages hold the service by its interface and forward clicks with the id of the prize,
 * tier or quest concerned. The rank page gives the same service to its list as the source of prize
 * details.
 */
#pragma once

#include "game/base/server/GachaPrizesModel.h"
#include "game/features/rotating_events/ui/hub/IQuestRotatingEventHubMenuUIService.h"

namespace game {

// Names suffice because these types appear here only within Ref and Inject or as references; code
// that uses their members must include their headers.
class GalvoraUISystem;
class IPrizeUIModel;
class IQuestRelatedRotatingEventUIService;
class IQuestRotatingEventHubMenuUIModel;
class IRewardsUIService;
class IRotatingEventQuestGroupRewardService;
class IRotatingEventQuestsSystem;
class IRotatingEventsRewardsSubController;
class RotatingEventsService;

/// Passes the hub's wishes on to the running event.
class QuestRotatingEventHubMenuUIService : public IQuestRotatingEventHubMenuUIService {
public:
    static void Describe(Type<QuestRotatingEventHubMenuUIService>& type);

    Ref<IQuestRotatingEventHubMenuUIModel> GetMenuUIModel() const override;
    Ref<IPrizeInfoPopupWidgetUIModel> GetPrizeInfoModel(const Ref<IPrizeUIModel>& prize) const override;
    void ClaimPrize(const std::string& prizeId) override;
    void PurchaseTier(const std::string& tierId) override;

    // A call through this class must pass all three arguments, whereas the prizes page, calling
    // through the interface, passes the tier id alone.
    void ClaimTierRewards(const std::string& tierId, const Action<>& onClaimSuccess,
                          const Action<>& onClaimFailed) override;
    void ClaimQuest(const std::string& questId) override;
    void ShowLegendaryRideInfo() override;
    void ClaimQuestSetReward() override;
    void ShowLevelUpProgressMenu() override;
    void NavigateToQuest(const std::string& questId) override;
    void ShowQuestRotatingEventInfoMenu() override;
    void ClaimAllQuest() override;

private:
    IRotatingEventsRewardsSubController& Rewards() const;

    void OnSetClaimed(const GachaPrizes& prizes);

    Inject<Container> _diContainer;
    Inject<RotatingEventsService> _rotatingEventsService;
    Inject<IRotatingEventQuestsSystem> _rotatingEventQuestsSystem;
    Inject<IQuestRelatedRotatingEventUIService> _rotatingEventUIService;
    Inject<GalvoraUISystem> _uiSystem;
    Inject<IRotatingEventQuestGroupRewardService> _questGroupRewardService;
    Inject<IRewardsUIService> _rewardsUIService;
};

} // namespace game
