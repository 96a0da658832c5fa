#pragma once

#include "game/park/visitors/parking/ParkingVisualModel.h"
#include "game/ui/widgets/base/DisplayerBase.h"

namespace engine {
class WorldLabel;
}

namespace game {

/// The sign that counts the car park's free places. One that a car is only driving to still counts. It is red when
/// there is none, as long as the player can buy more.
class ParkingUsageDisplayer : public DisplayerBase<ParkingVisualModel> {
public:
    static void Describe(Type<ParkingUsageDisplayer>& type);

    void Refresh() override;

    bool canGrow = true;

protected:
    void ShowInternal(const Ref<ParkingVisualModel>& layout) override {}

private:
    Ref<WorldLabel> label;
    Color _freeColor = Color::Rgb(0x7CFF8A);
    Color _fullColor = Color::Rgb(0xFF7A6B);
};

} // namespace game
