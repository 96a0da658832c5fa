#include "support/TemporaryFolder.h"

#include <fmt/core.h>
#include <gmock/gmock.h>

#include <fstream>
#include <regex>

namespace {

using testing::HasSubstr;

/// A path as a shell's word.
std::string Quoted(const std::string& path) {
    return "'" + std::regex_replace(path, std::regex("'"), R"('\'')") + "'";
}

/// What a shell command prints, with its errors. The desktop is not told of them.
std::string OutputOf(const std::string& command) {
    FILE* pipe = popen(("export DBUS_SESSION_BUS_ADDRESS=; " + command + " 2>&1").c_str(), "r");
    std::string output;
    for (int letter = fgetc(pipe); letter != EOF; letter = fgetc(pipe)) {
        output += static_cast<char>(letter);
    }
    pclose(pipe);
    return output;
}

void InstallTo(const std::string& prefix) {
    const std::filesystem::path build = std::filesystem::read_symlink("/proc/self/exe").parent_path().parent_path();
    OutputOf(fmt::format("cmake --install {} --prefix {}", Quoted(build), Quoted(prefix)));
    ASSERT_TRUE(std::filesystem::exists(prefix + "/share/games/galvora/NOTICE.md"));
}

TEST(Install, MakesAGameThatRunsFromItsPrefixAndSaysWhatItLacks) {
    const support::TemporaryFolder folder;
    const std::string prefix = folder.Path() + R"(/a "$1" prefix)";
    const std::string content = prefix + "/share/games/galvora/content";
    const std::string placeInAnEarlierVersion = content + "/prefabs/figures/MainMenu.xml";
    std::filesystem::create_directories(content + "/prefabs/figures");
    std::ofstream(placeInAnEarlierVersion) << "<Node/>";
    InstallTo(prefix);
    ASSERT_FALSE(std::filesystem::exists(placeInAnEarlierVersion));
    ASSERT_FALSE(std::filesystem::is_symlink(content));
    EXPECT_THAT(OutputOf(fmt::format("cat {}/share/applications/galvora.desktop", Quoted(prefix))),
                HasSubstr(R"(/a \\"\\$1\\" prefix/bin/galvora")"));

    // The park reports its progress once it has started.
    const std::string game = fmt::format("SDL_VIDEODRIVER=offscreen ALSOFT_DRIVERS=null timeout 120 "
                                         "{}/bin/galvora --size 200x200 --data-dir {}/data",
                                         Quoted(prefix), Quoted(folder.Path()));
    const std::string hasStarted = fmt::format("grep -qs PROGRESSGOALREACHED {}/data/kits.log", Quoted(folder.Path()));
    EXPECT_THAT(OutputOf(fmt::format("{{ {0} & until {1} || ! kill -0 $!; do sleep 0.2; done; kill $!; wait; "
                                     "{1} && echo started; }}",
                                     game, hasStarted)),
                HasSubstr("started"));

    EXPECT_THAT(OutputOf("GALVORA_FONT_FOLDER=/no/fonts " + game), HasSubstr("in the folder /no/fonts"));
    std::filesystem::remove_all(content);
    EXPECT_THAT(OutputOf(game), HasSubstr("no content in the folder " + content));
    EXPECT_THAT(OutputOf(fmt::format("timeout 60 {}/bin/galvora-server --port 0 --data-dir {}/server", Quoted(prefix),
                                     Quoted(folder.Path()))),
                HasSubstr("no content in the folder " + content));
}

TEST(Install, LeavesACheckoutsContentToWhichThePrefixLeads) {
    const support::TemporaryFolder folder;
    const std::string checkout = folder.Path() + "/checkout";
    std::filesystem::create_directories(checkout + "/content");
    std::ofstream(checkout + "/CMakeLists.txt") << "# sources";
    std::ofstream(checkout + "/content/draft.xml") << "<Node/>";
    std::filesystem::create_directories(folder.Path() + "/prefix/share/games");
    std::filesystem::create_symlink(checkout, folder.Path() + "/prefix/share/games/galvora");
    InstallTo(folder.Path() + "/prefix");
    EXPECT_TRUE(std::filesystem::exists(checkout + "/content/draft.xml"));
}

} // namespace
