/*
 * Starts a local server again and again on folders that were damaged, left as by a kill or refused
 * by the disk, and checks how many gems a stored player keeps. The fixture plays three sessions
 * through short-lived servers and keeps a copy of the folder from while the last one was open.
 * Tests put that copy back or change the stored data, start anew, and compare with the 3050 gems
 * of the third session or the 1050 of the second.
 */
#include "backend/LocalServer.h"
#include "platform/device/Device.h"
#include "platform/device/Files.h"
#include "play/endurance/Scaled.h"
#include "support/SampleTables.h"
#include "support/ServerClient.h"
#include "support/TemporaryFolder.h"

#include <fcntl.h>
#include <gmock/gmock.h>
#include <sqlite3.h>
#include <unistd.h>

#include <random>

using namespace backend;
using support::ServerClient;

namespace {

namespace files = platform::files;
namespace fs = std::filesystem;

/// One call by which the server's database opens, changes or removes a file fails, or all from then on.
class DiskFailure {
public:
    DiskFailure(int callsBefore, bool isLasting) {
        _callsLeft = callsBefore;
        _isLasting = isLasting;
        Set("open", Open);
        Set("pwrite", Write);
        // SQLite writes through one name or the other, depending on how it was built, so both are
        // replaced.
        Set("pwrite64", Write);
        Set("ftruncate", Truncate);
        Set("unlink", Unlink);
    }
    // A null name puts back all of SQLite's own calls, so the failure ends with this object.
    ~DiskFailure() { _vfs->xSetSystemCall(_vfs, nullptr, nullptr); }

    static bool HasHappened() { return _callsLeft < 0; }

private:
    template <class Call>
    void Set(const char* name, Call call) {
        _vfs->xSetSystemCall(_vfs, name, reinterpret_cast<sqlite3_syscall_ptr>(call));
    }

    static bool IsNow() {
        errno = EIO;
        // With 2 calls before, the counted calls find 2, 1 and 0 here, so the third fails. Later
        // ones find negative numbers and fail only if the failure is lasting.
        const int callsLeft = _callsLeft--;
        return callsLeft == 0 || (callsLeft < 0 && _isLasting);
    }

    static int Open(const char* path, int flags, int mode) {
        // The flags are tested first, so an open for reading only neither fails nor uses up the
        // count.
        return (flags & O_ACCMODE) != O_RDONLY && IsNow() ? -1 : open(path, flags, mode);
    }
    static ssize_t Write(int file, const void* bytes, size_t count, off_t place) {
        return IsNow() ? -1 : pwrite(file, bytes, count, place);
    }
    static int Truncate(int file, off_t size) { return IsNow() ? -1 : ftruncate(file, size); }
    static int Unlink(const char* path) { return IsNow() ? -1 : unlink(path); }

    // SQLite takes plain functions without a context, so the state is static and only one
    // DiskFailure can be in force at a time.
    static inline int _callsLeft = 0;
    static inline bool _isLasting = false;

    sqlite3_vfs* const _vfs = sqlite3_vfs_find(nullptr);
};

/// A player in the third session, whose server has a spare of the second.
class LocalServerTest : public testing::Test {
protected:
    static constexpr int GemsOfSpare = 1050;
    static constexpr int Gems = 3050;

    // The first server only creates the player, who has 50 gems. Earning 1000 makes 1050 in the
    // second session, and 2000 more make 3050 in the third.
    LocalServerTest() {
        support::UseSampleTables();
        id = ServerClient(LocalServer({}).Server()).id;
        Earn(GemsOfSpare - 50);
        Earn(Gems - GemsOfSpare);
    }

    void Earn(int gems) {
        LocalServer local({});
        ServerClient client(local.Server(), id);
        client.Call("User/AddPremium", {{"currency", "gems"}, {"amount", gems}});
        // The copy is taken while the server is still open, before its destructor can finish the
        // files.
        fs::remove_all(killed.Path());
        fs::copy(folder, killed.Path(), fs::copy_options::recursive);
    }

    /// As the player finds them after a start.
    int GemsAtStart() {
        LocalServer local({});
        ServerClient client(local.Server(), id);
        EXPECT_EQ(client.ErrorOf("Sales/Refresh"), 0);
        return client.Gems();
    }

