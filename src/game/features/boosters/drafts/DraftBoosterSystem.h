#pragma once

#include "game/Game.h"

namespace game {

/// The running boosters of one strength.
class DraftBoosterGroupModel : public virtual Object {
public:
    float multiplier = 1;
    float remainingTime = 0; ///< In seconds.
};

/// The booster items that are running.
class DraftBoosterSystem : public virtual Object {
public:
    /// 1 when none is.
    float GetTotalBoosterMultiplier() const;

    /// In the order in which they end.
    List<Ref<DraftBoosterGroupModel>> GetActiveBoosterGroupModels() const;

    void Initialize();
    void Tick(float deltaTime);
    void SimulateOffline();

    /// Ends the boosters that run on the event's island.
    void ResetEventGroupModels();

    float GetGoldenGatesMultiplier() const;
    int GetMinimalBoosterRemainingTime() const;
    void ConsumeBoosterItem(const std::string& itemId, const Action<>& onSuccess = {});
};

} // namespace game
