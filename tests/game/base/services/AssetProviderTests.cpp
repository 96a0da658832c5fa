/*
 * Checks the provider that takes a sprite out of a bundle fetched over HTTP. The fixture swaps in
 * a host that makes up the bundle and counts its downloads, then publishes a bundle address and
 * checksum through replaced tables. Each test asks the provider for the picture and reads the
 * count to tell a fresh download from a reused one.
 */
#include "engine/render/Bitmap.h"
#include "engine/render/sprites/Sprite.h"
#include "game/base/data/model/BundleModel.h"
#include "game/base/data/model/GameStaticModel.h"
#include "game/base/kernel/bus/IMessageBus.h"
#include "game/base/services/assets/FromBundleProvider.h"
#include "platform/device/Crypto.h"
#include "platform/device/Files.h"
#include "platform/device/Http.h"
#include "platform/device/Preferences.h"
#include "support/PlayTest.h"

namespace game {
namespace {

/// Serves a bundle of one picture, which is named like the bundle.
struct BundleHost : platform::ImmediateHttpTransport {
    platform::HttpResponse Answer(const platform::HttpRequest&) override {
        ++downloads;
        // The picture goes through a file because SavePng takes a path; the folder is declared
        // first, so it outlives the read.
        const support::TemporaryFolder folder;
        const auto file = std::filesystem::path(folder.Path()) / "poster.png";
        Bitmap(2, 2).SavePng(file);
        const std::string picture = platform::crypto::ToBase64(*platform::files::Read(file));
        return {.status = platform::HttpResponse::Ok, .body = R"({"poster": ")" + picture + R"("})"};
    }

    int downloads = 0;
};

struct BundleTables : GameStaticModel {
    using GameStaticModel::bundles;
};

class BundleProviderTest : public support::PlayTest {
protected:
    /// No frame runs after this, so the game itself never meets the host.
    void Publish(const std::string& crc) {
        Launch();
        platform::Http::SetTransport(host);
        platform::Preferences::SetString("poster", "poster");
        const auto tables = New<BundleTables>();
        tables->bundles.Set("poster", New<BundleModel>("poster", "http://bundles", std::string(32, 'a'), crc));
        // The tables are bound in a container of their own, and the provider must be created from
        // that one to see them.
        container = New<Container>(Ref<Container>(Container::App()));
        container->Bind<IGameStaticModel>().ToInstance(tables);
        provider = container->Create<FromBundleProvider>();
    }

    // Asks for "Poster" although the bundle holds "poster", so the lookup must not depend on case.
    Ref<Object> Ask() const { return provider->ProvideResourceByName({"Poster", ValueTypeOf<Ref<Sprite>>()}); }

    std::shared_ptr<BundleHost> host = std::make_shared<BundleHost>();
    Ref<Container> container;
    Ref<FromBundleProvider> provider;
};

TEST_F(BundleProviderTest, ABundleIsFetchedOnceAndStaysOpenUntilAllIsReleased) {
    Publish("0");
    const Ref<Object> poster = Ask();
    ASSERT_TRUE(poster);
    EXPECT_EQ(Ask(), poster);

    // Unloading reports success, yet the sprite stays alive until the scene is left; after that
    // there is nothing to unload.
    EXPECT_TRUE(provider->UnloadResource("Poster(Clone)"));
    EXPECT_TRUE(poster);
    Service<IMessageBus>()->Notify(ExitSceneEvent{});
    EXPECT_FALSE(poster);
    EXPECT_FALSE(provider->UnloadResource("poster"));

    // The sprite is available again while the count stays at one, so the bundle was not downloaded
    // twice.
    EXPECT_TRUE(Ask());
    EXPECT_EQ(host->downloads, 1);
}

TEST_F(BundleProviderTest, ADamagedBundleGivesNothing) {
    Publish("12345");
    EXPECT_FALSE(Ask());
    EXPECT_EQ(host->downloads, 1);
}

} // namespace
} // namespace game
