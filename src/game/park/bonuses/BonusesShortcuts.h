#pragma once

#include "game/Game.h"

namespace game {

class IBonusesSystem;

/// Lets a developer try a bonus out from the scene.
class BonusesShortcuts : public Component {
public:
    static void Describe(Type<BonusesShortcuts>& type);

    // For the whole park, with the owner as the source.
    void ApplyBonus();
    void RemoveBonus();
    void GetBonus();

    /// For each of the first visitors.
    void ApplyLocalBonus();

private:
    Inject<IBonusesSystem> _bonusesSystem;
    std::string _ownerID;
    std::string _bonusID;
    float _bonusValue = 0;
};

} // namespace game
