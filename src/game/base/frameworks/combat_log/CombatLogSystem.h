#pragma once

#include "engine/scene/Scene.h"
#include "game/base/frameworks/combat_log/CombatLogEntry.h"
#include "game/base/server/CallBase.h"

namespace game {

class CallFactory;
class IGameDynamicModel;
class UserModel;

enum class EVictoryFilter { None, Victory, Defeat };
enum class ETypeFilter { None, Attack, Defense };

/// Asks for the player's recent fights.
class CallRefreshCombatLog : public CallBase {
public:
    static void Describe(Type<CallRefreshCombatLog>& type);

    CallRefreshCombatLog() : CallBase("CombatLog/RefreshData", Session::None, FillsPlayer) {}
    void OnInject() override;

protected:
    /// In this reply, "gameData" is the dynamic model.
    void ReadGameData(const Json& json) override;

private:
    Inject<UserModel> _player;
    Inject<IGameDynamicModel> _gameData;
};

/// The fights that pass a filter. The warehouse is read anew at each asking.
class CombatLogSelection {
public:
    using Filter = std::function<bool(const ICombatLogEntry&)>;

    CombatLogSelection(Ref<IWarehouse<ICombatLogEntry>> entries, Filter filter)
        : _entries(std::move(entries)), _filter(std::move(filter)) {}

    List<Ref<ICombatLogEntry>> ToList() const { return _entries->Find(_filter); }

private:
    Ref<IWarehouse<ICombatLogEntry>> _entries;
    Filter _filter;
};

/// The recent fights, for games in which players fight each other.
class ICombatLogSystem : public virtual Object {
public:
    virtual void RefreshData(const Action<bool>& onServerReply) = 0;
    /// An empty context stands for all.
    virtual CombatLogSelection FindEntries(const std::string& contextFilter, EVictoryFilter victoryFilter,
                                           ETypeFilter typeFilter) const = 0;
};

/// Keeps the fights in their warehouse.
class CombatLogSystem : public ICombatLogSystem {
public:
    static void Describe(Type<CombatLogSystem>& type);

    void RefreshData(const Action<bool>& onServerReply) override;
    CombatLogSelection FindEntries(const std::string& contextFilter, EVictoryFilter victoryFilter,
                                   ETypeFilter typeFilter) const override;

private:
    void RegisterEntries();

    Inject<CombatLogEntryWarehouse> _combatLogEntries;
    Inject<CallFactory> _refreshCallFactory;
    Inject<CombatLogEntry::Factory> _entryFactory;
    Inject<IGameDynamicModel> _gameDynamicModel;
};

/// Binds the combat log.
class DiCombatLogInstaller : public SceneInstaller {
public:
    void InstallBindings(Container& container) override;
};

} // namespace game
