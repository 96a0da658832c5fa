#pragma once

#include "engine/ui/graphics/Image.h"
#include "game/base/data/user/UserModel.h"
#include "game/ui/GalvoraUISystem.h"
#include "support/PlayTest.h"

namespace support {

/// The fixture of tests that buy in the store.
class StoreTest : public PlayTest {
protected:
    static game::GalvoraUISystem& Ui() { return *Service<game::GalvoraUISystem>(); }

    bool IsOpen(const std::string& menu) const { return player->Menus().Contains(menu); }

    /// Taps a picture in the open menu, by its name and that of a node above it. It need not be a control.
    void TapPicture(const std::string& widget, const std::string& name) {
        const auto isMeant = [&](const engine::Ref<engine::Image>& image) {
            return image->GetNode().Name() == name && engine::Contains(image->GetNode().Path(), widget);
        };
        const auto images = Ui().CurrentMenu()->GetNode().GetComponentsInChildren<engine::Image>();
        const engine::Vec2 point = images.Where(isMeant).First()->GetNode().Position();
        player->Tap(engine::Vec2(point.x, engine::Screen::Size().y - point.y));
        player->Wait(2);
    }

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
