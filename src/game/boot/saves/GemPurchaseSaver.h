#pragma once

#include "game/Game.h"

namespace game {

class SaveSystem;
class UserModel;

/// The server takes gems at once, so what they have bought must not wait for the next save. Whenever the balance falls,
/// this writes the park as soon as the purchase has been granted.
class GemPurchaseSaver : public virtual Object {
public:
    static void Describe(Type<GemPurchaseSaver>& type);
    void OnInject() override;

private:
    void OnBalance(int gems);
    Routine SaveOnceGranted();

    Inject<SaveSystem> _saveSystem;
    Inject<UserModel> _userModel;
    int _lastBalance = 0;
};

} // namespace game
