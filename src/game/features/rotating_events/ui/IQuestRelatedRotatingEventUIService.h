#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class IQuestRotatingEventAccessUIModel;
class IQuestRotatingEventBoardWidgetUIModel;
class IQuestRotatingEventEntryPopupModel;
class IQuestRotatingEventMainMenuWidgetUIModel;
class IRankingButtonUIModel;
class IRewardShopOfferWidgetModel;
class IShopOfferWidgetModel;
class ISpecialRideBonusUIModel;
class ISpecialRideSkinUIModel;

/// What the menus ask about the running quest event and about the special rides. It keeps nothing.
class IQuestRelatedRotatingEventUIService : public virtual Object {
public:
    // New models. These need a current event.
    virtual Ref<IQuestRotatingEventAccessUIModel> GetAccessUIModel() const = 0;
    virtual Ref<IQuestRotatingEventEntryPopupModel> GetQuestRotatingEventEntryPopupModel() const = 0;
    virtual Ref<IQuestRotatingEventMainMenuWidgetUIModel> GetQuestrotatingEventMainMenuWidgetUIModel() const = 0;
    virtual Ref<IQuestRotatingEventBoardWidgetUIModel> GetEventBoardUIModel() const = 0;
    virtual Ref<IRankingButtonUIModel> GetRankingButtonUIModel() const = 0;

    // The pass on sale. Without a quest event the offer is not active.
    virtual Ref<IShopOfferWidgetModel> GetShopOfferWidgetModel() const = 0;
    virtual Ref<IRewardShopOfferWidgetModel> GetRewardShopOfferWidgetModel(const std::string& type,
                                                                           const std::string& internalId) const = 0;
    virtual void PurchaseOffer(const std::string& inAppId, const Action<>& onSuccess) = 0;

    // What a level of a ride grants. The first form takes the ride's present level.
    virtual List<Ref<ISpecialRideBonusUIModel>> GetSpecialRideBonusUIModels(const std::string& rideId,
                                                                            int levelIndex) const = 0;
    virtual List<Ref<ISpecialRideBonusUIModel>> GetSpecialRideBonusUIModels(const std::string& rideId, int levelIndex,
                                                                            int tokenEntityLevel) const = 0;
    virtual List<Ref<ISpecialRideSkinUIModel>> GetSpecialRideSkinUIModels(const std::string& rideId, int levelIndex,
                                                                          bool includeAll) const = 0;

    // The ride that the event rewards: its token, its generator, its level. Empty and 0 without an event.
    virtual std::string GetCurrentEventRewardId() const = 0;
    virtual std::string GetCurrentEventTokenGeneratorId() const = 0;
    virtual int GetCurrentEventSpecialRideLevel() const = 0;

    /// The ride that an event of that template rewards.
    virtual std::string GetRideOfEvent(const std::string& staticId) const = 0;
    virtual int GetSpecialRideLevel(const std::string& specialRideId) const = 0;
    virtual std::optional<std::string> TryGetTokenGeneratorId(const std::string& rewardId) const = 0;

    virtual Ref<Sprite> GetEventBannerSprite(const std::string& rideId) const = 0;
    virtual Ref<Sprite> GetEventRideSprite(const std::string& rideId) const = 0;
    virtual Ref<Sprite> GetEventRideSmallSprite(const std::string& rideId) const = 0;
    virtual Ref<Sprite> GetEventTokenSprite(const std::string& rideId) const = 0;
    virtual Ref<Sprite> GetEventTokenRewardSprite(const std::string& rideId) const = 0;
    virtual Ref<Sprite> GetEventRideEntrySprite(const std::string& rideId) const = 0;
    virtual Ref<Sprite> GetEventHeaderSprite() const = 0;
    virtual std::string GetRideName(const std::string& rideId) const = 0;
    virtual std::string GetRideDesc(const std::string& rideId) const = 0;

    virtual int UnclaimedQuestsAmount() const = 0;

    /// How many of the event's goals have been reached.
    virtual int GetRewardsProgressLevel() const = 0;
    virtual int GetMaxTokenSlots() const = 0;
    virtual std::string GetEvolutionForSlotIndexUnlock(int slotIndex) const = 0;

    virtual void OnEnterButtonClicked() = 0;
    virtual void OnQuestRotatingEventAccessWidgetClicked() = 0;
    virtual void OnVipButtonClicked() = 0;
    virtual void TravelBackToRegularIsland() = 0;
    virtual void NavigateToQuest(const std::string& questId) = 0;

    /// Its levels, or how it is won while it has none.
    virtual void ShowSpecialRideInfo(const std::string& rideId) = 0;
};

} // namespace game
