/*
 * Wraps one product for display: the product comes through the constructor, while the system that
 * knows its price is injected.
 */
#pragma once

#include "game/features/shop/IShopUIService.h"

namespace engine {
class Sprite;
} // namespace engine

namespace game {

class InAppSystem;
class InAppStaticModel;

// Virtual inheritance lets a class that also reaches IInAppUIModel by another virtual path hold a
// single copy of it.
class InAppUIModel : public virtual IInAppUIModel {
public:
    static void Describe(Type<InAppUIModel>& type);
    explicit InAppUIModel(Ref<InAppStaticModel> inApp) : _inApp(std::move(inApp)) {}

    std::string Id() const override;
    std::string Sku() const override;
    std::string Price() const override;
    Ref<Sprite> Icon() const override;
    std::string Featured() const override;

protected:
    Ref<InAppStaticModel> _inApp;

private:
    Inject<InAppSystem> _inAppSystem;
};

} // namespace game
