/*
 * Checks tweens, sequences, eases and curves against a single node and a string of notes.
 * Callbacks add letters to the string, so its final text shows which of them ran and in what
 * order. Time moves in two ways: Step and Run drive the engine with all its tweens, while Advance
 * drives one tween directly. Moves made by MoveTo are linear, which keeps the expected positions
 * simple fractions.
 */
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/scene/Node.h"
#include "engine/tween/Curve.h"
#include "engine/tween/Tweens.h"

#include <gtest/gtest.h>

namespace engine {
namespace {

class TweenTest : public testing::Test {
protected:
    // Returns a callback that writes into the fixture, so it must not be called after the test has
    // ended.
    Action<> Note(char letter) {
        return Unowned([this, letter] { notes += letter; });
    }
    Tween MoveTo(float x, float seconds) { return Tweens::LocalMoveX(*node, x, seconds).SetEase(Ease::Linear); }
    float X() const { return node->LocalPosition().x; }
    static void Step(float seconds) { Engine::Current().Step(seconds); }

    Ref<Node> node = Node::Create("Kart");
    std::string notes;
};

TEST_F(TweenTest, StepsRunInTheOrderOfTimeHoweverLongTheFrame) {
    for (float frameSeconds : {0.01f, 0.3f}) {
        notes.clear();
        // The nested sequence, e and f are placed first, and the prepended interval then moves
        // everything by 0.05. So b and c run at 0.05, d at 0.1, e at 0.15, f at 0.2, and g, h and
        // i at 0.25, with a at 0. Frames of 0.3 pass all of it at once and must still keep the
        // order.
        NewSequence()
            .AppendCallback(Note('b'))
            .AppendCallback(Note('c'))
            .Append(
                NewSequence().InsertCallback(0.05f, Note('d')).InsertCallback(0.2f, Note('g')).OnComplete(Note('h')))
            .Join(Tweens::After(0.1f, Note('e')))
            .InsertCallback(0.15f, Note('f'))
            .AppendCallback(Note('i'))
            .PrependInterval(0.05f)
            .PrependCallback(Note('a'))
            .OnKill(Note('k'))
            .OnComplete(Note('j'));
        // Building a sequence runs nothing; even a callback at time zero waits for the first step.
        EXPECT_EQ(notes, "");
        for (int frame = 0; frame < 30; ++frame) {
            Step(frameSeconds);
        }
        EXPECT_EQ(notes, "abcdefghijk");
    }
}

TEST_F(TweenTest, EmptyAndInstantOnesCompleteAtTheNextUpdate) {
    // The inner sequence is made during the first update, so its c has to wait for the second.
    NewSequence().OnComplete(Unowned([&] { NewSequence().OnComplete(Note('c')); }));
    MoveTo(3, 0).OnComplete(Note('a'));
    // An empty sequence and an empty handle may both be appended, and they take no time.
    NewSequence().Append(NewSequence()).Append(Tween()).AppendCallback(Note('b'));
    Step(0.01f);
    EXPECT_EQ(notes, "ab");
    EXPECT_EQ(X(), 3);
    Step(0.01f);
    EXPECT_EQ(notes, "abc");
}

TEST_F(TweenTest, StartValuesAreReadWhenEachStepStarts) {
    const Sequence sequence = NewSequence().Append(MoveTo(4, 1)).Append(MoveTo(2, 1).SetRelative());
    // Moved after the sequence was built, so the first move runs from 2 to 4 and is at 3 halfway.
    // The second is relative and starts where the first ended: 4 plus half of 2 is 5.
    node->SetLocalPosition({2, 0, 0});
    sequence.Advance(0.5f);
    EXPECT_FLOAT_EQ(X(), 3);
    sequence.Advance(1);
    EXPECT_FLOAT_EQ(X(), 5);
}

TEST_F(TweenTest, CompletesWithOrWithoutTheCallbacksOfItsSteps) {
    // Skip silences the callbacks of the steps, but the sequence's own completion and kill still
    // run, and the node reaches its end either way.
    for (const auto& [callbacks, expected] : {std::pair(Callbacks::Run, "abcd"), std::pair(Callbacks::Skip, "cd")}) {
        notes.clear();
        node->SetLocalPosition({});
        NewSequence()
            .Append(MoveTo(7, 1).OnComplete(Note('a')))
            .AppendCallback(Note('b'))
            .OnComplete(Note('c'))
            .OnKill(Note('d'))
            .Complete(callbacks);
        EXPECT_EQ(notes, expected);
        EXPECT_EQ(X(), 7);
    }
}

TEST_F(TweenTest, ObeysOrdersFromItsOwnCallbacks) {
    const std::pair<std::function<void(Tween)>, const char*> cases[] = {
        {[](Tween tween) { tween.Kill(); }, "k"},
        {[](Tween tween) { tween.Complete(Callbacks::Run); }, "abck"},
        {[](Tween tween) { tween.Pause(); }, "a"},
    };
    for (const auto& testCase : cases) {
        notes.clear();
        // The sequence gets its name before the first step is appended, because that step's
        // callback refers to it.
        const Sequence sequence = NewSequence().OnComplete(Note('c')).OnKill(Note('k'));
        sequence.AppendCallback(Unowned([&] { testCase.first(sequence); }))
            .AppendCallback(Note('a'))
            .InsertCallback(0.1f, Note('b'));
        Step(0.2f);
        Step(0.2f);
        EXPECT_EQ(notes, testCase.second);
    }
}

TEST_F(TweenTest, LoopsRestartSwingOrAddUp) {
    for (const auto& [kind, midway, end] : {std::tuple(LoopKind::Restart, 1, 4), std::tuple(LoopKind::Yoyo, 3, 0),
                                            std::tuple(LoopKind::Incremental, 5, 8)}) {
        node->SetLocalPosition({});
        const Tween tween = MoveTo(4, 1).SetLoops(2, kind).SetDelay(1);
        // After the delay of 1, 1.25 seconds are left, which is a quarter into the second loop.
        // From 0 to 4 that is 1, back from 4 to 0 it is 3, and from 4 on to 8 it is 5.
        tween.Advance(2.25f);
        EXPECT_NEAR(X(), midway, 1e-4);
        tween.Advance(5);
        EXPECT_NEAR(X(), end, 1e-4);
        EXPECT_FALSE(tween.IsActive());
    }
    // The end of one loop and the start of the next fall on the same moment, so b and a both run
    // at 1 and at 2. The third b would be due at 3.
    NewSequence().AppendCallback(Note('a')).AppendInterval(1).AppendCallback(Note('b')).SetLoops(3).Advance(2.5f);
    EXPECT_EQ(notes, "ababa");
}

TEST_F(TweenTest, OneThatIsKeptPlaysBackwardsAndAgain) {
    const Sequence sequence =
        NewSequence().Append(MoveTo(2, 0.2f)).Append(MoveTo(6, 0.2f)).SetAutoKill(false).OnComplete(Note('c'));
    Engine::Current().Run(1);
    sequence.PlayBackwards();
    // Going back 0.1 of 0.4 seconds lands in the middle of the second move, between 2 and 6.
    Step(0.1f);
    EXPECT_NEAR(X(), 4, 1e-4);
    Engine::Current().Run(1);
    EXPECT_EQ(X(), 0);
    EXPECT_FALSE(sequence.IsPlaying());
    sequence.Restart();
    Engine::Current().Run(1);
    EXPECT_EQ(X(), 6);
    // Reaching the start backwards is no completion; the two notes come from the first run and the
    // restart.
    EXPECT_EQ(notes, "cc");
}

TEST_F(TweenTest, IsFoundByIdAndTarget) {
    MoveTo(1, 1).SetId("UI");
    Tweens::Pause("UI");
    Step(0.2f);
    EXPECT_EQ(X(), 0);
    Tweens::Play("UI");
    Step(0.2f);
    Tweens::Kill(*node);
    Step(0.2f);
    EXPECT_FLOAT_EQ(X(), 0.2f);
    EXPECT_FALSE(Tweens::IsTweening("UI"));
}

TEST_F(TweenTest, EndsQuietlyWithItsTargetAndSurvivesAFailingCallback) {
    // Both this move and the linked delay end with the node without a note. The sequence outlives
    // the move inside it, and a callback that throws costs one fault but does not keep the next
    // from running.
    MoveTo(1, 1).OnComplete(Note('x'));
    Tweens::After(1, Note('y')).SetLink(*node);
    NewSequence().Append(MoveTo(1, 1)).AppendCallback([] { throw Error("flat tyre"); }).AppendCallback(Note('a'));
    Step(0.1f);
    DestroyNow(*node);
    Engine::Current().Run(2);
    EXPECT_EQ(notes, "a");
    EXPECT_EQ(Faults::Take().Count(), 1);
}

TEST_F(TweenTest, ShapedMovesEndInTheRightPlace) {
    const Tween jump = Tweens::Jump(*node, {4, 0, 0}, 2, 1, 1);
    jump.Advance(0.5f);
    // Halfway through a single jump the node is halfway along and at the full height of 2.
    EXPECT_EQ(node->Position(), Vec3(2, 2, 0));
    jump.Complete();
    // Both leave the place where the node stands and must return to it exactly, not just nearly.
    for (const Tween& tween : {Tweens::PunchPosition(*node, Vec3(1), 1), Tweens::ShakePosition(*node, Vec3(1), 1)}) {
        tween.Advance(0.1f);
        EXPECT_NE(X(), 4);
        tween.Complete();
        EXPECT_EQ(node->Position(), Vec3(4, 0, 0));
    }
    // From (4, 0, 0) the path is 1 + 3 = 4 long, so half the time covers 2: the whole first leg
    // and 1 of the second. Speed is even over the length, not per leg.
    Tweens::Path(*node, {{5, 0, 0}, {5, 0, 3}}, 1).Advance(0.5f);
    EXPECT_EQ(node->Position(), Vec3(5, 0, 1));
}

// Takes its arguments by value so that they live in the coroutine's frame while it is suspended.
Routine MoveThenNote(Tween tween, Action<> note) {
    co_await tween;
    note();
}

TEST_F(TweenTest, ARoutineCanAwaitIt) {
    StartRoutine(*node, MoveThenNote(MoveTo(1, 0.5f), Note('a')));
    Engine::Current().Run(0.4);
    EXPECT_EQ(notes, "");
    Engine::Current().Run(0.2);
    EXPECT_EQ(notes, "a");
}

TEST(EaseTest, EveryEaseRunsFromStartToEndWithoutAJump) {
    for (Ease ease : EnumValues<Ease>()) {
        for (int step = 0; step < 1000; ++step) {
            // Neighbouring samples may differ by 0.05 at most, which lets steep eases through but
            // catches a break between two pieces of a formula.
            ASSERT_NEAR(Eased(ease, step / 1000.0f), Eased(ease, (step + 1) / 1000.0f), 0.05) << EnumName(ease);
        }
    }
    // An ease may pass its end on the way, and with a third argument of 2, OutFlash finishes back
    // at 0.
    EXPECT_GT(Eased(Ease::OutBack, 0.6f), 1.09f);
    EXPECT_EQ(Eased(Ease::Flash, 0.5f, 2), 1);
    EXPECT_EQ(Eased(Ease::OutFlash, 1, 2), 0);
}

TEST(EaseTest, ACurveIsReadFromItsKeys) {
    Curve curve;
    ReadJson("0: 1; 2: 3; 3: 7 InQuad", curve);
    EXPECT_EQ(curve.Evaluate(-1), 1);
    EXPECT_EQ(curve.Evaluate(1), 2);
    // The ease named at a key shapes the stretch that leads to it: halfway from 2 to 3, InQuad
    // gives 0.25, and 3 + 4 * 0.25 = 4. Before the first key its value holds.
    EXPECT_EQ(curve.Evaluate(2.5f), 4);
    // Keys must come in rising order.
    EXPECT_THROW(ReadJson("1: 0; 0: 1", curve), Error);
}

} // namespace
} // namespace engine
