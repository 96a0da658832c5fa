#pragma once

#include "game/Game.h"

namespace game {

/// Sees to it that value changes hands once or not at all, however the line and the game fail on the way.
///
/// Every call that moves value is a claim, with a name of its own. A save lists the claims whose goods it holds. The
/// server can take a claim back, and does so at the login with all that are not in the save from which the player goes
/// on, and in a running game, with the next call, when one was given up because all of its answers were lost.
class Claims : public virtual Object {
public:
    static std::string NewName();

    /// The answer has been acted on. Every save from now on holds the goods, and the next one is due.
    void Keep(const std::string& claim);

    /// Nobody will act on an answer any more.
    void GiveUp(const std::string& claim) { _givenUp.Add(claim); }
    const List<std::string>& GivenUp() const { return _givenUp; }
    /// The server has read a call that named these.
    void OnGivenUpTold(const List<std::string>& claims);

    /// For a save. The server's copy of it ends a claim, which can then no longer be taken back.
    const List<std::string>& Kept() const { return _kept; }
    void OnSavedByServer(const List<std::string>& claims);
    bool IsSaveDue() const { return _isSaveDue; }
    void OnSaved() { _isSaveDue = false; }

    /// Before a login: what the save file holds. Without a file its time is 0.
    void Load(const List<std::string>& kept, int savedAt);
    /// The server has taken some of that back, since the player has gone on elsewhere without it. Its copy then wins.
    void SetHasLostGoods(bool hasLostGoods);
    bool HasLostGoods() const { return _hasLostGoods; }
    /// Empty as long as nobody has looked for a save.
    std::optional<int> LoadedSaveTime() const { return _savedAt; }

private:
    List<std::string> _kept;
    List<std::string> _givenUp;
    std::optional<int> _savedAt;
    bool _isSaveDue = false;
    bool _hasLostGoods = false;
};

} // namespace game
