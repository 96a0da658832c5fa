#pragma once

#include "game/features/season_pass/ISeasonPassEventController.h"

namespace game {

/// Tells the analytics and the open menus what has happened in a pass.
class ISeasonPassEventsEmitter : public virtual Object {
public:
    static void InstallBindings(Container& container);

    virtual void OnPointsAdded(ISeasonPassEventController& controller, int pointsAdded,
                               const std::string& sourceId) = 0;
    virtual void OnClaimRewardSuccess(ISeasonPassEventController& controller, IRewardController& rewardController) = 0;
    virtual void OnClaimFinalRewardSuccess(ISeasonPassEventController& controller) = 0;
    virtual void OnQuestReplaced(int slotIndex) = 0;
};

} // namespace game
