#pragma once

#include "game/data/store/InGameStaticModel.h"
#include "game/server/calls/CallInGame.h"

namespace game::modules {

/// Buys articles for gems from the server, one at a time.
class InGameSystem : public virtual Object {
public:
    /// Hears the finished call, whether it has succeeded or not.
    using OnInGamePurchaseEnds = Action<Ref<CallInGame>>;

    void Purchase(Ref<InGameStaticModel> inGame, const std::string& context, OnInGamePurchaseEnds onPurchaseEnds);
};

} // namespace game::modules
