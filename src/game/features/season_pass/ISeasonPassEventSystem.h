#pragma once

#include "game/features/season_pass/ISeasonPassEventController.h"
#include "game/features/season_pass/SeasonPassPersistentData.h"

namespace game {

/// The season passes. At most one is current: the first of the table whose season is running.
class ISeasonPassEventSystem : public virtual Object {
public:
    /// Makes every pass anew. The save is loaded after this.
    virtual void Initialize() = 0;
    virtual void Tick(float deltaTime) = 0;
    virtual void SimulateOffline() = 0;

    virtual List<Ref<ISeasonPassEventController>> EventControllers() const = 0;
    virtual Ref<ISeasonPassEventController> GetCurrentSeasonPass() const = 0;
    bool IsAnySeasonPassEventActive() const { return static_cast<bool>(GetCurrentSeasonPass()); }
    virtual Ref<SeasonPassEventDynamicModel> GetSeasonPassEventDynamicModel(const std::string& staticId) const = 0;

    virtual Ref<SeasonPassSystemPersistentData> GeneratePersistentData() = 0;
    virtual void LoadPersistentData(const Ref<SeasonPassSystemPersistentData>& record) = 0;
};

/// Binds the passes, their dates and their quests.
struct SeasonPassModuleInstaller {
    static void InstallBindings(Container& container);
};

/// Binds what the passes need of the park, and what the park's menus call.
struct SeasonPassGameInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
