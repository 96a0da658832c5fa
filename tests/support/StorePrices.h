#pragma once

#include "drive/library/Driver.h"
#include "engine/core/Text.h"
#include "engine/render/Screen.h"
#include "engine/scene/Scene.h"
#include "engine/ui/RectMask.h"
#include "engine/ui/UISpace.h"
#include "engine/ui/events/EventSystem.h"
#include "engine/ui/graphics/Label.h"
#include "platform/kits/KitLog.h"
#include "platform/kits/StoreKit.h"

namespace support {

/// Of the product that the player was about to buy last.
inline std::string LastPriceOfTheStore() {
    const std::string call = platform::KitLog::Lines("store.Purchase").Last();
    const size_t start = call.find('"') + 1;
    return platform::StoreKit::Default().FindPrice(call.substr(start, call.find('"', start) - start))->price;
}

/// A price in dollars that the player can tap.
struct StorePriceOnScreen {
    std::string path;
    std::string text;
    engine::Vec2 point; ///< For `Driver::Tap`.

    /// Not those that are struck out.
    static engine::List<StorePriceOnScreen> All() {
        engine::List<StorePriceOnScreen> prices;
        for (const engine::Ref<engine::Label>& label : engine::Scenes::FindComponents<engine::Label>()) {
            const std::string text = engine::Trim(label->PlainText());
            const std::string path = label->GetNode().Path();
            if (!label->IsActiveAndEnabled() || !text.starts_with('$') || engine::Contains(path, "OldPrice")) {
                continue;
            }
            const engine::Vec2 centre = engine::UISpace::ScreenRect(label->GetRectTransform()).Center();
            const engine::Ref<engine::Node> touched = engine::EventSystem::Raycast(centre);
            const bool isInView = label->GetNode().GetComponentsInParent<engine::RectMask>().All([&](const auto& mask) {
                return engine::UISpace::ScreenRect(mask->GetRectTransform()).Contains(centre);
            });
            if (isInView && touched && touched->Parent() && path.starts_with(touched->Parent()->Path())) {
                prices.Add({path, text, {centre.x, engine::Screen::Size().y - centre.y}});
            }
        }
        return prices;
    }

    /// What the store asks after a tap, or nothing where that leads elsewhere. Nothing is paid.
    std::string AskedByTheStore(drive::Driver& player) const {
        player.Tap(point);
        player.Wait(1);
        if (!player.TapFirstOf({"CancelPaymentButton"})) {
            return {};
        }
        player.Wait(1);
        return LastPriceOfTheStore();
    }
};

} // namespace support
