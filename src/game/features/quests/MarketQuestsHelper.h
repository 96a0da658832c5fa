#pragma once

#include "game/base/data/quests/QuestGroupDynamicModel.h"
#include "game/base/data/quests/QuestGroupStaticModel.h"
#include "game/features/quests/MarketQuestDynamicModel.h"
#include "game/features/quests/MarketQuestStaticModel.h"

namespace game {

class MarketGameDynamicModel;
class MarketGameStaticModel;
class ServerTimeController;
class ServerTimerDynamicModel;

/// Looks up the templates of quests and the player's records of them. An unknown id answers nothing.
class MarketQuestsHelper : public virtual Object {
public:
    static void Describe(Type<MarketQuestsHelper>& type);

    /// The override of that id, if there is one.
    Ref<MarketQuestStaticModel> GetQuestStaticModel(const std::string& id) const;

    /// As they are authored, without overrides.
    List<Ref<MarketQuestStaticModel>> GetAllQuestStaticModels() const;
    Ref<QuestGroupStaticModel> GetQuestGroupStaticModel(const std::string& id) const;

    Ref<MarketQuestDynamicModel> GetQuestDynamicModel(const std::string& id) const;
    List<Ref<MarketQuestDynamicModel>> GetQuests() const;
    Ref<QuestGroupDynamicModel> GetQuestGroupDynamicModel(const std::string& id) const;
    List<Ref<QuestGroupDynamicModel>> GetQuestGroups() const;

    /// The template of one of the player's quests, and of one of the player's groups.
    Ref<MarketQuestStaticModel> GetTemplateOfQuest(const std::string& questId) const;
    Ref<QuestGroupStaticModel> GetTemplateOfGroup(const std::string& groupId) const;

    Ref<ServerTimerDynamicModel> GetTimer(const std::string& questId) const;

    /// Also true of a quest without a timer.
    bool HasExpired(const std::string& questId) const;

    void AddOverrideQuestStaticModel(const std::string& id, const Ref<MarketQuestStaticModel>& quest) {
        _overrides.Set(id, quest);
    }
    void RemoveOverrideQuestStaticModel(const std::string& id) { _overrides.Remove(id); }
    void RemoveAllOverrides() { _overrides.Clear(); }

private:
    Inject<MarketGameDynamicModel> _dynamicModel;
    Inject<MarketGameStaticModel> _staticModel;
    Inject<ServerTimeController> _serverTime;
    Map<std::string, Ref<MarketQuestStaticModel>> _overrides;
};

} // namespace game
