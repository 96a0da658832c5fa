/*
 * Fetches the player's fights and keeps them as entries in a warehouse, from which filtered
 * selections are read. RefreshData sends the call, whose reply is read into the dynamic model;
 * RegisterEntries then carries the records over, and only after that is the caller told.
 */
#include "game/base/frameworks/combat_log/CombatLogSystem.h"

#include "game/base/data/model/IGameDynamicModel.h"
#include "game/base/data/user/UserModel.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/ServerTimeController.h"

namespace game {

DESCRIBE(CallRefreshCombatLog) {
    INJECT(_player, _gameData);
}

// The parameters are set here and not in the constructor, because the injected user model and
// clock are not available earlier.
void CallRefreshCombatLog::OnInject() {
    CallBase::OnInject();
    AddParameter("id_user", _player->id_user);
    AddParameter("time", _serverTimeController->GetServerTimestamp());
}

void CallRefreshCombatLog::ReadGameData(const Json& json) {
    // A reply without game data leaves the dynamic model as it was.
    if (!json.IsNull()) {
        ReadObject(json, *_gameData);
    }
}

DESCRIBE(CombatLogSystem) {
    INJECT(_combatLogEntries, _refreshCallFactory, _entryFactory, _gameDynamicModel);
}

void CombatLogSystem::RefreshData(const Action<bool>& onServerReply) {
    const auto onOk = [this, onServerReply] {
        // Runs before the callback, so a caller that reads the entries on true finds the new ones.
        RegisterEntries();
        onServerReply(true);
    };
    _refreshCallFactory->Create<CallRefreshCombatLog>()->Call({this, onOk},
                                                              {this, [onServerReply] { onServerReply(false); }});
}

// Entries whose fight is no longer in the log are not removed here.
void CombatLogSystem::RegisterEntries() {
    const Ref<ICombatLogContainer> container = _gameDynamicModel.As<ICombatLogContainer>();
    if (!container) {
        return;
    }
    for (const Ref<CombatLogEntryDynamicModel>& record : container->CombatLog()) {
        Ref<CombatLogEntry> entry = _combatLogEntries->Find(record->id).As<CombatLogEntry>();
        if (!entry) {
            entry = _entryFactory->Create();
            _combatLogEntries->RegisterAndResolve(record->id, entry);
        }
        // Done for known entries as well, so that they show the newest record.
        entry->AssociateWith(record);
    }
}

// The lambda copies the filters, so the selection can outlive the arguments.
CombatLogSelection CombatLogSystem::FindEntries(const std::string& contextFilter, EVictoryFilter victoryFilter,
                                                ETypeFilter typeFilter) const {
    return {_combatLogEntries, [=](const ICombatLogEntry& entry) {
                return (contextFilter.empty() || entry.Context() == contextFilter) &&
                       victoryFilter != (entry.IsVictory() ? EVictoryFilter::Defeat : EVictoryFilter::Victory) &&
                       typeFilter != (entry.IsDefense() ? ETypeFilter::Attack : ETypeFilter::Defense);
            }};
}

REGISTER(DiCombatLogInstaller);

void DiCombatLogInstaller::InstallBindings(Container& container) {
    container.Bind<CombatLogEntryWarehouse, IWarehouse<ICombatLogEntry>>();
    container.BindWithInterfaces<CombatLogSystem>();
    container.Bind<CombatLogEntry::Factory>();
    BindCalls<CallRefreshCombatLog>(container);
}

} // namespace game
