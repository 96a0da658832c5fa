#include "backend/LocalServer.h"

#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Text.h"
#include "platform/device/Device.h"
#include "platform/device/Files.h"
#include "platform/device/Http.h"

namespace backend {
namespace {

namespace files = platform::files;
namespace fs = std::filesystem;
using platform::HttpRequest;
using platform::HttpResponse;

const HttpResponse NoConnection{.connectionError = "The server cannot be reached"};

/// An answer that is held back until what it tells is on the disk.
class LastingAnswer : public platform::HttpExchange {
public:
    LastingAnswer(std::unique_ptr<HttpExchange> answer, std::shared_future<void> sync)
        : _answer(std::move(answer)), _sync(std::move(sync)) {}

    std::optional<HttpResponse> Poll() override {
        // No frame waits for the disk, except in a stepped run, which has to be repeatable.
        if (!Engine::Current().HasSteppedClock() &&
            _sync.wait_for(std::chrono::seconds(0)) != std::future_status::ready) {
            return std::nullopt;
        }
        return Guarded("server", [this] { _sync.get(); }) ? _answer->Poll() : NoConnection;
    }

private:
    std::unique_ptr<HttpExchange> _answer;
    std::shared_future<void> _sync;
};

/// What follows the host of an address.
std::string PathOf(const std::string& url) {
    const size_t host = url.find("//");
    const size_t path = url.find('/', host == std::string::npos ? 0 : host + 2);
    return path == std::string::npos ? "/" : url.substr(path);
}

/// False for a file that is missing, empty or damaged. A damaged one is moved aside.
bool IsWhole(const fs::path& database) {
    if (!fs::exists(database) || fs::is_empty(database)) {
        return false;
    }
    try {
        PlayerStore(database).Verify();
        return true;
    } catch (const Database::Damaged& error) {
        Log::Warning(fmt::format("{}. It is kept as {}", error.what(), files::MoveAside(database).string()));
        return false;
    }
}

void KeepSpare(const fs::path& database, const fs::path& spare) {
    try {
        files::WriteAtomically(spare, files::Read(database).value());
    } catch (const std::exception& error) { // On a full disk the game can still be played.
        Log::Warning(error.what());
    }
}

/// Nobody looks after a device's own server. When its database is lost, the player goes on with the gems of the last
/// start, and failing that afresh.
fs::path UsableFolder(const LocalServerOptions& options) {
    const fs::path folder = options.dataFolder.empty() ? platform::Device::DataFolder() / "server" : options.dataFolder;
    const fs::path database = folder / GameServer::DatabaseFile;
    const fs::path spare = folder / "players.spare.sqlite";
    const fs::path journal = database.string() + "-wal";
    files::RemoveDraft(spare);
    if (IsWhole(database)) {
        if (!fs::exists(journal)) { // Else the disk has failed, and the file may be only half up to date.
            KeepSpare(database, spare);
        }
        return folder;
    }
    if (fs::exists(journal)) {
        files::MoveAside(journal);
    }
    if (IsWhole(spare)) {
        files::WriteAtomically(database, files::Read(spare).value());
        Database(database).Run("DELETE FROM claims"); // The park has long kept their goods.
    }
    return folder;
}

} // namespace

std::shared_ptr<LocalServer> LocalServer::Install(const LocalServerOptions& options) {
    auto server = std::make_shared<LocalServer>(options);
    platform::Http::SetTransport(server);
    return server;
}

LocalServer::LocalServer(const LocalServerOptions& options) : _server(UsableFolder(options)) {
    _server.Settings().takesUnknownPlayersBack = true;
    if (options.startsWithoutVariables) {
        _server.Settings().playerVariables = Json::MakeObject();
    }
    for (const std::string& assignment : options.variables) {
        _server.Settings().SetVariable(assignment);
    }
}

std::unique_ptr<platform::HttpExchange> LocalServer::Start(const HttpRequest& request) {
    std::unique_ptr<platform::HttpExchange> answer = ImmediateHttpTransport::Start(request);
    return std::make_unique<LastingAnswer>(std::move(answer), _server.Store().GetDatabase().Sync());
}

void LocalServer::FailNext(const std::string& path, int count) {
    for (int failure = 0; failure < count; ++failure) {
        AnswerNext(path, NoConnection);
    }
}

void LocalServer::LoseNextReply(const std::string& path) {
    _mishaps.Add({.path = path, .response = NoConnection, .reachesServer = true});
}

void LocalServer::RefuseNext(const std::string& path, int errorCode) {
    AnswerNext(path, _server.Refuse(errorCode, "a test has asked for this"));
}

void LocalServer::AnswerNext(const std::string& path, HttpResponse response) {
    _mishaps.Add({path, std::move(response)});
}

int LocalServer::CountOf(const std::string& path) const {
    int count = 0;
    for (const auto& [wholePath, traffic] : _trafficByPath) {
        count += Contains(wholePath, path) ? traffic.count : 0;
    }
    return count;
}

Json LocalServer::LastParametersOf(const std::string& path) const {
    for (const auto& [wholePath, traffic] : _trafficByPath) {
        if (wholePath.ends_with(path) && traffic.lastForm) {
            return _server.Open(*traffic.lastForm);
        }
    }
    return {};
}

HttpResponse LocalServer::Answer(const HttpRequest& request) {
    const std::string path = PathOf(request.url);
    Traffic& traffic = _trafficByPath.GetOrAdd(path);
    traffic = {traffic.count + 1, request.form};

    if (_isDown) {
        return NoConnection;
    }
    const int index = _mishaps.FindIndex([&](const Mishap& mishap) { return Contains(path, mishap.path); });
    if (index < 0) {
        return _server.Handle({path, request.form});
    }
    const Mishap mishap = _mishaps.TakeAt(index);
    if (mishap.reachesServer) {
        _server.Handle({path, request.form});
    }
    return mishap.response;
}

} // namespace backend
