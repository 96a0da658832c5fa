/*
 * Drives coroutine routines of a component through their waits, stops and failures. Clown supplies
 * the routines, and the tests start them, move the engine on with Run or Step and compare acts,
 * the string the routines append to. A routine that stops itself does so through handle, which a
 * test can assign only once StartRoutine has returned, so such a routine must let a frame pass
 * first. An error shows up in acts when a routine caught it and in Faults when it reached nobody.
 */
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/core/Time.h"
#include "engine/scene/Component.h"

#include <gmock/gmock.h>

namespace engine {
namespace {

struct Clown : Component {
    Routine Juggle() {
        acts += "start ";
        co_await Seconds(1);
        // Bow waits for a frame of its own before it yields its value, so the text is appended a
        // frame after this line is reached.
        acts += co_await Bow();
        co_await EndOfFrame();
        acts += "end";
    }

    RoutineOf<std::string> Bow() {
        co_await NextFrame();
        co_return "bow ";
    }

    Routine GiveUp() {
        co_await NextFrame();
        // The condition owns its captures and still reads excuse after it has stopped its own
        // routine, so the closure must outlive that stop. Of the 40 characters, substr(37) leaves
        // the last three, "zzz".
        co_await Until([this, excuse = std::string(40, 'z'), frame = Time::FrameCount()] {
            if (Time::FrameCount() > frame) {
                handle.Stop();
                acts += excuse.substr(37);
            }
            return !handle.IsRunning();
        });
        acts += "resumed";
    }

    Routine Quit() {
        co_await NextFrame();
        handle.Stop();
        acts += "after stop ";
        co_await NextFrame();
        acts += "resumed";
    }

    Routine Trip() {
        co_await NextFrame();
        throw Error("banana");
    }

    Routine Slip(bool givesUp) {
        try {
            co_await Until([this, givesUp, frame = Time::FrameCount()] {
                // The first check can come while StartRoutine is still running and handle is
                // unassigned, so the stop and the throw are put off to a later frame.
                if (Time::FrameCount() == frame) {
                    return false;
                }
                if (givesUp) {
                    handle.Stop();
                }
                throw Error("banana");
            });
        } catch (const Error& error) {
            acts += error.what();
        }
        co_await NextFrame();
        acts += " eaten";
    }

    Routine Catch(RoutineHandle other) {
        try {
            co_await other.Join();
        } catch (const Error& error) {
            acts += error.what();
        }
    }

    std::string acts;
    RoutineHandle handle;
};

struct Routines : testing::Test {
    Ref<Clown> clown = Node::Create("Clown")->AddComponent<Clown>();
    Engine& engine = Engine::Current();
};

TEST_F(Routines, RunAtOnceUpToTheirFirstWait) {
    clown->StartRoutine(clown->Juggle());
    engine.Run(1);
    EXPECT_EQ(clown->acts, "start ");
    engine.Step();
    EXPECT_EQ(clown->acts, "start bow end");
}

TEST_F(Routines, StoppedFromInsideNeverResume) {
    clown->handle = clown->StartRoutine(clown->Quit());
    engine.Run(1);
    EXPECT_EQ(clown->acts, "after stop ");
}

TEST_F(Routines, MayBeStoppedByTheirOwnCondition) {
    clown->handle = clown->StartRoutine(clown->GiveUp());
    engine.Run(1);
    EXPECT_EQ(clown->acts, "zzz");
}

TEST_F(Routines, StopWithTheirNodeUnlessTheyAreLasting) {
    const RoutineHandle brief = clown->StartRoutine(clown->Juggle());
    const RoutineHandle lasting = clown->StartLastingRoutine(clown->Juggle());
    clown->GetNode().SetActive(false);
    engine.Step();
    EXPECT_FALSE(brief.IsRunning());
    EXPECT_TRUE(lasting.IsRunning());

    DestroyNow(clown->GetNode());
    engine.Step();
    EXPECT_FALSE(lasting.IsRunning());
}

TEST_F(Routines, FailuresGoToWhoeverAwaitsOrBecomeFaults) {
    // The inner routine starts first but waits a frame before it throws, so Catch has already
    // joined it and receives the error.
    clown->StartRoutine(clown->Catch(clown->StartRoutine(clown->Trip())));
    engine.Run(0.1);
    EXPECT_EQ(clown->acts, "banana");
    EXPECT_TRUE(Faults::All().IsEmpty());

    clown->StartRoutine(clown->Trip());
    engine.Step();
    EXPECT_THAT(Faults::Take(), testing::ElementsAre(testing::HasSubstr("banana")));
}

TEST_F(Routines, MayCatchWhatTheirConditionThrows) {
    clown->handle = clown->StartRoutine(clown->Slip(/*givesUp=*/false));
    engine.Run(0.1);
    EXPECT_EQ(clown->acts, "banana eaten");
}

TEST_F(Routines, StoppedByAConditionThatThenThrowsReportIt) {
    // The routine is stopped before its condition throws, so its own catch block must not run and
    // acts stays empty; the error has to surface as a fault.
    clown->handle = clown->StartRoutine(clown->Slip(/*givesUp=*/true));
    engine.Run(0.1);
    EXPECT_EQ(clown->acts, "");
    EXPECT_THAT(Faults::Take(), testing::ElementsAre(testing::HasSubstr("banana")));
}

} // namespace
} // namespace engine
