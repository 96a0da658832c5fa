#pragma once

#include "backend/Player.h"
#include "backend/storage/Database.h"

namespace backend {

/// The server's memory: players, their sessions and saves, the replies that they may ask for again, and their reports.
class PlayerStore {
public:
    explicit PlayerStore(const std::filesystem::path& file);

    Database& GetDatabase() { return _database; }

    /// Reads the whole file, and throws `Database::Damaged` when a player could not go on from it.
    void Verify();

    std::optional<Player> FindById(const std::string& id);
    std::optional<Player> FindBySession(const std::string& session);
    void Store(const Player& player);

    /// Ends the player's running session, and gives the token of the new one.
    std::string StartSession(const Player& player);

    /// The answer to a login, by the name that the game has given it. Only who knows the name can read the answer. It
    /// is empty once the player has logged in again.
    void StoreLogin(const std::string& playerId, const std::string& login, const std::string& reply);
    std::optional<std::string> FindLogin(const std::string& login);

    void StoreSave(const std::string& playerId, const std::string& name, const std::string& body);
    std::optional<std::string> FindSave(const std::string& playerId, const std::string& name);

    /// Names that only one player can have, by their kind: nicks and sign-in accounts. A player has one of each kind.
    std::optional<std::string> FindOwner(const std::string& kind, const std::string& name);
    void SetOwner(const std::string& kind, const std::string& name, const std::string& playerId);

    /// A player's entry in a ranking.
    struct Score {
        std::string playerId;
        std::string nick;
        double value = 0;
    };

    /// A player has one score in each ranking. The best comes first, and of equal ones the earlier.
    void StoreScore(const std::string& ranking, const Score& score);
    List<Score> FindScores(const std::string& ranking);

    /// The replies to a session's latest calls, by the digest of the request.
    void StoreReply(const std::string& playerId, const std::string& digest, const std::string& reply);
    std::optional<std::string> FindReply(const std::string& playerId, const std::string& digest);

    /// A call that has paid or charged the player: what it changed, and its reply. That is empty once the claim has
    /// been taken back.
    struct Claim {
        std::string name;
        std::string changes;
        std::string reply;
    };

    void StoreClaim(const std::string& playerId, const Claim& claim);
    std::optional<Claim> FindClaim(const std::string& playerId, const std::string& name);
    void RemoveClaim(const std::string& playerId, const std::string& name);
    /// The names of those that are in force, the latest first.
    List<std::string> ListClaims(const std::string& playerId);

    /// Game events and progress reports, for whoever studies them. Only the latest are kept.
    void AddReport(const std::string& playerId, int time, const std::string& kind, const std::string& body);

private:
    Database _database;
};

} // namespace backend
