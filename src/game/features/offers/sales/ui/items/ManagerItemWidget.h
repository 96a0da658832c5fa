#pragma once

#include "game/Game.h"
#include "game/features/offers/sales/ui/items/SaleItemWidget.h"

namespace engine {
class Image;
class Sprite;
} // namespace engine

namespace game {

/// The backdrop of one island's general manager.
struct ManagerPerParkInfo {
    static void Describe(Type<ManagerPerParkInfo>& type);

    std::string ParkKey;
    Ref<Sprite> Background;
};

/// An island's general manager, on that island's colour.
class ManagerItemWidget : public SaleItemWidget {
public:
    static constexpr const char* MANAGER_TITLE_LABEL_KEY = "UI_DIRECTOR_NAME_";

    static void Describe(Type<ManagerItemWidget>& type);

private:
    void SetDataInternal() override;

    Ref<Image> _background;
    List<ManagerPerParkInfo> _managersInfo;
};

} // namespace game
