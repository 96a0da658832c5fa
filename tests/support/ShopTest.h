#pragma once

#include "support/OffersTest.h"

namespace support {

/// The fixture of tests that go shopping, with no sale in their way.
class ShopTest : public OffersTest {
protected:
    ShopTest() { showsSales = false; }

    void OpenShopAt(const std::string& tab) {
        if (!IsOpen("ShopMenu")) {
            Press("ShopButton");
            player->Wait(1);
        }
        if (player->CanTap(tab)) { // The one that is lit cannot be.
            Press(tab);
        }
        player->Wait(0.5);
    }

    /// Leaves the shop open.
    void BuyGems() {
        OpenShopAt("GemsTab");
        Press("tokens_3/BuyGemsButton");
        Pay();
    }

    /// An error covers the menu, and is closed.
    void ExpectErrorOver(const std::string& menu) {
        ASSERT_TRUE(player->WaitUntil([this] { return IsOpen("LabelPopup"); }, PatienceSeconds));
        player->Wait(1);
        player->Back();
        player->Wait(1);
        EXPECT_EQ(player->Menus().First(), menu);
    }
};

} // namespace support
