#pragma once

#include "game/Game.h"

namespace game {

/// A group of quests that the user is working on.
class QuestGroupDynamicModel : public virtual Object {
public:
    static void Describe(Type<QuestGroupDynamicModel>& type);

    std::string id;
    std::string template_id;
    int start_date = 0;
    int end_date = 0;
    Array<std::string> quests;
};

} // namespace game