    const fs::path folder = platform::Device::DataFolder() / "server";
    const fs::path database = folder / GameServer::DatabaseFile;
    const fs::path spare = folder / "players.spare.sqlite";
    support::TemporaryFolder killed; ///< The server's folder, as a kill would have left it.
    std::string id;
};

TEST_F(LocalServerTest, ADamagedByteCostsAtMostTheLastSessionAndNoGoodSpare) {
    const support::TemporaryFolder quit;
    fs::copy(folder, quit.Path(), fs::copy_options::recursive);
    std::mt19937 chance(support::Seed());
    for (int round = 0; round < support::Scaled(60); ++round) {
        fs::remove_all(folder);
        fs::copy(round % 3 == 0 ? quit.Path() : killed.Path(), folder, fs::copy_options::recursive);
        // Rounds go by threes: 0 damages the database after a quit, 1 the log after a kill, 2 the
        // database after a kill.
        const std::string file = database.string() + (round % 3 == 1 ? "-wal" : "");
        std::string content = files::Read(file).value();
        size_t place = 0;
        do {
            place = chance() % content.size();
        } while (content[place] == 0); // Most of it is empty.
        content[place] = static_cast<char>(content[place] ^ (1 << chance() % 8));
        files::WriteAtomically(file, content);

        SCOPED_TRACE(fmt::format("Byte {} of {} in round {}", place, file, round));
        EXPECT_THAT(GemsAtStart(), testing::AnyOf(Gems, GemsOfSpare));
        fs::remove(database);
        EXPECT_THAT(GemsAtStart(), testing::AnyOf(Gems, GemsOfSpare));
    }
}

TEST_F(LocalServerTest, ADiskThatFailsAtAStartCostsNothing) {
    bool hasFailed = true;
    for (int round = 0; hasFailed; ++round) {
        // Rounds 4 and 5 both let 2 calls through, then fail once or for good. If a start makes 3
        // such calls, round 6 meets no failure and ends the loop.
        const int calls = round / 2;
        const bool isLasting = round % 2 == 1;
        SCOPED_TRACE(fmt::format("{} after {} calls", isLasting ? "For good" : "Once", calls));
        fs::remove_all(folder);
        fs::copy(killed.Path(), folder, fs::copy_options::recursive);
        try {
            std::optional<DiskFailure> failure(std::in_place, calls, isLasting);
            LocalServer local({});
            // This is read before the server closes, so only calls of the start count. If the
            // start throws, the value stays true and the next round follows.
            hasFailed = DiskFailure::HasHappened();
            failure.reset();
            EXPECT_EQ(ServerClient(local.Server(), id).Gems(), Gems);
        } catch (const std::runtime_error&) { // Not even the database could be opened.
        }
        EXPECT_NO_THROW(PlayerStore(spare).Verify());
        EXPECT_EQ(GemsAtStart(), Gems);
    }
}

TEST_F(LocalServerTest, APlayerWhoIsGoneFromTheDatabaseComesFromTheSpare) {
    Database(database).Run("DELETE FROM players");
    EXPECT_EQ(GemsAtStart(), GemsOfSpare);
}

TEST_F(LocalServerTest, WhatHasNotReachedTheDiskIsSentThereAgain) {
    LocalServer local({});
    const ServerClient client(local.Server(), id);
    const fs::path log = database.string() + "-wal";
    fs::rename(log, killed.Path() + "/log");
    fs::create_symlink(log, log); // It leads to itself.
    Database& players = local.Server().Store().GetDatabase();
    EXPECT_ANY_THROW(players.Sync().get());
    // The rename replaces the link itself, not what it leads to, so the same log is back under its
    // name.
    fs::rename(killed.Path() + "/log", log);
    EXPECT_NO_THROW(players.Sync().get());
}

TEST_F(LocalServerTest, AClaimThatIsDamagedStaysAsItIs) {
    {
        LocalServer local({});
        ServerClient client(local.Server(), id);
        client.Call("User/AddPremium", {{"currency", "gems"}, {"amount", 5}, {"claim", "gift"}});
        // Only the record of the claim is broken, not the player's row: the 5 gems must neither
        // vanish nor be paid twice.
        local.Server().Store().GetDatabase().Run("UPDATE claims SET changes = replace(changes, 'path', 'qath')");
    }
    EXPECT_EQ(GemsAtStart(), Gems + 5);
}

TEST_F(LocalServerTest, APlayerWhomAnEarlierVersionHasStoredIsWhole) {
    // The pattern has to match the stored text exactly. With a space after the colon nothing would
    // be replaced, and the start would find 3050.
    Database(database).Run("UPDATE players SET state = replace(state, '\"gems\":3050', '\"gems\":4000')");
    EXPECT_EQ(GemsAtStart(), 4000);
}

} // namespace
