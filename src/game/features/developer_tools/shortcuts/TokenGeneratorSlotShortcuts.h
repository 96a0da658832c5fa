#pragma once

#include "game/Game.h"

namespace game {

class ITokenGeneratorSlotSystem;
class MarketGameDynamicModel;
class MarketGameStaticModel;

/// A developer's handles on the token rides and their slots. Levels change on the device only, and unannounced.
class TokenGeneratorSlotShortcuts : public Component {
public:
    static void Describe(Type<TokenGeneratorSlotShortcuts>& type);

    // What its fields can name.
    List<std::string> GetGeneratorIds() const;
    List<std::string> GetTokenEntityIds() const;
    List<std::string> GetSlotsIds() const;
    void OnGeneratorIdSelected() { _tokenEntityId = _generatorId; }

    int GetTokenEntityLevel(const std::string& generatorId) const;

    /// Changes the record of the ride, or else adds one for the entity.
    void ForceSetTokenEntity(const std::string& generatorId, const std::string& tokenEntityId, int level, int tokens);
    void SetTokenEntity() { ForceSetTokenEntity(_generatorId, _tokenEntityId, _level, _tokens); }
    void LevelUpGenerator();
    void LevelUpAllGenerator();

    void AssignGeneratorToSlot();
    void RemoveGeneratorFromSlot();

private:
    Inject<ITokenGeneratorSlotSystem> _system;
    Inject<MarketGameDynamicModel> _gameDynamicModel;
    Inject<MarketGameStaticModel> _marketGameStaticModel;

    std::string _slotId;
    std::string _generatorId;
    std::string _tokenEntityId;
    int _level = 0;
    int _tokens = 0;
};

} // namespace game
