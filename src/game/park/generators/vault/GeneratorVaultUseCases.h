#pragma once

#include "game/Game.h"

namespace game {

class GalvoraGameStaticModelProvider;
class GeneratorControllerBase;
class GeneratorControllerCommon;
class IslandModel;
class MarketSystem;
class TutorialSystem;

/// What the park and its menus do with the rides' vaults. A building without a vault answers false or 0.
class GeneratorVaultUseCases : public virtual Object {
public:
    static constexpr int NeverAutomated = std::numeric_limits<int>::max();

    static void Describe(Type<GeneratorVaultUseCases>& type);

    // Emptying a full vault, by a tap or by its manager.
    bool CanCollect(const std::string& generatorId) const;
    void Collect(const std::string& generatorId);
    void AutoCollect(const std::string& generatorId);

    // A manager empties the vault from a level on that the evolution sets.
    int GetLevelNeededForAutomation(const std::string& managerId, const IslandModel& island) const;
    int GetLevelNeededForAutomation(const GeneratorControllerBase& controller) const;
    bool IsAutomationUnlocked(const GeneratorControllerBase& controller) const;
    bool IsAutomationUnlocked(const std::string& generatorId) const;
    bool UnlocksAutomationOnCurrentLevel(const GeneratorControllerBase& controller) const;
    bool UnlocksAutomationOnNextLevel(const GeneratorControllerBase& controller) const;
    bool ShouldAutomationBeHidden() const;

    // The island's vaults. A position is zero when there is no such vault.
    bool IsAnyAutomationUnlocked() const;
    bool IsAnyVaultWaitingForCollect() const;
    Vec3 GetFirstVaultToCollectPosition() const;
    Vec3 GetRandomVaultPosition() const;

    /// What a vault would have paid in that time.
    double GetWelcomeBackVaultGeneration(const std::string& generatorId, double seconds) const;

private:
    Ref<GeneratorControllerCommon> FindRide(const std::string& generatorId) const;
    List<Ref<GeneratorControllerCommon>> GetBuiltRides() const;

    Inject<TutorialSystem> _tutorialSystem;
    Inject<MarketSystem> _marketSystem;
    Inject<GalvoraGameStaticModelProvider> _staticModelProvider;
};

} // namespace game
