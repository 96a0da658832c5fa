#pragma once

#include "game/Game.h"

namespace game {

class MarketSystem;

/// Names what the park asks the server to pay, so that it is paid once. The count is saved with what was won: a park
/// that was killed before that, or that has never heard the answer, asks again by the same name, and is told again.
class ClaimNumbers : public virtual Object {
public:
    static void Describe(Type<ClaimNumbers>& type);

    /// The name for a call. Empty while another claim of that kind is under way: each of them is paid.
    std::string Begin(const std::string& kind);

    /// Comes with the answer. A claim that was not paid, as far as the park knows, keeps its name for the next.
    void End(const std::string& claim, bool isPaid);

private:
    Inject<MarketSystem> _marketSystem;
    List<std::string> _kindsUnderWay;
};

} // namespace game
