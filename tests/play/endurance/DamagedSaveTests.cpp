// A part of the save is damaged.

#include "play/endurance/Scaled.h"
#include "support/SavedParkTest.h"

#include <random>

namespace game {
namespace {

namespace files = platform::files;

/// A park on its third island, whose save is damaged in one place at a time.
class DamagedSaveTest : public support::SavedParkTest {
protected:
    static constexpr auto Everything =
        std::filesystem::copy_options::recursive | std::filesystem::copy_options::overwrite_existing;

    // `bound` must be above zero, since a remainder by zero is undefined. The walk below therefore
    // checks for an empty list or object before it goes further in. With the fixed seed, the same
    // damage comes in the same order at each run.
    int Below(int bound) { return static_cast<int>(_chance() % bound); }

    /// A record of the save, or something within it.
    Json& AnyPartOf(Json& save, std::string& path) {
        // The first step comes before the check, so the save as a whole is not replaced. After
        // that the walk goes deeper two times in three, as long as the part is an object or a list
        // that holds something. `path` grows along with it, as in `.a.2`.
        Json* part = &save;
        do {
            if (part->IsObject()) {
                const std::string key = part->Members()[Below(part->Members().Count())].key;
                path += "." + key;
                part = part->Find(key);
            } else {
                const int index = Below(part->Items().Count());
                path += fmt::format(".{}", index);
                part = &part->Items()[index];
            }
        } while (Below(3) > 0 &&
                 ((part->IsObject() && !part->Members().IsEmpty()) || (part->IsArray() && !part->Items().IsEmpty())));
        return *part;
    }

    /// A text in the place of a text is no damage that could be known for one.
    Json AnyOtherThan(const Json& part) {
        // A text draws from these nine values, anything else from ten.
        List<Json> values{Json(),
                          Json(-7),
                          Json(1e300),
                          Json(true),
                          Json::MakeArray(),
                          Json::MakeObject(),
                          Json::MakeArray({Json()}),
                          Json::MakeArray({Json::MakeObject()}),
                          Json::MakeObject({{"x", Json()}})};
        if (!part.IsText()) {
            values.Add("rubbish");
        }
        return values[Below(values.Count())];
    }

    int Levels() const {
        int sum = 0;
        const Json state = player->State();
        for (const auto& [zone, level] : state["levels"].Members()) {
            sum += level.AsInt();
        }
        return sum;
    }

private:
    std::mt19937 _chance{1};
};

TEST_F(DamagedSaveTest, OneDamagedRecordCostsNoParkAndWithTheServersCopyNothing) {
    const std::filesystem::path kept = std::filesystem::canonical(Engine::Current().Options().contentFolder) /
                                       "../tests/play/endurance/old_folders/third_island";
    std::filesystem::copy(kept, options.dataFolder, Everything);
    // The old save is opened five seconds after the `now` that is kept beside its folder, so that
    // no long absence comes between.
    options.steppedClockStart = Json::Parse(files::Read(kept.string() + ".json").value())["now"].AsDouble() + 5;
    Launch();
    const int levels = Levels();
    QuitFor(5);
    const support::TemporaryFolder wholeFolder;
    std::filesystem::copy(options.dataFolder, wholeFolder.Path(), Everything);
    const Json whole = ReadSave();

    for (int round = 0; round < support::Scaled(16); ++round) {
        Json save = whole;
        std::string path;
        Json& part = AnyPartOf(save, path);
        part = AnyOtherThan(part);
        SCOPED_TRACE(fmt::format("{} is {}", path, part.ToString()));
        // The whole folder goes back first and the damaged save on top of it. The other way round,
        // the copy would overwrite the damage.
        std::filesystem::copy(wholeFolder.Path(), options.dataFolder, Everything);
        WriteSave(save);
        const bool hasServersCopy = round % 2 == 0;
        // Odd rounds also lose the `server` folder and both preference files, and then half of the
        // levels will do: of 41, at least 20 must be left. Even rounds must keep all 41.
        if (!hasServersCopy) {
            std::filesystem::remove_all(DataFile("server"));
            std::filesystem::remove(DataFile("preferences.json"));
            std::filesystem::remove(DataFile("preferences.spare.json"));
        }

        Launch();
        player->Wait(2);
        EXPECT_EQ(player->State()["island"].AsText(), "terror");
        EXPECT_GE(Levels(), hasServersCopy ? levels : levels / 2);
        QuitFor(5);
    }
}

} // namespace
} // namespace game
