/*
 * Shows the nick menu on the event island while the player's nick is still "guest", unless an
 * earlier greeting has led elsewhere.
 */
#include "game/base/data/user/UserModel.h"
#include "game/boot/park/greetings/Greeting.h"

namespace game {

class TaskShowNickMenu : public Greeting {
    bool TryShow() override {
        const bool isDue = IsOnEventIsland() && !HasTravelled() && _marketSystem->UserModel()->nick.Value() == "guest";
        if (isDue) {
            _uiSystem->ShowNickMenu();
        }
        return isDue;
    }
};

REGISTER(TaskShowNickMenu);

} // namespace game
