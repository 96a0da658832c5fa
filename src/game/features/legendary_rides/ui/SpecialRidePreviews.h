#pragma once

#include "game/Game.h"

namespace engine {
class Sprite;
}

namespace game {

/// A bonus of a special ride, for previews.
struct TestSpecialRideBonusUIModel {
    std::string State; ///< The id of the widget's state.
    std::string BonusId;
    Ref<Sprite> BonusIcon;
    std::string BonusValue;
    std::string BonusName;
    std::string BonusDesc;
    std::string ScopeName;
    Ref<Sprite> ValueIcon;
    bool IsActive = false;
    bool IsGlobal = false;
};

/// A look of a special ride, for previews.
struct TestSpecialRideSkinUIModel {
    std::string State; ///< The id of the widget's state.
    Ref<Sprite> SkinIcon;
    std::string SkinDescription;
};

} // namespace game
