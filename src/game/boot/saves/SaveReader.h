#pragma once

#include "game/Game.h"

namespace game {

class MarketSaveModel;

/// Reads a save, of which a part may be damaged. A record that cannot be read is taken from the other copy of the save.
/// Where there is none, what can still be read of the record remains, and the rest starts afresh.
class SaveReader {
public:
    explicit SaveReader(const Ref<MarketSaveModel>& otherCopy) : _otherCopy(otherCopy) {}

    /// Throws for a text that is no JSON object.
    Ref<MarketSaveModel> Read(const std::string& text);

    /// The names of the records that could not be read whole.
    const List<std::string>& DamagedRecords() const { return _damagedRecords; }

private:
    Ref<MarketSaveModel> ReadRecords(const Json& json);
    Json Mend(const JsonMember& record) const;
    void MendIslands(MarketSaveModel& save);

    Ref<MarketSaveModel> _otherCopy;
    List<std::string> _damagedRecords;
};

} // namespace game
