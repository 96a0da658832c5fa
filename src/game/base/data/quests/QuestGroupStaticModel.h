/*
 * Holds the definition of a quest group: its dates, the quests it contains, and the manager it
 * names together with a parameter.
 */
#pragma once

#include "game/Game.h"

namespace game {

/// Quests that are handed out together.
class QuestGroupStaticModel : public virtual Object {
public:
    static void Describe(Type<QuestGroupStaticModel>& type);

    std::string id;
    int start_date = 0;
    int end_date = 0;
    bool active_on_register = false;
    int active_quests = 0;
    std::string manager;
    Array<std::string> quests;
    std::string manager_parameter;
};

} // namespace game
