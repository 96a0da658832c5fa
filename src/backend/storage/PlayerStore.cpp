/*
 * Keeps the server's players and what belongs to them in one SQLite file, through the single
 * Database member that the methods share. A player is stored as JSON text beside a SHA-256 digest
 * of that text, and Verify holds the two against each other. Session tokens and login names are
 * stored only as digests, so a lookup digests what it is given and compares. Tables that would
 * grow without end are trimmed right after each insert, by rowid. Only the constructor opens a
 * transaction, so a caller whose writes must stand or fall together has to open one through
 * GetDatabase().
 */
#include "backend/storage/PlayerStore.h"

#include "engine/core/Text.h"
#include "platform/device/Crypto.h"

namespace backend {
namespace {

namespace crypto = platform::crypto;

// 16 random bytes give a token of 32 hexadecimal characters.
constexpr size_t SessionBytes = 16;
/// A call that is sent again waits behind the rest of the game's queue, which is never nearly this long.
constexpr int64_t KeptRepliesPerPlayer = 200;
/// A copy of an older login would have been on its way for months.
constexpr int64_t KeptLoginsPerPlayer = 1000;
/// The game ends its claims every few minutes.
constexpr int64_t KeptClaimsPerPlayer = 1000;
// Counts the reports of all players together, unlike the limits above.
constexpr int64_t KeptReports = 10'000;

/// A file in which one of these reads otherwise counts as damaged. So they are never edited: what is new gets a table
/// of its own.
constexpr const char* Schema[] = {
    "CREATE TABLE IF NOT EXISTS players (id TEXT PRIMARY KEY, session_digest TEXT UNIQUE, state TEXT NOT NULL)",
    "CREATE TABLE IF NOT EXISTS logins (digest TEXT PRIMARY KEY, player TEXT, reply TEXT NOT NULL)",
    "CREATE INDEX IF NOT EXISTS logins_of_player ON logins (player)",
    "CREATE TABLE IF NOT EXISTS saves (player TEXT, name TEXT, body TEXT NOT NULL, PRIMARY KEY (player, name))",
    "CREATE TABLE IF NOT EXISTS names (kind TEXT, name TEXT, player TEXT, UNIQUE (kind, name), UNIQUE (kind, player))",
    "CREATE TABLE IF NOT EXISTS replies (player TEXT, digest TEXT, reply TEXT NOT NULL, PRIMARY KEY (player, digest))",
    "CREATE TABLE IF NOT EXISTS claims (player TEXT, name TEXT, changes TEXT, reply TEXT, PRIMARY KEY (player, name))",
    "CREATE TABLE IF NOT EXISTS scores (ranking TEXT, player TEXT, nick TEXT, score REAL, UNIQUE (ranking, player))",
    "CREATE TABLE IF NOT EXISTS reports (player TEXT, time INTEGER, kind TEXT, body TEXT)",
    "CREATE TABLE IF NOT EXISTS digests (player TEXT PRIMARY KEY, state TEXT NOT NULL)",
    // An earlier version of the game stores players without their digests.
    ("CREATE TRIGGER IF NOT EXISTS forget_digest AFTER UPDATE OF state ON players "
     "BEGIN DELETE FROM digests WHERE player = new.id; END"),
};

// Sessions, logins and stored states are all matched by this text. If it came out differently, no
// running session would be found and each player with a digest would count as damaged.
std::string DigestOf(const std::string& session) {
    return crypto::ToHex(crypto::Sha256(session));
}

/// Opens the answer to a login. Each name is used once, and so is its key.
std::string KeyOf(const std::string& login) {
    // The logins table holds the plain digest of the name. The words in front make the key differ
    // from that digest, so the key cannot be read off the row.
    return crypto::Sha256("the answer to " + login);
}

const std::string NoVector(16, '\0');

// A row that was not found stays nullopt and is not parsed. Text that is no valid player throws,
// which IsAsStored and CanTakeBack turn into false.
std::optional<Player> ToPlayer(const std::optional<std::string>& state) {
    return state ? std::optional(Player(Json::Parse(*state, "a stored player"))) : std::nullopt;
}

/// There is no digest of a player whom an earlier version has stored.
bool IsAsStored(const std::string& id, const std::string& state, const std::string& digest) {
    // With a digest, comparing the text is enough and nothing is parsed. Without one, the state
    // must at least parse and carry the id of its row.
    try {
        return digest.empty() ? ToPlayer(state)->Id() == id : digest == DigestOf(state);
    } catch (const std::exception&) {
        return false;
    }
}

// The player is taken by value, so the trial changes a copy. Verify can therefore test each claim
// against the same stored state.
bool CanTakeBack(const std::string& changes, Player player) {
    try {
        player.TakeBack(Json::Parse(changes));
        return true;
    } catch (const std::exception&) {
        return false;
    }
}

} // namespace

// On an existing file the statements change nothing, and on a new one they take effect together
// with the commit. Their order matters: the index needs its logins table, and the trigger needs
// players.
PlayerStore::PlayerStore(const std::filesystem::path& file) : _database(file) {
    Transaction transaction(_database);
    for (const char* statement : Schema) {
        _database.Run(statement);
    }
    transaction.Commit();
}

void PlayerStore::Verify() {
    _database.Verify();
    const Database::Damaged damaged("The server's database is damaged");
    for (const char* statement : Schema) {
        // SQLite keeps the text of each CREATE statement, but without IF NOT EXISTS. "CREATE TABLE
        // IF NOT EXISTS saves (...)" is thus looked up as "CREATE TABLE saves (...)", and must
        // match to the letter.
        if (!_database.Find("SELECT 1 FROM sqlite_master WHERE sql = replace(?, 'IF NOT EXISTS ', '')", {statement})) {
            throw damaged;
        }
    }
    // The left join keeps players who have no digest; for them the third column is empty, and
    // IsAsStored parses the state instead.
    for (const Database::Row& row : _database.Run("SELECT id, players.state, digests.state "
                                                  "FROM players LEFT JOIN digests ON player = id")) {
        if (!IsAsStored(row[0], row[1], row[2])) {
            throw damaged;
        }
    }
    // Store writes the player before the digest, so a digest without a player means that a
    // player's row is gone.
    if (_database.Find("SELECT 1 FROM digests WHERE player NOT IN (SELECT id FROM players)", {})) {
        throw damaged;
    }
    // One claim that stays as it is costs the player less than going back to the last start.
    std::optional<Player> player;
    // Sorted by player, so that each one is loaded and parsed once for all of their claims. The
    // join leaves out claims whose player does not exist, so there is a player to test against.
    for (const Database::Row& row :
         _database.Run("SELECT player, name, changes FROM claims JOIN players ON player = id "
                       "WHERE changes != '[]' ORDER BY player")) {
        if (!player || player->Id() != row[0]) {
            player = FindById(row[0]);
        }
        if (!CanTakeBack(row[2], *player)) {
            RemoveClaim(row[0], row[1]);
        }
    }
}

std::optional<Player> PlayerStore::FindById(const std::string& id) {
    return ToPlayer(_database.Find("SELECT state FROM players WHERE id = ?", {id}));
}

// A player who has not started a session has NULL as the digest, which equals nothing in SQL and
// so is not found.
std::optional<Player> PlayerStore::FindBySession(const std::string& session) {
    return ToPlayer(_database.Find("SELECT state FROM players WHERE session_digest = ?", {DigestOf(session)}));
}

void PlayerStore::Store(const Player& player) {
    const std::string state = player.State().ToString();
    // REPLACE would delete the row and write a new one, which would lose session_digest and end
    // the session with every store. The upsert touches the state alone.
    _database.Run("INSERT INTO players (id, state) VALUES (?1, ?2) ON CONFLICT (id) DO UPDATE SET state = ?2",
                  {player.Id(), state});
    // Has to come after the state: updating that fires forget_digest, which deletes the player's
    // row here. The other way round, a known player would be left without a digest.
    _database.Run("REPLACE INTO digests VALUES (?, ?)", {player.Id(), DigestOf(state)});
}

// The player is stored first, because the UPDATE below would find no row for a new one. There is
// one digest for each player, so writing the new one ends the old session. It leaves the state
// alone, so the trigger does not fire. The replies go too, as they belong to the calls of the old
// session.
std::string PlayerStore::StartSession(const Player& player) {
    const std::string session = crypto::ToHex(crypto::SecretBytes(SessionBytes));
    Store(player);
    _database.Run("UPDATE players SET session_digest = ? WHERE id = ?", {DigestOf(session), player.Id()});
    _database.Run("DELETE FROM replies WHERE player = ?", {player.Id()});
    return session;
}

// Older answers are emptied before the new one is written, or it would be emptied with them. Their
// rows stay, so that FindLogin can tell a login that has been overtaken (an empty text) from one
// it has never seen (nullopt).
void PlayerStore::StoreLogin(const std::string& playerId, const std::string& login, const std::string& reply) {
    const std::string sealed = reply.empty() ? "" : crypto::ToBase64(crypto::EncryptAes(reply, KeyOf(login), NoVector));
    _database.Run("UPDATE logins SET reply = '' WHERE player = ? AND reply != ''", {playerId});
    _database.Run("REPLACE INTO logins VALUES (?, ?, ?)", {DigestOf(login), playerId, sealed});
    // LIMIT -1 means no limit, and OFFSET passes over the newest 1000. With 1001 rows, the one
    // with the lowest rowid goes. REPLACE gives a repeated login a new rowid, so it counts as the
    // newest.
    _database.Run("DELETE FROM logins WHERE rowid IN "
                  "(SELECT rowid FROM logins WHERE player = ? ORDER BY rowid DESC LIMIT -1 OFFSET ?)",
                  {playerId, KeptLoginsPerPlayer});
}

std::optional<std::string> PlayerStore::FindLogin(const std::string& login) {
    const auto sealed = _database.Find("SELECT reply FROM logins WHERE digest = ?", {DigestOf(login)});
    // An empty text was stored without being encrypted, so it is handed back as it is, and so is
    // nullopt.
    return sealed && !sealed->empty() ? crypto::DecryptAes(crypto::FromBase64(*sealed), KeyOf(login), NoVector)
                                      : sealed;
}

void PlayerStore::StoreSave(const std::string& playerId, const std::string& name, const std::string& body) {
    _database.Run("REPLACE INTO saves VALUES (?, ?, ?)", {playerId, name, body});
}

std::optional<std::string> PlayerStore::FindSave(const std::string& playerId, const std::string& name) {
    return _database.Find("SELECT body FROM saves WHERE player = ? AND name = ?", {playerId, name});
}

std::optional<std::string> PlayerStore::FindOwner(const std::string& kind, const std::string& name) {
    return _database.Find("SELECT player FROM names WHERE kind = ? AND name = ?", {kind, name});
}

void PlayerStore::SetOwner(const std::string& kind, const std::string& name, const std::string& playerId) {
    // Both unique constraints apply, so up to two rows give way: the player's former name of this
    // kind, and the entry of whoever held the new name. A caller that must not take a name from
    // another player has to ask FindOwner first.
    _database.Run("REPLACE INTO names VALUES (?, ?, ?)", {kind, name, playerId});
}

void PlayerStore::StoreScore(const std::string& ranking, const Score& score) {
    // The REAL column turns the text into a number, so 9 ranks below 10. Each store gives the
    // entry a new rowid: if A and B both have 50 and A stores 50 again, B now comes first.
    _database.Run("REPLACE INTO scores VALUES (?, ?, ?, ?)",
                  {ranking, score.playerId, score.nick, ToText(score.value)});
}

List<PlayerStore::Score> PlayerStore::FindScores(const std::string& ranking) {
    List<Score> scores;
    for (const Database::Row& row : _database.Run(
             "SELECT player, nick, score FROM scores WHERE ranking = ? ORDER BY score DESC, rowid", {ranking})) {
        scores.Add({row[0], row[1], ParseDouble(row[2]).value_or(0)});
    }
    return scores;
}

void PlayerStore::StoreReply(const std::string& playerId, const std::string& digest, const std::string& reply) {
    // A plain INSERT, so a second reply to the same digest breaks the primary key. Look with
    // FindReply before answering a call.
    _database.Run("INSERT INTO replies VALUES (?, ?, ?)", {playerId, digest, reply});
    _database.Run("DELETE FROM replies WHERE rowid IN "
                  "(SELECT rowid FROM replies WHERE player = ? ORDER BY rowid DESC LIMIT -1 OFFSET ?)",
                  {playerId, KeptRepliesPerPlayer});
}

std::optional<std::string> PlayerStore::FindReply(const std::string& playerId, const std::string& digest) {
    return _database.Find("SELECT reply FROM replies WHERE player = ? AND digest = ?", {playerId, digest});
}

void PlayerStore::StoreClaim(const std::string& playerId, const Claim& claim) {
    // In the sort below, changes = '[]' is 0 for a claim that can be taken back and 1 for the
    // others, which therefore land behind the offset first. Among 1001 claims with a single '[]',
    // that one goes, even if it has just been stored.
    _database.Run("REPLACE INTO claims VALUES (?, ?, ?, ?)", {playerId, claim.name, claim.changes, claim.reply});
    // Those that have nothing to take back, or no longer, go first.
    _database.Run("DELETE FROM claims WHERE rowid IN "
                  "(SELECT rowid FROM claims WHERE player = ? ORDER BY changes = '[]', rowid DESC LIMIT -1 OFFSET ?)",
                  {playerId, KeptClaimsPerPlayer});
}

std::optional<PlayerStore::Claim> PlayerStore::FindClaim(const std::string& playerId, const std::string& name) {
    const auto rows =
        _database.Run("SELECT name, changes, reply FROM claims WHERE player = ? AND name = ?", {playerId, name});
    // The primary key allows one row at most.
    return rows.empty() ? std::nullopt : std::optional(Claim{rows[0][0], rows[0][1], rows[0][2]});
}

void PlayerStore::RemoveClaim(const std::string& playerId, const std::string& name) {
    _database.Run("DELETE FROM claims WHERE player = ? AND name = ?", {playerId, name});
}

List<std::string> PlayerStore::ListClaims(const std::string& playerId) {
    List<std::string> names;
    // A claim that has been taken back keeps its row with an empty reply, so FindClaim still finds
    // it although it is not listed here.
    for (const Database::Row& row :
         _database.Run("SELECT name FROM claims WHERE player = ? AND reply != '' ORDER BY rowid DESC", {playerId})) {
        names.Add(row[0]);
    }
    return names;
}

void PlayerStore::AddReport(const std::string& playerId, int time, const std::string& kind, const std::string& body) {
    _database.Run("INSERT INTO reports VALUES (?, ?, ?, ?)", {playerId, int64_t{time}, kind, body});
    // Relies on the insert just above being the latest on this connection. After report 10,001 the
    // row with rowid 1 goes, which leaves 10,000.
    _database.Run("DELETE FROM reports WHERE rowid <= last_insert_rowid() - ?", {KeptReports});
}

} // namespace backend
