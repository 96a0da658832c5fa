#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

class GachaPrizesModel;
class IQuestRotatingEventBoardWidgetUIModel;
class IRankingButtonUIModel;
class ISpecialRideBonusUIModel;
class ISpecialRideSkinUIModel;

class IQuestRotatingEventAccessUIModel : public virtual Object {};

/// What the menus ask about the running quest event.
class IQuestRelatedRotatingEventUIService : public virtual Object {
public:
    virtual std::string GetCurrentEventTokenGeneratorId() const = 0;
    virtual std::string GetCurrentEventRewardId() const = 0;
    virtual std::string GetRideName(const std::string& rideId) const = 0;
    virtual int GetMaxTokenSlots() const = 0;
    virtual std::string GetEvolutionForSlotIndexUnlock(int slotIndex) const = 0;
    virtual int GetSpecialRideLevel(const std::string& rideId) const = 0;
    virtual std::string GetRideDesc(const std::string& rideId) const = 0;
    virtual Ref<Sprite> GetEventRideSprite(const std::string& rideId) const = 0;
    virtual Ref<Sprite> GetEventRideSmallSprite(const std::string& rideId) const = 0;
    virtual Ref<Sprite> GetEventTokenSprite(const std::string& rideId) const = 0;
    virtual List<Ref<ISpecialRideBonusUIModel>> GetSpecialRideBonusUIModels(const std::string& rideId,
                                                                            int levelIndex) const = 0;
    virtual List<Ref<ISpecialRideSkinUIModel>> GetSpecialRideSkinUIModels(const std::string& rideId, int levelIndex,
                                                                          bool includeLowerLevels) const = 0;
    virtual int GetUnclaimedQuestsAmount() const = 0;
    virtual Ref<IQuestRotatingEventAccessUIModel> GetAccessUIModel() const = 0;
    virtual Ref<IQuestRotatingEventBoardWidgetUIModel> GetEventBoardUIModel() const = 0;
    virtual Ref<IRankingButtonUIModel> GetRankingButtonUIModel() const = 0;
    virtual void NavigateToQuest(const std::string& questId) = 0;
    virtual void TravelBackToRegularIsland() = 0;
};

} // namespace game
