#pragma once

#include "game/features/rotating_events/quests/RotatingEventQuestController.h"

namespace game {

class IGameDynamicModel;
class IRotatingEventQuestsStaticModelRepository;
class MarketSystem;
class RotatingEventModel;
class IRotatingEventQuestsGroupStaticModel;
class IRotatingEventQuestStaticModel;

/// Deals all the quests of an event.
class IRotatingEventQuestsGenerator : public virtual Object {
public:
    using Quests = List<Ref<RotatingEventQuestController>>;

    /// Whether there are none, or one leads to a zone that the event does not have.
    virtual bool HasToRegenerateQuest(const RotatingEventBaseController& eventController,
                                      const Quests& quests) const = 0;

    /// Tier after tier, each with its free quests first. Their statistics start from 0 again.
    virtual Quests GenerateQuests(const RotatingEventBaseController& eventController) = 0;
};

/// Draws the quests from the templates of their tier and kind.
class RotatingEventQuestsGenerator : public IRotatingEventQuestsGenerator {
public:
    static void Describe(Type<RotatingEventQuestsGenerator>& type);

    bool HasToRegenerateQuest(const RotatingEventBaseController& eventController, const Quests& quests) const override;
    Quests GenerateQuests(const RotatingEventBaseController& eventController) override;

    // The seconds between two tiers, and those before the finish in which none begins.
    int GetNewQuestsRate(const IRotatingEventQuestsGroupStaticModel& group) const;
    int GetGenerationEndtimeOffset(const IRotatingEventQuestsGroupStaticModel& group) const;

    static std::string GenerateQuestId(const std::string& eventId, int count);
    static bool QuestHasUnavailableTarget(const IRotatingEventQuestModel& quest,
                                          const List<std::string>& availableZones);

private:
    struct Tier {
        int number = 1;
        int64_t unlockTimestamp = 0;
    };

    int TestValueOr(const char* variable, int authored) const;
    void AddQuest(Quests& quests, const RotatingEventModel& event, const Tier& tier, bool isPremium);
    std::optional<RotatingEventQuestData> GenerateRandomQuestData(const Quests& dealt, int tier, bool isPremium,
                                                                  const List<std::string>& zones) const;
    Ref<IRotatingEventQuestStaticModel> DrawTemplate(const Quests& dealt, int tier, bool isPremium) const;

    Inject<Container> _container;
    Inject<IRotatingEventQuestsStaticModelRepository> _repository;
    Inject<MarketSystem> _marketSystem;
    Inject<IGameDynamicModel> _dynamicModel;
};

} // namespace game
