#pragma once

#include "game/Game.h"

namespace game {

class UserModel;

/// Names the entries.
class IFakeRankingNickService : public virtual Object {
public:
    virtual std::string GetUserNick() const = 0;

    /// Like "Ana#0042". A name repeats only when there are too few.
    virtual List<std::string> GetFakeNicks(int amount) const = 0;
};

/// Draws from a file of names.
class FakeRankingNickService : public IFakeRankingNickService {
public:
    static void Describe(Type<FakeRankingNickService>& type);

    std::string GetUserNick() const override;
    List<std::string> GetFakeNicks(int amount) const override;

private:
    Inject<UserModel> _userModel;
};

} // namespace game
