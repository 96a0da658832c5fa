/*
 * Turns the keys and settings of a dialog line into what the widgets need: localised text, a
 * localised title and a typing speed. Text is looked up at each call, not stored.
 */
#include "game/features/tutorials/dialogs/DialogData.h"

#include "engine/core/locale/Format.h"
#include "engine/core/locale/Localization.h"

namespace game {

DialogMessageData::DialogMessageData(std::string messageKey, std::string sheet, eTextSpeed textSpeed,
                                     std::string colorCode)
    : messageKey(std::move(messageKey)),
      sheet(std::move(sheet)),
      colorCode(std::move(colorCode)),
      _textSpeed(textSpeed) {}

std::string DialogMessageData::Message() const {
    const std::string text = Localization::Get(messageKey, sheet);
    // The localised text is the pattern here and `format` is the argument put into it.
    return format.empty() ? text : Format(text, format);
}

float DialogMessageData::textSpeed() const {
    // The order must follow `eTextSpeed`: Normal gives 30, Slow 20, Fast 45. A value outside the
    // enum makes at() throw.
    constexpr std::array CharactersPerSecond{30.0f, 20.0f, 45.0f};
    return CharactersPerSecond.at(static_cast<size_t>(_textSpeed));
}

std::string DialogTitleData::Title() const {
    return Localization::Get(titleKey, titleSheet);
}

} // namespace game
