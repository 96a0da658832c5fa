/*
 * Drives a small kart through animator states and clips and looks at what reaches its nodes and
 * components. States change by parameters or when their clip ends, tracks write fields found by
 * path and name, and events call described methods. Some tests let the engine's clock run; others
 * call Update themselves, where a step of 0 applies the present state without spending time.
 */
#include "engine/animation/Animator.h"

#include "engine/animation/AnimatorController.h"
#include "engine/animation/ClipPlayer.h"
#include "engine/core/Content.h"
#include "engine/core/Engine.h"
#include "engine/core/Log.h"
#include "engine/scene/Assets.h"

#include <gmock/gmock.h>

namespace engine {
namespace {

class Dashboard : public Component {
public:
    static void Describe(Type<Dashboard>& type);
    void Honk() { ++honks; }

    int honks = 0;
    Color lamp;
    std::string sign;
};

// Tracks and events find these members by the names described here, so renaming one means changing
// the XML in the tests too.
DESCRIBE(Dashboard) {
    FIELDS(lamp, sign);
    METHODS(Honk);
}

class Odometer : public StateBehaviour {
public:
    void OnStateEnter(Animator&, const AnimatorStateInfo& info, int) override { log += "+" + info.name; }
    void OnStateExit(Animator&, const AnimatorStateInfo& info, int) override { log += "-" + info.name; }

    std::string log;
};

REGISTER(Odometer);

class AnimatorTest : public testing::Test {
protected:
    AnimatorTest() {
        Content::Provide("animations/TestKart.xml", R"(<Animator>
            <Trigger name="Park"/> <Number name="Side"/> <Bool name="Broken"/>
            <State name="Drive"><To state="Right" when="Park, Side above 0"/></State>
            <State name="Right">
              <Track path="Body" field="position.x" keys="0: 0; 1: 4"/>
              <Event at="1" call="Honk"/> <Behaviour type="Odometer"/> <To state="Parked"/>
            </State>
            <State name="Parked"/>
            <State name="Smoke" length="10"/>
            <To state="Smoke" when="Broken"/>
          </Animator>)");
        // Rebind must bring back this x of 1. No track of the controller moves y, so it has to
        // stay 2.
        body->SetLocalPosition({1, 2, 0});
    }

    Ref<Animator> AddAnimator() {
        const Ref<Animator> animator = kart->AddComponent<Animator>();
        animator->SetController(Assets::Load<AnimatorController>("TestKart"));
        return animator;
    }

    Ref<ClipPlayer> Play(const std::string& clip) {
        Content::Provide("animations/TestClip.xml", clip);
        const Ref<ClipPlayer> player = kart->AddComponent<ClipPlayer>();
        player->Play(Assets::Load<AnimationClip>("TestClip"));
        player->Update(0);
        return player;
    }

    Ref<Node> kart = Node::Create("Kart");
    Ref<Node> body = Node::Create("Body", kart);
    Ref<Dashboard> dashboard = kart->AddComponent<Dashboard>();
};

TEST_F(AnimatorTest, ATriggerWaitsForItsTransitionAndTheClipCallsAtItsEnd) {
    const Ref<Animator> animator = AddAnimator();
    animator->SetTrigger("Park");
    Engine::Current().Run(0.1);
    EXPECT_EQ(animator->CurrentState().name, "Drive");
    // Park alone is not enough: the trigger stays set until Side is above 0 as well, and the
    // transition then uses it up. Right lasts 1 second, so 2 seconds reach Parked.
    animator->SetFloat("Side", 1);
    Engine::Current().Run(2);
    EXPECT_EQ(animator->CurrentState().name, "Parked");
    EXPECT_FALSE(animator->GetBool("Park"));
    EXPECT_EQ(body->LocalPosition(), Vec3(4, 2, 0));
    EXPECT_EQ(dashboard->honks, 1);
    EXPECT_EQ(animator->GetBehaviours<Odometer>().First()->log, "+Right-Right");
}

TEST_F(AnimatorTest, AStateDoesNotEndAHairBeforeItsLastCall) {
    const Ref<Animator> animator = AddAnimator();
    animator->Play("Right", 0.75f);
    // In float arithmetic 0.75 plus the number just below 0.25 rounds to 1, while the exact sum is
    // still short of it. The state must not leave on the rounded time with its call at 1 unmade.
    animator->Update(std::nextafter(0.25f, 0.0f));
    animator->Update(0.1f);
    EXPECT_EQ(animator->CurrentState().name, "Parked");
    EXPECT_EQ(dashboard->honks, 1);
}

TEST_F(AnimatorTest, PlaysFromANormalisedTimeAndRebinds) {
    const Ref<Animator> animator = AddAnimator();
    animator->Play("Right", 1);
    animator->Update(0);
    EXPECT_EQ(body->LocalPosition().x, 4);
    EXPECT_EQ(dashboard->honks, 0);

    animator->SetBool("Broken", true);
    animator->Update(0);
    // The zero step before this one takes the transition, so the 5 seconds count for Smoke alone:
    // 5 of 10 give 0.5.
    animator->Update(5);
    EXPECT_EQ(animator->CurrentState().normalizedTime, 0.5f);

    // Broken has to be cleared as well, or the next step would go to Smoke again.
    animator->Rebind();
    animator->Update(0);
    EXPECT_EQ(animator->CurrentState().name, "Drive");
    EXPECT_EQ(body->LocalPosition().x, 1);
    EXPECT_EQ(Assets::Load<AnimationClip>("TestKart/Right")->Length(), 1);
}

TEST_F(AnimatorTest, ALoopMovesAnyFieldAndMissesNoCall) {
    const Ref<ClipPlayer> player = Play(R"(<Clip length="1" loop="true">
        <Track path="Body" field="position.y" relative="true" keys="0: 0; 1: 2"/>
        <Track path="Body" field="active" keys="0: true; 0.4: false"/>
        <Track field="Dashboard.lamp" keys="0: #000; 1: #F00"/>
        <Track field="sign" keys="0: Go; 0.5: Stop now"/>
        <Event at="0" call="Honk"/>
      </Clip>)");
    // Two and a half rounds: y is 2 + 2 * 0.5 = 3, the lamp is halfway to red, and the calls at 0,
    // 1 and 2 make three honks.
    player->Update(2.5f);
    EXPECT_EQ(body->LocalPosition().y, 3);
    EXPECT_FALSE(body->IsActiveSelf());
    EXPECT_EQ(dashboard->lamp, (Color{0.5f, 0, 0}));
    EXPECT_EQ(dashboard->sign, "Stop now");
    EXPECT_EQ(dashboard->honks, 3);
}

TEST_F(AnimatorTest, FollowsAReplacedPartAndReportsAMissingOneOnce) {
    const Ref<ClipPlayer> player = Play(R"(<Clip>
        <Track path="Body" field="scale" keys="0: 1; 1: 3"/>
        <Track path="Wing" field="scale" keys="0: 1"/>
      </Clip>)");
    DestroyNow(*body);
    body = Node::Create("Body", kart);
    player->Update(2);
    EXPECT_EQ(body->LocalScale(), Vec3(3));
    EXPECT_FALSE(player->IsPlaying());
    EXPECT_THAT(Faults::Take(), testing::ElementsAre(testing::HasSubstr("TestClip.xml:3")));
}

} // namespace
} // namespace engine
