/*
 * Maps the inbox data to fields and turns its raw strings into displayable text and message types.
 */
#include "game/base/data/inbox/InBoxModel.h"

#include "engine/core/locale/Localization.h"
#include "game/base/data/Subscription.h"
#include "game/base/server/GachaPrizesModel.h"

namespace game {

namespace {

constexpr const char* MessagesTable = "MESSAGES";

} // namespace

DESCRIBE(TextType) {
    FIELDS(translate, key, translations);
}

std::string TextType::GetText() const {
    if (!translate) {
        return translations.GetOr(EnumName(Localization::CurrentLanguage()));
    }
    if (key.empty()) {
        Log::Error(
            "#InBox# The translation key of the title is empty or null, but the 'translate' field is set to true.");
        return {};
    }
    // "SHOP/TITLE" looks up TITLE in the table SHOP; a bare "TITLE" is looked up in MESSAGES.
    const List<std::string> pieces = Split(key, '/');
    return pieces.Count() < 2 ? Localization::Get(key, MessagesTable) : Localization::Get(pieces[1], pieces[0]);
}

DESCRIBE(BodyType) {
    FIELDS(text, loot, extra);
}

DESCRIBE(Message) {
    FIELDS(id, from, type, title, expiration, body, gacha);
}

// Spaces around the name and its case are ignored, so " gacha " gives GACHA; an unknown name gives
// NONE.
MessageType Message::GetType() const {
    return ParseEnum<MessageType>(Trim(type), Case::Blind).value_or(MessageType::NONE);
}

DESCRIBE(InBoxModel) {
    FIELDS(last_refresh, messages);
    // The observable is exposed under the data's name, which differs from the member's.
    FIELD_AS(_rxMessageCount, "message_count");
}

Ref<IDisposable> InBoxModel::SubscribeToClaimed(const Action<int>& handler) {
    return Subscription::To(_rxMessageCount, *this, handler);
}

} // namespace game
