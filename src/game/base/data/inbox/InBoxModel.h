#pragma once

#include "engine/core/Observable.h"
#include "game/Game.h"

namespace game {

class GachaPrizesModel;

enum class MessageType { NONE, MESSAGE, REWARDS, GACHA, FRIEND_REQUEST, MESSAGE_FROM };
ENUM_NAMES(MessageType, NONE, MESSAGE, REWARDS, GACHA, FRIEND_REQUEST, MESSAGE_FROM);

/// A text of a message: either a key of the game's own texts, or translations that the server sends along.
struct TextType {
    static void Describe(Type<TextType>& type);

    /// The text in the current language.
    std::string GetText() const;

    bool translate = false;
    std::string key;                            ///< "TABLE/KEY", or a key of the table "MESSAGES".
    Map<std::string, std::string> translations; ///< By language code.
};

/// What a message says and what comes with it.
struct BodyType {
    static void Describe(Type<BodyType>& type);

    TextType text;
    Array<Ref<GachaPrizesModel>> loot;
    Map<std::string, std::string> extra;
};

/// A message from the server to the player.
class Message : public virtual Object {
public:
    static void Describe(Type<Message>& type);

    MessageType GetType() const;

    std::string id;
    std::string from;
    std::string type;
    TextType title;
    int expiration = 0;
    BodyType body;
    std::string gacha;
};

/// The player's messages.
class InBoxModel : public virtual Object {
public:
    static void Describe(Type<InBoxModel>& type);

    int MessageCount() const { return _rxMessageCount.Value(); }
    void SetMessageCount(int count) { _rxMessageCount.SetValue(count); }

    /// The handler hears the number of messages, now and whenever it changes.
    Ref<IDisposable> SubscribeToClaimed(const Action<int>& handler);

    int last_refresh = 0;
    Map<std::string, Ref<Message>> messages;

private:
    Observable<int> _rxMessageCount;
};

} // namespace game
