/*
 * Runs the tests with a listener that builds a temporary folder and an engine before each one and
 * takes them down after it. Objects are counted before the engine exists and again once it is
 * gone, so what outlives it shows as a leak.
 */
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Object.h"
#include "support/TemporaryFolder.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace {

/// Gives every test a fresh engine with an empty data folder, and fails the tests that leave a fault or an
/// object behind.
class FreshEngine : public testing::EmptyTestEventListener {
public:
    void OnTestStart(const testing::TestInfo&) override {
        // 20465.5 days after the epoch, which was a Thursday: noon in UTC, four weekdays later.
        constexpr double NoonOnAMonday = 1'768'219'200;
        _objectsBefore = engine::CountObjects();
        _folder.emplace();
        _engine.emplace(
            engine::EngineOptions{.dataFolder = _folder->Path(), .seed = 1, .steppedClockStart = NoonOnAMonday});
    }

    void OnTestEnd(const testing::TestInfo&) override {
        // The engine goes first, because it works in the folder.
        _engine.reset();
        _folder.reset();
        EXPECT_LE(engine::CountObjects(), _objectsBefore) << "Objects have leaked: is a stored callback not Weakly()?";
        for (const std::string& fault : engine::Faults::Take()) {
            ADD_FAILURE() << "Fault: " << fault;
        }
    }

private:
    std::optional<support::TemporaryFolder> _folder;
    std::optional<engine::Engine> _engine;
    int _objectsBefore = 0;
};

} // namespace

int main(int argc, char** argv) {
    testing::InitGoogleMock(&argc, argv);
    // The list of listeners takes ownership and deletes it.
    testing::UnitTest::GetInstance()->listeners().Append(new FreshEngine);
    return RUN_ALL_TESTS();
}
