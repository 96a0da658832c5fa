#pragma once

#include "backend/LocalServer.h"
#include "game/boot/park/GameplaySystem.h"
#include "game/boot/saves/SaveDataEncoder.h"
#include "game/boot/saves/SaveSystem.h"
#include "game/park/market/MarketSystem.h"
#include "platform/device/Files.h"
#include "platform/device/Preferences.h"
#include "support/PlayTest.h"

namespace support {

/// The fixture of whole-game tests that end the game badly, or get at its files between two runs.
class SavedParkTest : public PlayTest {
protected:
    static constexpr const char* Gallery = "SHOOTING_GALLERY";

    static game::MarketSystem& Market() { return *Service<game::MarketSystem>(); }
    static game::SaveSystem& Saves() { return *Service<game::SaveSystem>(); }

    backend::Player PlayerOnServer() const {
        return player->Server().Server().Store().FindById(platform::Preferences::GetString("lpid")).value();
    }

    /// Progress that no time away can bring, and that nothing saves by itself.
    void RaiseGalleryTo(int level) {
        Market().TryToLevelUpGenerator(Gallery, true, true, 0, level - LevelOf(Gallery));
        ASSERT_EQ(LevelOf(Gallery), level);
    }

    /// Runs until the park has been loaded anew, by a restart, an evolution or a journey.
    void AwaitOtherPark() {
        const engine::Ref<game::MarketModel> old = Market().Model();
        ASSERT_TRUE(player->WaitUntil([&] { return drive::ParkProbe::IsPlayable() && Market().Model() != old; }, 30));
    }

    /// Ends the run without the save of a quit.
    void CrashFor(double seconds) {
        options.steppedClockStart = engine::Time::UnixNow() + seconds;
        player.reset();
    }

    std::filesystem::path DataFile(const std::string& name) const {
        return std::filesystem::path(options.dataFolder) / name;
    }
    std::filesystem::path SaveFile() const { return DataFile("Save/Save.bytes"); }

    engine::Json ReadSave() const {
        return engine::Json::Parse(game::AESDataEncoder().DecodeData(platform::files::Read(SaveFile()).value()));
    }

    /// Without the cipher, which the game reads as well.
    void WriteSave(const engine::Json& save) const { platform::files::WriteAtomically(SaveFile(), save.ToString()); }
};

} // namespace support
