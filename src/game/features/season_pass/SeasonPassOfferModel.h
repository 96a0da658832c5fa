#pragma once

#include "game/features/season_pass/SeasonPassPersistentData.h"

namespace game {

struct SeasonPassOfferStaticModel {
    std::string inAppId;
    int duration = 0; ///< In seconds.
    int cooldown = 0;
    float discount = 0;
    std::string icon;
};

/// When an offer is open, and when it rests. Both spans include their ends.
class SeasonPassOfferModel {
public:
    explicit SeasonPassOfferModel(SeasonPassOfferStaticModel staticModel) : _staticModel(std::move(staticModel)) {}

    const SeasonPassOfferStaticModel& StaticModel() const { return _staticModel; }

    void ActivateOffer(int start);
    bool IsActive(int timestamp) const;
    bool IsInCooldown(int timestamp) const;
    /// Negative after its end.
    int GetRemainingActiveTime(int timestamp) const { return _endTimestamp - timestamp; }

    void FillPersistentData(SeasonPassOfferPersistentData& record) const;
    void LoadPersistentData(const SeasonPassOfferPersistentData& record);

private:
    SeasonPassOfferStaticModel _staticModel;
    int _startTimestamp = 0; ///< All three are 0 until it first opens.
    int _endTimestamp = 0;
    int _cooldownTimestamp = 0;
};

} // namespace game
