/*
 * Checks the device layer against real files, a real child process and a name service that fails
 * slowly. The replaced getaddrinfo holds for the whole program, so a host lookup here costs its
 * full delay. File and preference tests share the engine's data folder, and a second engine with
 * the same options plays the next start of the app.
 */
#include "engine/core/Engine.h"
#include "platform/device/Crypto.h"
#include "platform/device/Device.h"
#include "platform/device/Files.h"
#include "platform/device/Http.h"
#include "platform/device/Preferences.h"

#include <netdb.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <thread>

using namespace engine;
using namespace platform;

// Long enough that a caller who waits for the lookup is easily told from one who doesn't.
constexpr std::chrono::seconds NameServiceDelay(4);

/// Stands in for the system's name service, which does not answer here.
extern "C" int getaddrinfo(const char*, const char*, const addrinfo*, addrinfo**) {
    std::this_thread::sleep_for(NameServiceDelay);
    return EAI_AGAIN;
}

namespace {

/// Another run on this test's data folder.
EngineOptions SameFolder() {
    return Engine::Current().Options();
}

TEST(Crypto, OpensASealedTextAndRefusesDamagedOnes) {
    const std::string sealed =
        "AAECAwQFBgcICQoLDA0ODxAREhMUFRYXGBkaGxwdHh8gISIjJCUmJygpKissLS4vMDEyMzQ1Njc4OTo7PD0+"
        "P8W5g078aiUlxwi3ZgXzQ37IPXobUCrHFSxgnqL6QqlxYWxB3FrOc3M+M80UQNOxhaNmzXx4EbGcoiSk0LXasKE=";
    EXPECT_EQ(crypto::OpenSealedText(sealed, "Abcdefghij0123456789"), "a signing secret that spans two blocks");
    EXPECT_THROW(crypto::OpenSealedText(sealed, "another"), crypto::CipherError);
    // 100 characters are 25 whole groups of four, so the cut text is still valid base64. The
    // refusal has to come from the cipher step, as a CipherError.
    EXPECT_THROW(crypto::OpenSealedText(sealed.substr(0, 100), "Abcdefghij0123456789"), crypto::CipherError);
    EXPECT_THROW(crypto::OpenSealedText("", ""), crypto::CipherError);
}

TEST(Crypto, ReadsOnlyWellFormedBase64) {
    // Lengths 0 to 3 cover the padding forms: "a" ends in two signs, "ab" in one, "abc" in none.
    // The added line break must be ignored.
    for (const std::string bytes : {"", "a", "ab", "abc", "\xFF\x01\xFE"}) {
        EXPECT_EQ(crypto::FromBase64(crypto::ToBase64(bytes) + "\n"), bytes);
    }
    // In turn: missing padding, too much of it, padding in the middle, characters outside the
    // alphabet at a valid length, and padding alone.
    for (const char* bad : {"abc", "a===", "a=bc", "{\"a\"", "===="}) {
        EXPECT_THROW(crypto::FromBase64(bad), crypto::EncodingError) << bad;
    }
    EXPECT_EQ(crypto::ToHex(crypto::Md5("a")), "0cc175b9c0f1b6a831c399e269772661");
}

TEST(Files, AKillInTheMiddleOfAWriteLeavesAWholeFile) {
    const auto path = Device::DataFolder() / "deep/save";
    // The contents differ in both letter and length, so a mixed or shortened file equals neither.
    const std::array contents = {std::string(1 << 20, 'a'), std::string(1 << 19, 'b')};
    files::WriteAtomically(path, contents[0]);
    for (int round = 1; round <= 10; ++round) {
        const pid_t writer = fork();
        ASSERT_GE(writer, 0);
        // The child writes in turns until it is killed and never leaves this loop, so it doesn't
        // reach the checks below.
        while (writer == 0) {
            files::WriteAtomically(path, contents[1]);
            files::WriteAtomically(path, contents[0]);
        }
        // The kill comes after 1.7 to 17 milliseconds, to hit different moments of a write.
        // waitpid then makes sure the child is gone before the file is read.
        usleep(round * 1700);
        kill(writer, SIGKILL);
        waitpid(writer, nullptr, 0);
        ASSERT_TRUE(files::Read(path) == contents[0] || files::Read(path) == contents[1]);
    }
}

TEST(Files, AWriteThatFailsLeavesTheOldFileAndTakesNoRoom) {
    const auto path = Device::DataFolder() / "save";
    files::WriteAtomically(path, "old");
    // By default this signal ends the process when a file passes its size limit. Ignored, it lets
    // the write fail with an error that can be thrown.
    signal(SIGXFSZ, SIG_IGN);
    rlimit room;
    getrlimit(RLIMIT_FSIZE, &room);
    // Only the soft limit drops, to 1000 bytes against the 5000 written. With the hard limit kept,
    // the old value can be set again below.
    const rlimit little{1000, room.rlim_max};
    setrlimit(RLIMIT_FSIZE, &little);
    EXPECT_THROW(files::WriteAtomically(path, std::string(5000, 'n')), std::system_error);
    setrlimit(RLIMIT_FSIZE, &room);
    EXPECT_EQ(files::Read(path), "old");
    EXPECT_EQ(files::FindAll(Device::DataFolder(), ".new").size(), 0);
}

TEST(Files, AFolderHasOneLockAtATime) {
    // Held in an optional so that the lock can be released in the middle of the test.
    std::optional<files::FolderLock> first(Device::DataFolder());
    EXPECT_THROW(files::FolderLock{Device::DataFolder()}, std::runtime_error);
    first.reset();
    EXPECT_NO_THROW(files::FolderLock{Device::DataFolder()});
}

TEST(Preferences, AreOnTheDiskByTheEndOfTheFrame) {
    Preferences::SetInt("count", 3);
    Preferences::SetFloat("volume", 1);
    Preferences::SetString("name", "Zoë \"Z\"");
    Preferences::SetBool("gone", true);
    // Set and deleted within one frame, so the key must not turn up after the restart.
    Preferences::DeleteKey("gone");
    Engine::Current().Step();

    const Engine next(SameFolder());
    EXPECT_EQ(Preferences::GetInt("count"), 3);
    EXPECT_EQ(Preferences::GetFloat("volume"), 1);
    EXPECT_EQ(Preferences::GetString("name"), "Zoë \"Z\"");
    // The key exists but holds a number, so the default comes back.
    EXPECT_EQ(Preferences::GetString("count", "none"), "none");
    EXPECT_FALSE(Preferences::HasKey("gone"));
}

TEST(Preferences, ADamagedStoreIsKeptAside) {
    // JSON cut off in the middle of a string. The store then counts as empty, and its text is kept
    // under another name instead of being overwritten.
    files::WriteAtomically(Device::DataFolder() / "preferences.json", "{\"lpid\":\"ind");
    EXPECT_FALSE(Preferences::HasKey("lpid"));
    EXPECT_EQ(files::Read(Device::DataFolder() / "preferences.json.unreadable-1"), "{\"lpid\":\"ind");
}

TEST(Http, NobodyWaitsForTheNameServiceToGiveUpARequest) {
    const auto start = std::chrono::steady_clock::now();
    // The exchange is a temporary and is given up at the end of this statement, before the clock
    // is read again. Both starting and dropping it must therefore finish within 2 seconds, while
    // the lookup takes 4.
    HttpTransport::Network()->Start({"http://park.example"})->Poll();
    EXPECT_LT(std::chrono::steady_clock::now() - start, NameServiceDelay / 2);
}

TEST(Device, OpensAndFetchesOnlyTheWeb) {
    EXPECT_FALSE(Device::OpenUrl("file:///etc/passwd"));
    EXPECT_TRUE(Device::OpenUrl("https://galvora.example/help"));
    // The refused file address was not recorded.
    EXPECT_EQ(Device::OpenedUrls().Count(), 1);

    const auto exchange = HttpTransport::Network()->Start({"file:///etc/passwd"});
    while (!exchange->Poll()) {
    }
    // A file address ends as a connection error and not as the file's content.
    EXPECT_TRUE(exchange->Poll()->IsConnectionError());
}

} // namespace
