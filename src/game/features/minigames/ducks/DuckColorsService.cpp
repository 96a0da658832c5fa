/*
 * Picks the paints of a level and finds them again by duck value. The choice is kept as places in
 * the settings, which can be saved and loaded as plain numbers.
 */
#include "game/features/minigames/ducks/DuckColorsService.h"

#include "game/base/kernel/collections/ArrayUtils.h"
#include "game/base/kernel/utils/RandomUtils.h"
#include "game/features/minigames/ducks/DuckSettings.h"

namespace game {

DESCRIBE(DuckColorsService) {
    INJECT(_settings);
}

void DuckColorsService::GenerateRandomColors(int amount) {
    List<int> all;
    for (int index = 0; index < _settings->shotSettings.Count(); ++index) {
        all.Add(index);
    }
    _indices = RandomUtils::GetRandomElements(all, amount);
}

List<Color> DuckColorsService::ColorsSelected() const {
    return _indices.Select([this](int index) { return ArrayUtils::SafeGet(_settings->shotSettings, index)->color; });
}

// Two lookups: with the indices 4, 1, 3, value 2 leads to place 3 in the settings.
const ShotSettings& DuckColorsService::PaintOf(int value) const {
    return *ArrayUtils::SafeGet(_settings->shotSettings, ArrayUtils::SafeGet(_indices, value));
}

} // namespace game
