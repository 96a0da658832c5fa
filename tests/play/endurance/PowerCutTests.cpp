// The power fails at every moment of a purchase.

#include "game/features/store/IGalvoraInAppPurchaseAdapter.h"
#include "game/features/store/InAppSystem.h"
#include "game/park/currencies/ICurrenciesSystem.h"
#include "game/ui/waiting/GemSpendingService.h"
#include "play/endurance/RandomPlayer.h"
#include "support/SavedParkTest.h"

#include <sys/syscall.h>
#include <unistd.h>

#include <mutex>

namespace support {
namespace {

namespace fs = std::filesystem;
namespace files = platform::files;
using engine::List;

/// Knows what a power cut would leave of a data folder. The game replaces its own files whole, and brings each to the
/// disk before. Of the server's database, only that is safe which the system was told to write.
class Disk {
public:
    using Files = engine::Map<std::string, std::string>; ///< What they hold, by their names.

    explicit Disk(fs::path folder) : _folder(std::move(folder)) { _current = this; }
    ~Disk() { _current = nullptr; }

    /// What it has held since the last call.
    List<Files> TakeMoments() {
        const std::lock_guard lock(_mutex);
        return std::exchange(_moments, {});
    }

    void GoBackTo(const Files& moment) const {
        fs::remove_all(_folder);
        for (const auto& [name, content] : moment) {
            files::WriteAtomically(_folder / name, content);
        }
    }

    static int Sync(int file, long call) {
        const int result = static_cast<int>(syscall(call, file));
        if (_current) {
            _current->OnSynced(fs::read_symlink("/proc/self/fd/" + std::to_string(file)));
        }
        return result;
    }

private:
    void OnSynced(const fs::path& file) {
        const std::lock_guard lock(_mutex);
        if (file.string().find(".sqlite") != std::string::npos) {
            _database.Set(fs::relative(file, _folder), files::Read(file).value_or(""));
        }
        Files moment;
        for (const auto& [name, content] : _database) {
            if (fs::exists(_folder / name)) {
                moment.Set(name, content);
            }
        }
        for (const char* name : {"preferences.json", "Save/Save.bytes"}) {
            moment.Set(name, files::Read(_folder / name).value_or(""));
        }
        if (_moments.IsEmpty() || !(_moments.Last() == moment)) {
            _moments.Add(std::move(moment));
        }
    }

    static inline Disk* _current = nullptr;

    fs::path _folder;
    std::mutex _mutex; ///< Any thread may write.
    Files _database;
    List<Files> _moments;
};

} // namespace
} // namespace support

// These take the place of the system's own.

extern "C" int fsync(int file) {
    return support::Disk::Sync(file, SYS_fsync);
}

extern "C" int fdatasync(int file) {
    return support::Disk::Sync(file, SYS_fdatasync);
}

namespace game {
namespace {

class PowerCutTest : public support::SavedParkTest {
protected:
    static constexpr const char* Mark = "TEST_MARK";

    using Holdings = std::tuple<int, double, double>;

    Holdings Count() const {
        return {Gems(), Service<ICurrenciesSystem>()->GetAmount("discovery_points"), Market().GetStatistic(Mark)};
    }

    /// What the player has at the next start, had the power failed at one moment of the purchase or another. It starts
    /// without it, and ends with all of it.
    void ExpectAllOrNothing(const std::function<void()>& buy) {
        support::Disk disk(options.dataFolder);
        Launch();
        player->Wait(5);
        const Holdings before = Count();
        disk.TakeMoments();
        buy();
        const List<support::Disk::Files> moments = disk.TakeMoments();
        const Holdings after = Count();

        List<Holdings> outcomes;
        for (const support::Disk::Files& moment : moments) {
            CrashFor(5);
            disk.GoBackTo(moment);
            Launch();
            ASSERT_TRUE(support::RandomPlayer(1).ReturnToPark(*player));
            if (outcomes.IsEmpty() || outcomes.Last() != Count()) {
                outcomes.Add(Count());
            }
        }
        EXPECT_THAT(outcomes, testing::ElementsAre(before, after));
    }
};

TEST_F(PowerCutTest, APackIsDeliveredOnceItIsPaidFor) {
    ExpectAllOrNothing([this] {
        Service<IGalvoraInAppPurchaseAdapter>()->Purchase("midweek_small", {"TEST"}, {}, {});
        Press("PayButton", 5);
        EXPECT_TRUE(Service<InAppSystem>()->UnfinishedReceipts().IsEmpty());
    });
}

TEST_F(PowerCutTest, GemsAreSpentOnlyOnWhatIsKept) {
    ExpectAllOrNothing([this] {
        Service<GemSpendingService>()->Spend(5, {"TEST"}, Unowned([] { Market().SetStatistic(Mark, 1); }));
        player->Wait(2);
        Saves().Save(/*forceServerSave=*/true);
        player->Wait(2);
        Saves().LocalSave();
    });
}

} // namespace
} // namespace game
