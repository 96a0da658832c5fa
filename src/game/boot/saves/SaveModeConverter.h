#pragma once

#include "game/Game.h"

namespace game {

class CallFactory;
class GalvoraGameStaticModelProvider;
class GemsProgressUseCases;
class IParkModesSystem;
class MarketSaveModel;
class MarketSystem;
class RestartManager;
class SaveSystem;

/// Moves a save from the default park mode to the incremental one, and clears managers of an older format.
/// A player who owns the second island is asked first and given gems; the conversion then happens at the restart.
class SaveModeConverter : public virtual Object {
public:
    static constexpr const char* MAIN_ISLAND_ID = "main";
    static constexpr const char* WATER_ISLAND_ID = "water";
    static constexpr const char* MIGRATE_SAVE_PLAYER_PREF = "MIGRATE_SAVE_DATA";
    static constexpr const char* MIGRATE_GENERATOR_MANAGERS_SAVE_DATA = "MIGRATE_GENERATOR_MANAGERS_SAVE_DATA";
    static constexpr int GEMS_REWARD = 250;
    static constexpr int MANAGERS_GEMS_REWARD = 500;

    static void Describe(Type<SaveModeConverter>& type);

    // While a save is being loaded.
    bool HasConversionAvailable(const MarketSaveModel& save) const;
    void CheckAutoConvert(MarketSaveModel& save);

    // For the menus, about the running park.
    bool HasConversionAvailable() const;
    bool IsGeneratorManagersMode() const;
    bool IsDefaultMode() const;
    int GetGemsRewardsAmount() const { return IsGeneratorManagersMode() ? MANAGERS_GEMS_REWARD : GEMS_REWARD; }
    bool HasEnoughProgressToStayInWaterPark() const;
    int GetIslandLevel(const std::string& islandId) const;

    /// Once the server has given the gems, notes the player's consent and restarts the game.
    void GiveGemsReward(const Action<>& onFailed = {});
    void SetMigrationFlag();

private:
    bool IsEnabled() const;
    void Convert(MarketSaveModel& save) const;

    Inject<MarketSystem> _marketSystem;
    Inject<IParkModesSystem> _parkModesSystem;
    Inject<RestartManager> _restartManager;
    Inject<SaveSystem> _saveSystem;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
    Inject<CallFactory> _callFactory;
    Inject<GemsProgressUseCases> _gemsProgressUseCases;
};

/// Lets a developer start the conversion without its popup.
class SaveModeConverterShortcuts : public Component {
public:
    static void Describe(Type<SaveModeConverterShortcuts>& type);

    void ConvertToIncrementalModel() { _converter->GiveGemsReward(); }

private:
    Inject<SaveModeConverter> _converter;
};

} // namespace game
