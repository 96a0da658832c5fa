#pragma once

#include "game/Game.h"

namespace game {

/// The way to customer support.
class IHelpSystem : public virtual Object {
public:
    virtual void ShowConversation() = 0;
    virtual void ShowFAQS() = 0;
};

/// The adapter of one support service.
class IHelpProviderService : public virtual Object {
public:
    virtual void ShowConversation() = 0;
    virtual void ShowFAQS() = 0;
};

/// Stands by where there is no support service: it fails.
class DummyProviderService : public IHelpProviderService {
public:
    void ShowConversation() override { throw Error("ShowConversation is not implemented"); }
    void ShowFAQS() override { throw Error("ShowFAQS is not implemented"); }
};

} // namespace game
