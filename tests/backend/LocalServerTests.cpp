#include "backend/LocalServer.h"
#include "platform/device/Device.h"
#include "platform/device/Files.h"
#include "play/endurance/Scaled.h"
#include "support/SampleTables.h"
#include "support/ServerClient.h"
#include "support/TemporaryFolder.h"

#include <gmock/gmock.h>

#include <random>

using namespace backend;
using support::ServerClient;

namespace {

namespace files = platform::files;
namespace fs = std::filesystem;

/// A player in the third session, whose server has a spare of the second.
class LocalServerTest : public testing::Test {
protected:
    static constexpr int GemsOfSpare = 1050;
    static constexpr int Gems = 3050;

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

TEST_F(LocalServerTest, AClaimThatIsDamagedStaysAsItIs) {
    {
        LocalServer local({});
        ServerClient client(local.Server(), id);
        client.Call("User/AddPremium", {{"currency", "gems"}, {"amount", 5}, {"claim", "gift"}});
        local.Server().Store().GetDatabase().Run("UPDATE claims SET changes = replace(changes, 'path', 'qath')");
    }
    EXPECT_EQ(GemsAtStart(), Gems + 5);
}

TEST_F(LocalServerTest, APlayerWhomAnEarlierVersionHasStoredIsWhole) {
    Database(database).Run("UPDATE players SET state = replace(state, '\"gems\":3050', '\"gems\":4000')");
    EXPECT_EQ(GemsAtStart(), 4000);
}

} // namespace
