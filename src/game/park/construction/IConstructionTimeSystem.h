#pragma once

#include "game/park/construction/ConstructionTimePersistentData.h"

namespace game {

/// What is built over time: a new ride, or the level of a ride that is one of its milestones.
enum class eConstructionType { NONE, FIRST_BUILD, MILESTONE };
ENUM_NAMES(eConstructionType, NONE, FIRST_BUILD, MILESTONE);

/// The timed constructions of the current island's rides. When one ends, its ride gains a level at no price.
/// Their state lives in the rides' models. A zone without a ride gets neutral answers.
class IConstructionTimeSystem : public virtual Object {
public:
    virtual void Initialize() = 0;
    virtual void Dispose() = 0;

    /// Counts as researched whatever the player passed before it had to be.
    virtual void PostLoad() = 0;

    /// Completes the constructions whose time is up.
    virtual void Tick(float deltaTime) = 0;

    // A level-up needs both.
    virtual bool IsFirstBuildConstructionResearched(const std::string& zone) const = 0;
    virtual bool IsConstructionMilestoneLevelUpUnlocked(const std::string& zone, int currentLevel,
                                                        int levelsAmount) const = 0;

    virtual eConstructionType GetConstructionTypeToStart(const std::string& zone, int levelsAmount = 1) const = 0;
    bool CanStartConstruction(const std::string& zone, int levelsAmount = 1) const {
        return GetConstructionTypeToStart(zone, levelsAmount) != eConstructionType::NONE;
    }

    /// The caller has paid. One that takes no time is completed at once.
    virtual bool StartConstruction(const std::string& zone, int researchCost, int durationSeconds,
                                   int levelsAmount) = 0;

    virtual eConstructionType GetConstructionTypeInProgress(const std::string& zone) const = 0;
    bool IsConstructionInProgress(const std::string& zone) const {
        return GetConstructionTypeInProgress(zone) != eConstructionType::NONE;
    }
    virtual int GetConstructionRemainingTime(const std::string& zone) const = 0;
    virtual int GetConstructionGemsCost(const std::string& zone) const = 0;

    /// Ends a construction early. One whose time is up is left to the tick.
    virtual bool CompleteConstruction(const std::string& zone, bool acceleratedWithGems) = 0;

    virtual Ref<ConstructionTimePersistentData> GeneratePersistentData() const = 0;

    /// Keeps the record, for the save to ask for each ride as it rebuilds them.
    virtual void LoadPersistentData(const Ref<ConstructionTimePersistentData>& record) = 0;
    virtual std::optional<ConstructionTimeGeneratorPersistentData>
    TryGetGeneratorPersistentData(const std::string& islandId, const std::string& zone) const = 0;
};

/// Binds the timed constructions.
struct ConstructionTimeModuleInstaller {
    static void InstallBindings(Container& container);
};

} // namespace game
