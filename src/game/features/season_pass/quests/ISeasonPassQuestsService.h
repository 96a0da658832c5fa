#pragma once

#include "game/Game.h"

namespace game {

class MarketQuestDynamicModel;
class MarketQuestStaticModel;

/// A place for one quest of a certain variant, on one of the pass's tracks.
class SeasonPassQuestSlot : public virtual Object {
public:
    bool IsEmpty() const;
    bool IsValid() const;
    // Empty texts while it is empty.
    std::string QuestId() const;
    std::string Goal() const;

    void SetQuest(const Ref<MarketQuestDynamicModel>& dynamicModel, const Ref<MarketQuestStaticModel>& staticModel);
    void Clear();

    int Index = 0;
    std::string Variant;
    bool IsPremium = false;
    bool IsElite = false;
    Ref<MarketQuestDynamicModel> DynamicModel;
    Ref<MarketQuestStaticModel> StaticModel;
};

struct SeasonPassQuestsSlotPersistentData {
    static void Describe(Type<SeasonPassQuestsSlotPersistentData>& type);

    int index = 0;
    std::string questId;
    bool isPremium = false;
};

/// The slots of one season in the save.
class SeasonPassQuestsPersistentData : public virtual Object {
public:
    static void Describe(Type<SeasonPassQuestsPersistentData>& type);

    std::string eventId;
    List<SeasonPassQuestsSlotPersistentData> slots;
};

/// Keeps the slots of the current pass filled with the quests that earn its points.
class ISeasonPassQuestsService : public virtual Object {
public:
    /// Restores the slots from the save, once the park stands.
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void Dispose() = 0;

    virtual const List<Ref<SeasonPassQuestSlot>>& QuestSlots() const = 0;
    virtual int QuestToClaimAmount() const = 0;
    bool HasQuestToClaim() const { return QuestToClaimAmount() > 0; }

    /// Fills the empty slots, and calls back once, whether or not all could be filled. While that is under way already,
    /// or without a pass, it calls back at once.
    virtual void RefreshSeasonPassQuests(const Action<>& onCompleted = {}) = 0;
    virtual void ClearSlotWithQuest(const std::string& questId) = 0;
    /// After a failure the quest stays in its slot.
    virtual void ReplaceQuest(const std::string& questId, const Action<bool>& onComplete = {}) = 0;

    virtual Ref<SeasonPassQuestsPersistentData> GeneratePersistentData() = 0;
    /// A record of another season is dropped.
    virtual void LoadPersistentData(const Ref<SeasonPassQuestsPersistentData>& record) = 0;
};

} // namespace game
