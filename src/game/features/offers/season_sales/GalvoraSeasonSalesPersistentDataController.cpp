/*
 * Keeps season sale purchases as one JSON text in the preferences, read and written whole.
 */
#include "game/features/offers/season_sales/GalvoraSeasonSalesPersistentDataController.h"

#include "game/base/kernel/diagnostics/Debug.h"
#include "game/base/kernel/json/IJsonSystem.h"
#include "platform/device/Preferences.h"

namespace game {

DESCRIBE(GalvoraSeasonSalesPersistentDataController) {
    INJECT(_jsonSystem);
}

PersistentSeasonSales GalvoraSeasonSalesPersistentDataController::GetPersistentSeasonSales() const {
    try {
        // The default "{}" reads as an empty map, so a first run raises no error.
        return _jsonSystem->DeserializeObject<PersistentSeasonSales>(platform::Preferences::GetString(Key, "{}"));
    } catch (const JsonError& error) {
        // Logged and not passed on, so callers get an empty map rather than an exception.
        Debug::LogException(error);
        return {};
    }
}

void GalvoraSeasonSalesPersistentDataController::SavePersistentSeasonSales(const PersistentSeasonSales& sales) {
    platform::Preferences::SetString(Key, _jsonSystem->SerializeObject(sales));
}

} // namespace game
