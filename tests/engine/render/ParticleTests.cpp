/*
 * Runs particle systems for set times and checks how many particles live, arrive and die. The
 * first test follows a burst to an attractor across a pause, and the second follows a looping
 * child that is started and stopped through its parent.
 */
#include "engine/core/Engine.h"
#include "engine/render/particles/ParticleAttractor.h"
#include "engine/scene/Assets.h"

#include <gtest/gtest.h>

using namespace engine;

namespace {

TEST(Particles, ABurstIsExactAndEachArrivalIsReportedOnceAcrossAPause) {
    Ref<Node> root = Instantiate(Assets::ParsePrefab(R"(
        <Node scale="0.5">
          <ParticleSystem name="Coins" lifetime="2 2" speed="300 600" drag="3"/>
          <ParticleAttractor position="400 1500 0" particleSystem="Coins"/>
        </Node>)"));
    Ref<ParticleSystem> coins = root->GetComponentInChildren<ParticleSystem>();
    int arrivals = 0;
    root->GetComponentInChildren<ParticleAttractor>()->onAttracted.Add({root.Get(), [&] { ++arrivals; }});

    coins->SetBurstCount(17);
    coins->Play();
    Engine::Current().Run(0.3);
    coins->Pause();
    // The pause is longer than the lifetime of 2 seconds, so particles that aged during it would
    // be gone.
    Engine::Current().Run(5);
    EXPECT_EQ(coins->Particles().size(), 17u);
    EXPECT_EQ(arrivals, 0);

    coins->Play();
    Engine::Current().Run(2);
    EXPECT_EQ(arrivals, 17);
    EXPECT_FALSE(coins->IsAlive());
}

TEST(Particles, ALoopEmitsAtItsRateUntilItsParentIsStopped) {
    Ref<Node> root = Instantiate(Assets::ParsePrefab(R"(
        <ParticleSystem><ParticleSystem name="Smoke" loop="true" rate="10" lifetime="2 2"/></ParticleSystem>)"));
    Ref<ParticleSystem> smoke = root->Find("Smoke")->GetComponent<ParticleSystem>();

    root->GetComponent<ParticleSystem>()->Play();
    Engine::Current().Run(5);
    // Ten a second that live 2 seconds settle at 20, give or take the one being born or dying.
    EXPECT_NEAR(smoke->Particles().size(), 20, 1);

    root->GetComponent<ParticleSystem>()->Stop();
    // Stopping ends the emission but leaves the living particles, which are gone once their 2
    // seconds are over.
    EXPECT_TRUE(smoke->IsAlive());
    Engine::Current().Run(2.1);
    EXPECT_FALSE(smoke->IsAlive());
}

} // namespace
