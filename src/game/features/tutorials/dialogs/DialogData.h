#pragma once

#include "game/Game.h"

namespace game {

/// A line that a character says.
struct DialogMessageData {
    enum class eTextSpeed { Normal, Slow, Fast };

    static constexpr eTextSpeed DEFAULT_TEXT_SPEED = eTextSpeed::Normal;
    static constexpr const char* DEFAULT_COLOR_CODE = "DEFAULT";
    /// A line in this colour has no arrow that asks for a tap.
    static constexpr const char* NARRATOR_COLOR_CODE = "NARRATOR";

    DialogMessageData() = default;
    DialogMessageData(std::string messageKey, std::string sheet, eTextSpeed textSpeed = DEFAULT_TEXT_SPEED,
                      std::string colorCode = DEFAULT_COLOR_CODE);

    std::string Message() const;
    /// In characters a second.
    float textSpeed() const;

    std::string messageKey;
    std::string sheet;
    std::string format; ///< Fills the text's one place, unless it is empty.
    std::string colorCode = DEFAULT_COLOR_CODE;

private:
    eTextSpeed _textSpeed = DEFAULT_TEXT_SPEED;
};

/// The tab over a line, which usually names the speaker.
struct DialogTitleData {
    enum class eAlignment { Left, Right, Center };

    std::string Title() const;

    std::string titleKey;
    std::string titleSheet;
    eAlignment alignment = eAlignment::Left;
    std::string colorCode = DialogMessageData::DEFAULT_COLOR_CODE;
};

enum class eCharacterAlignment { Left, Right, Center };
ENUM_NAMES(eCharacterAlignment, Left, Right, Center);

/// Who stands by the dialog, with which face, and where.
struct DialogCharacterData {
    std::string characterId;
    std::string expression;
    bool focus = false; ///< It is the one who speaks.
    bool flipped = false;
    eCharacterAlignment entryPoint = eCharacterAlignment::Left;
    eCharacterAlignment alignment = eCharacterAlignment::Left;
    Vec2 offset{0};
    std::string colorCode;
};

/// Which of the popup's message boxes is used. Only the first has a background that can be tapped.
struct DialogBoxData {
    int boxType = 0;
};

/// One step of a conversation.
struct DialogData {
    DialogMessageData message;
    DialogCharacterData character;
    std::optional<DialogTitleData> title;
};

} // namespace game
