/*
 * Decides whether a save counts as old and rewrites it in place while it is being loaded. The work
 * spans two runs of the game. In the running park, the gems are requested from the server, and
 * their arrival leaves a flag in the device's preferences and restarts the game. During the next
 * load, CheckAutoConvert finds the flag, removes it and changes the save before the park is built
 * from it. A save without the second island needs no flag for the change of mode.
 */
#include "game/boot/saves/SaveModeConverter.h"

#include "game/base/kernel/restart/RestartManager.h"
#include "game/base/server/CallFactory.h"
#include "game/base/server/calls/ResourceCalls.h"
#include "game/boot/saves/MarketSaveModel.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/features/managers/IGeneratorManagersSystem.h"
#include "game/park/analytics/GemsProgressUseCases.h"
#include "game/park/currencies/CurrencyAmount.h"
#include "game/park/generators/model/GeneratorStaticModel.h"
#include "game/park/market/MarketSystem.h"
#include "game/park/model/IslandModel.h"
#include "game/park/modes/IParkModesSystem.h"
#include "game/park/tables/GalvoraGameStaticModelProvider.h"
#include "game/park/tables/IslandStaticModel.h"
#include "game/park/tables/MarketConfigurationStaticModel.h"
#include "platform/device/Preferences.h"

namespace game {

namespace {

using platform::Preferences;

/// A converted park keeps its second island from the last but one evolution of the first.
bool KeepsWaterPark(int mainEvolution, const IslandStaticModel& mainIsland) {
    // Evolutions count from 0. With ten of them the limit is 8, so a park at 8 or 9 keeps the
    // island and one at 7 loses it.
    return mainEvolution >= mainIsland.evolutions.Count() - 2;
}

bool HasManagers(const Ref<GeneratorManagersPersistentData>& record) {
    return record && record->managers.Any([](const auto& manager) { return manager && manager->level > 0; });
}

bool HasOldManagers(const MarketSaveModel& save) {
    return HasManagers(save.generatorManagers) || HasManagers(save.eventGeneratorManagers);
}

/// A consent serves one load.
bool TakeFlag(const char* key) {
    // The presence of the key is the signal, and its value is not read. Deleting it here keeps a
    // later load from converting again without a new consent.
    const bool wasSet = Preferences::HasKey(key);
    Preferences::DeleteKey(key);
    return wasSet;
}

} // namespace

DESCRIBE(SaveModeConverter) {
    INJECT(_marketSystem, _parkModesSystem, _restartManager, _saveSystem, _staticModelProvider, _callFactory,
           _gemsProgressUseCases);
}

DESCRIBE(SaveModeConverterShortcuts) {
    INJECT(_converter);
    METHODS(ConvertToIncrementalModel);
}

bool SaveModeConverter::IsEnabled() const {
    return MarketConfigurationStaticModel::Tuning().migrationEnabled;
}

bool SaveModeConverter::HasConversionAvailable(const MarketSaveModel& save) const {
    return IsEnabled() && (save.mode == eParkModes::DEFAULT || HasOldManagers(save));
}

void SaveModeConverter::CheckAutoConvert(MarketSaveModel& save) {
    if (!HasConversionAvailable(save)) {
        return;
    }
    if (TakeFlag(MIGRATE_GENERATOR_MANAGERS_SAVE_DATA)) {
        // The managers of the current format are emptied together with both older records, and the
        // collections go too. Empty records also make HasOldManagers false for this save from here
        // on.
        save.generatorManagers = New<GeneratorManagersPersistentData>();
        save.eventGeneratorManagers = New<GeneratorManagersPersistentData>();
        save.generatorManagersV3 = New<GeneratorManagersPersistentData>();
        save.collections = nullptr;
    }
    // The order of the two tests matters. Without the second island the flag is not looked at, and
    // so not removed either.
    if (!save.islands.Contains(WATER_ISLAND_ID) || TakeFlag(MIGRATE_SAVE_PLAYER_PREF)) {
        Convert(save);
    }
}

void SaveModeConverter::Convert(MarketSaveModel& save) const {
    save.mode = eParkModes::INCREMENTAL;
    const IslandStaticModel& mainIsland = *_staticModelProvider->GetIslandStaticModel(MAIN_ISLAND_ID);
    // This compares the stored evolution, before the loop below limits it, and needs a main island
    // in the save.
    if (!KeepsWaterPark(save.islands.At(MAIN_ISLAND_ID)->evolution, mainIsland)) {
        save.islands.Remove(WATER_ISLAND_ID);
    }
    // This has to follow the removal above, or the save could name an island that it no longer
    // holds.
    save.currentIslandId = save.islands.Contains(WATER_ISLAND_ID) ? WATER_ISLAND_ID : MAIN_ISLAND_ID;

    for (const auto& [islandId, island] : save.islands) {
        if (const Ref<IslandStaticModel> record = _staticModelProvider->GetIslandStaticModel(islandId)) {
            // With ten evolutions in the table, a stored 12 becomes 9. An island that the tables
            // do not know keeps its value.
            island->evolution = Clamp(island->evolution, 0, record->evolutions.Count() - 1);
        }
        for (const auto& [zoneId, zone] : island->zones) {
            const Ref<GeneratorStaticModelBase> ride = _staticModelProvider->GetGeneratorStaticModel(zoneId);
            // Token rides keep their stored level, as do zones that have no entry in the tables.
            if (zone && ride && !ride.As<GeneratorStaticModelToken>()) {
                zone->level = Clamp(zone->level, 0, ride->max_level);
            }
        }
    }
}

bool SaveModeConverter::HasConversionAvailable() const {
    return IsEnabled() && (IsDefaultMode() || IsGeneratorManagersMode());
}

bool SaveModeConverter::IsGeneratorManagersMode() const {
    // False until a save has been loaded.
    return _saveSystem->LastLoadedSaveModel && HasOldManagers(*_saveSystem->LastLoadedSaveModel);
}

bool SaveModeConverter::IsDefaultMode() const {
    return _parkModesSystem->CurrentMode() == eParkModes::DEFAULT;
}

bool SaveModeConverter::HasEnoughProgressToStayInWaterPark() const {
    return KeepsWaterPark(GetIslandLevel(MAIN_ISLAND_ID), *_staticModelProvider->GetIslandStaticModel(MAIN_ISLAND_ID));
}

int SaveModeConverter::GetIslandLevel(const std::string& islandId) const {
    return _marketSystem->HasReachedIsland(islandId) ? _marketSystem->GetIslandModel(islandId)->evolution : 0;
}

void SaveModeConverter::GiveGemsReward(const Action<>& onFailed) {
    // The amount is fixed before the call, so the event books the same number that the server was
    // asked for.
    const int amount = GetGemsRewardsAmount();
    const auto onGiven = [this, amount] {
        _gemsProgressUseCases->AddGemsEarnEvent(amount, {"VERSION_MIGRATION"});
        // The flag must be written before the restart, because the next load looks for it. If the
        // call fails, neither happens.
        SetMigrationFlag();
        _restartManager->Restart();
    };
    const Ref<CallAddPremium> call = _callFactory->Create<CallAddPremium>();
    call->SetCurrency(CurrencyIds::Gems);
    call->SetAmount(amount);
    call->Call({this, onGiven}, {this, onFailed});
}

void SaveModeConverter::SetMigrationFlag() {
    // When both reasons apply, the flag for the managers is the one that is set.
    Preferences::SetInt(IsGeneratorManagersMode() ? MIGRATE_GENERATOR_MANAGERS_SAVE_DATA : MIGRATE_SAVE_PLAYER_PREF, 1);
}

} // namespace game
