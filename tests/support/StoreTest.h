#pragma once

#include "game/base/data/user/UserModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/PlayTest.h"

namespace support {

/// The fixture of tests that buy in the store.
class StoreTest : public PlayTest {
protected:
    static game::GalvoraUISystem& Ui() { return *Service<game::GalvoraUISystem>(); }

    bool IsOpen(const std::string& menu) const { return player->Menus().Contains(menu); }

    void Pay() {
        Press("PayButton");
        player->Wait(1);
    }

    /// Drags the shop's page up until the control can be reached.
    void ScrollTo(const std::string& control) {
        for (int drags = 0; drags < 30 && !player->CanTap(control); ++drags) {
            player->Drag({40, 560}, {40, 480});
            player->Wait(1);
        }
    }

    /// Taps through the rewards, which must be showing or about to.
    void CollectRewards() {
        ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("RewardsMenu"); }, PatienceSeconds));
        for (int taps = 0; taps < 40 && IsOpen("RewardsMenu"); ++taps) {
            player->Back();
            player->Wait(0.5);
        }
        player->Wait(0.5);
    }
};

} // namespace support
