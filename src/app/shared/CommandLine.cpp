/*
 * Turns the command line into the RunOptions from which a GameRun is made, for the windowed game
 * and for the windowless driver alike. Most options are bound straight to their fields, while the
 * size and the server's URL are checked during the parsing, so that a bad one ends the program
 * like any other mistake. The data folder is settled last, because its default depends on the
 * server: the player's own park without one, else a folder named after the URL.
 */
#include "app/shared/CommandLine.h"

#include "engine/core/Text.h"

#include <CLI/CLI.hpp>

#include <regex>

namespace app {

namespace {

constexpr int LongestSidePixels = 8192;

/// The driver's run can be repeated even when its options name no seed and no time.
constexpr uint64_t DriverSeed = 1;
constexpr double DriverStartTime = 1'768'219'200;

void ReadSize(const std::string& text, RunOptions& options) {
    // A side that is no number becomes 0 and so fails the same range test as a side that is too
    // small. 540x960 gives 540 and 960, while 8193x960 is refused.
    const auto sides =
        engine::Split(text, 'x').Select([](const auto& side) { return engine::ParseInt(side).value_or(0); });
    if (sides.Count() != 2 || !sides.All([](int side) { return side > 0 && side <= LongestSidePixels; })) {
        throw CLI::ValidationError("--size", "give it as in 540x960");
    }
    options.width = sides[0];
    options.height = sides[1];
    options.hasChosenSize = true;
}

/// The scheme may be left out, but a lone word is rather a slip than the name of a server.
std::string CheckServerUrl(const std::string& url) {
    static const std::regex Address(R"((https?://[^/\s]+|[^/\s]*[.:][^/\s]+)(/\S*)?)", std::regex::icase);
    // For the parser an empty text means that the value is good, and any other is the complaint to
    // print.
    return std::regex_match(url, Address) ? "" : "give it as in http://127.0.0.1:8460";
}

std::string FolderNameOf(std::string url) {
    std::ranges::replace_if(
        url, [](unsigned char letter) { return !std::isalnum(letter); }, '_');
    return url;
}

/// Each server knows only its own players, so each has a park of its own on this device. However its URL is spelled, it
/// is the same one; a folder that was once named after another spelling is still used.
std::filesystem::path DefaultFolderFor(const std::string& serverUrl) {
    const std::filesystem::path ownPark = platform::files::DefaultDataFolder();
    if (serverUrl.empty()) {
        return ownPark;
    }
    constexpr std::string_view Scheme = "http://";
    const std::string url = engine::ToLower(serverUrl.substr(0, serverUrl.find_last_not_of('/') + 1));
    const std::string fullUrl = url.find("://") == std::string::npos ? std::string(Scheme) + url : url;
    const std::string bareUrl = fullUrl.starts_with(Scheme) ? fullUrl.substr(Scheme.size()) : fullUrl;
    // The spelling as typed is tried first, and the first folder that exists wins. The order
    // decides when several exist.
    for (const std::string& spelling : {serverUrl, fullUrl, fullUrl + '/', bareUrl, bareUrl + '/'}) {
        if (const auto folder = ownPark / "servers" / FolderNameOf(spelling); std::filesystem::exists(folder)) {
            return folder;
        }
    }
    return ownPark / "servers" / FolderNameOf(fullUrl);
}

} // namespace

RunOptions ParseCommandLine(Program program, int argumentCount, char** arguments) {
    const bool isDriver = program == Program::Driver;
    RunOptions options;
    CLI::App parser(isDriver ? "Plays Galvora Park without a window: one command a line, one line of JSON for each."
                             : "Galvora Park: build an amusement park, island by island.");

    // Only the game may leave this out, and gets the default at the end.
    parser.add_option("--data-dir", options.dataFolder, "Where the park and the settings are kept")->required(isDriver);
    parser
        .add_option_function<std::string>(
            "--size", [&](const std::string& text) { ReadSize(text, options); }, "The size of the picture in pixels")
        ->type_name("WxH");
    // Kept so that --var and --no-vars can exclude it: they act on the built-in server, which is
    // not installed when another is named.
    CLI::Option* server = parser.add_option("--server", options.serverUrl, "Plays against a galvora-server")
                              ->type_name("URL")
                              ->check(CheckServerUrl);
    parser.add_option("--var", options.variables, "Sets a player variable on the built-in server")
        ->type_name("NAME=VALUE")
        ->excludes(server);
    parser.add_flag("--no-vars", options.startsWithoutVariables, "Starts from no player variables")->excludes(server);
    parser.add_flag("--development", options.isDevelopment,
                    "Runs as a development build: with the game's notes in the log, the overlay and the cheats");
    if (isDriver) {
        // Set before the parsing, which overwrites them only if the options are given. In the game
        // both stay empty.
        options.seed = DriverSeed;
        options.steppedClockStart = DriverStartTime;
        parser.add_flag("--no-tutorials", options.skipsTutorials, "Counts every tutorial as done");
        parser.add_option("--seed", options.seed, "The seed of all chance");
        parser.add_option("--now", options.steppedClockStart, "The time at the start")->type_name("UNIX_SECONDS");
    }

    try {
        // What ReadSize throws also arrives here, as a ValidationError is a ParseError.
        parser.parse(argumentCount, arguments);
    } catch (const CLI::ParseError& error) {
        std::exit(parser.exit(error));
    }
    if (options.dataFolder.empty()) {
        options.dataFolder = DefaultFolderFor(options.serverUrl);
    }
    return options;
}

} // namespace app
