#pragma once

#include "game/features/rotating_events/RotatingEventDynamicModel.h"
#include "game/features/rotating_events/RotatingEventStaticModel.h"

namespace game {

/// A classic event counts the money earned on its island, and a quest event the points of its quests.
enum class eRotatingEventType { CLASSIC, QUEST };
ENUM_NAMES(eRotatingEventType, CLASSIC, QUEST);

/// One run of a rotating event: its template, the server's record, and the rewards in the order of the goals.
class RotatingEventModel : public virtual Object {
public:
    Ref<RotatingEventStaticModel> staticModel;
    Ref<RotatingEventDynamicModel> data;
    List<Ref<RotatingEventRewardStaticModel>> rewards;
    List<Ref<RotatingEventRewardStaticModel>> rewardsPremium;
    Ref<RotatingEventRewardStaticModel> rewardToAdvertise; ///< May be empty.
    eRotatingEventType Type = eRotatingEventType::CLASSIC;
};

} // namespace game
