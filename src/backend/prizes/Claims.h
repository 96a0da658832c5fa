#pragma once

#include "backend/Commands.h"

namespace backend {

/// What a player's latest claims have changed. A claim is a call that pays or charges the player, and has a name. Its
/// goods are safe once the server's copy of the park lists it. Until then the park may lose them, by a lost answer or a
/// killed game, and the claim is then taken back, as if it had never been made.
class Claims {
public:
    explicit Claims(Request& request) : _request(request) {}

    /// The call's own claim, empty without one.
    std::string Name() const { return _request.OptionalText("claim"); }

    /// Tells a claim that is made again what it has brought. One that was taken back is refused.
    bool TryAnswerAgain();
    /// Remembers what the handler has changed since `before`.
    void Note(const Json& before);

    /// Takes back those that the game names as given up. One that has yet to arrive will be refused.
    void TakeBackGivenUp();
    /// At a login: the park goes on from a save that lists the claims which it holds. All others are taken back. When
    /// the player has gone on from another save since, on another device, they may be among these. The game is then
    /// told to go on from the server's copy.
    void TakeBackUnsaved();
    /// The server's copy of the park holds these.
    void End(const Json& claims);
    /// The player's record has been moved in time, and what they have changed in it too.
    void SetMomentsBack(int seconds);

private:
    void TakeBack(const std::string& claim);
    bool IsTakenBack(const std::string& claim) const;

    Request& _request;
};

} // namespace backend
