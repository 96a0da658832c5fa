#pragma once

#include "game/base/frameworks/sheets/SheetFeed.h"

namespace game {

/// An authoring tool: turns a sheet of prizes and one of categories into the JSON of the gachas.
class GachaParser {
public:
    explicit GachaParser(Ref<SheetSettings> settings) : _settings(std::move(settings)) {}

    std::string ParseExcelToJsonString(const std::string& spreadsheetId, int prizesSheetId = 1,
                                       int categorySheetId = 2) const;
    std::string ParseExcelGachasStd(const std::string& spreadsheetId, int firstPage) const {
        return ParseExcelToJsonString(spreadsheetId);
    }

private:
    Ref<SheetSettings> _settings;
};

} // namespace game
