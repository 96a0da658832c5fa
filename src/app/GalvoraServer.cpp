// galvora-server: the game's server on a port, for `galvora --server URL`.

#include "backend/GameServer.h"
#include "backend/HttpFront.h"
#include "backend/TableCheck.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Output.h"
#include "platform/device/Files.h"

#include <CLI/CLI.hpp>
#include <sys/resource.h>

#include <csignal>

namespace {

constexpr int DefaultPort = 8460;
constexpr int HighestPort = 65535;
// The loop in Serve looks at the stop flag between turns of this length, so a signal is noticed
// after about a fifth of a second at the latest when no call is being served.
constexpr std::chrono::milliseconds StopCheckInterval(200);

struct Options {
    std::string host = "127.0.0.1";
    int port = DefaultPort;
    std::string dataFolder;
    std::vector<std::string> variables;
    bool startsWithoutVariables = false;
    bool isUnderMaintenance = false;
    bool allowsCheats = false;
};

// A signal handler may do very little. It only sets this flag, of the type that the language
// allows for it, and the loop in Serve does the rest.
volatile std::sig_atomic_t isStopRequested = 0;

/// An IPv6 address stands in brackets.
std::string UrlOf(const std::string& host, int port) {
    const bool isIpV6 = host.find(':') != std::string::npos;
    return fmt::format("http://{}:{}", isIpV6 ? '[' + host + ']' : host, port);
}

void Configure(backend::ServerSettings& settings, const Options& options) {
    // Combined by "or", so a flag can switch on what the settings leave off, but leaving the flag
    // out does not switch off what they have on.
    settings.isUnderMaintenance |= options.isUnderMaintenance;
    settings.allowsCheats |= options.allowsCheats;
    // Must come before the assignments below, so that --no-vars together with --var starts from
    // just the variables named.
    if (options.startsWithoutVariables) {
        settings.playerVariables = engine::Json::MakeObject();
    }
    for (const std::string& assignment : options.variables) {
        settings.SetVariable(assignment);
    }
}

/// Each connection is an open file. Of the usual thousand, a crowd would leave none for the database.
void AllowManyOpenFiles() {
    rlimit files{};
    if (getrlimit(RLIMIT_NOFILE, &files) == 0) {
        // A process may raise its soft limit up to the hard one without special rights. If either
        // call fails, the server simply goes on with the limit it has.
        files.rlim_cur = files.rlim_max;
        setrlimit(RLIMIT_NOFILE, &files);
    }
}

void Serve(const Options& options) {
    // As the first local it is destroyed last, so the folder stays locked until the server and the
    // engine are gone.
    const platform::files::FolderLock lock(options.dataFolder);
    engine::Engine run({.dataFolder = options.dataFolder});
    // Added before the server is made, so that what is logged while it starts is printed too.
    engine::Log::Written().Add([](engine::LogLevel level, const std::string& message, const std::string&) {
        if (level != engine::LogLevel::Exception) { // A fault has been printed already.
            engine::PrintLine(stderr, message);
        }
    });

    backend::GameServer server(options.dataFolder);
    Configure(server.Settings(), options);
    backend::TableCheck().FollowIds();
    // Checked before the port is opened, so no player reaches a server whose tables are at fault.
    if (!engine::Faults::All().IsEmpty()) {
        throw engine::Error("the game's tables have faults");
    }

    backend::HttpFront front(server, options.host, options.port);
    // The port is asked of the front, because with --port 0 the options do not know which one was
    // taken.
    engine::PrintLine(stdout, fmt::format("Serving Galvora Park at {}", UrlOf(options.host, front.Port())));
    while (!isStopRequested) {
        front.Serve(StopCheckInterval);
        engine::CollectGarbage();
    }
}

} // namespace

int main(int argc, char** argv) {
    Options options;
    CLI::App app("The server of Galvora Park.");
    // Applies to the options that are added after it, and so has to come first. It lets the help
    // show the defaults.
    app.option_defaults()->always_capture_default();
    app.add_option("--port", options.port, "The port to listen on; 0 takes a free one")
        ->check(CLI::Range(0, HighestPort));
    app.add_option("--host", options.host, "The address to listen on");
    app.add_option("--data-dir", options.dataFolder, "Where the players are kept, if not with the player's own park")
        ->default_str("");
    app.add_option("--var", options.variables, "Sets a player variable")->type_name("NAME=VALUE")->default_str("");
    app.add_flag("--no-vars", options.startsWithoutVariables, "Starts from no player variables");
    app.add_flag("--maintenance", options.isUnderMaintenance, "Tells every player to come back later");
    app.add_flag("--allow-cheats", options.allowsCheats, "Accepts the developers' commands");
    // Returns from main after --help or a mistake, before a folder or a port is touched.
    CLI11_PARSE(app, argc, argv);

    for (const int signal : {SIGINT, SIGTERM}) {
        std::signal(signal, [](int) { isStopRequested = 1; });
    }
    try {
        if (options.dataFolder.empty()) {
            // A folder below the default one, so the server does not lock the very folder that a
            // game started without --data-dir uses.
            options.dataFolder = platform::files::DefaultDataFolder() / "standalone-server";
        }
        AllowManyOpenFiles();
        Serve(options);
        return 0;
    } catch (const std::exception& error) {
        engine::PrintLine(stderr, fmt::format("galvora-server: {}", error.what()));
        return 1;
    }
}
