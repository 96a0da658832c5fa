#pragma once

#include "game/ui/menus/MarketMenu.h"

namespace game {

/// The home of a rotating event with quests.
class QuestRotatingEventHubMenu : public MarketMenu {
public:
    /// Where tokens land.
    Node& TargetTokens() const { return *_targetTokens; }

private:
    Ref<Node> _targetTokens;
};

} // namespace game
