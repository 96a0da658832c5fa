/*
 * Keeps a creator for each call class and runs it anew for every request. Bind only leaves an
 * eager registration object in the container; when that object is injected, it adds the creator to
 * the factory along with the container it came from. Create can therefore find a class only after
 * that step.
 */
#include "game/base/server/CallFactory.h"

#include "game/base/kernel/diagnostics/Debug.h"

namespace game {
namespace {

/// Waits in a container until that is built, and then hands its creator to the factory.
class CreatorRegistration : public virtual Object {
public:
    CreatorRegistration(const std::type_info& callType, Ref<ICallCreator> creator, Container& container)
        : _callType(callType), _creator(std::move(creator)), _container(container) {}

    void OnInject() override { _container->Resolve<CallFactory>()->Add(_callType, _creator, _container); }

private:
    const std::type_info& _callType;
    Ref<ICallCreator> _creator;
    Weak<Container> _container;
};

} // namespace

DESCRIBE(CallFactory) {
    INJECT(_container);
}

void CallFactory::Bind(Container& container, const std::type_info& callType, Ref<ICallCreator> creator) {
    // The reference to the type outlives this function because `type_info` objects last as long as
    // the program.
    const auto make = [&callType, creator](Container& owner) {
        return New<CreatorRegistration>(callType, creator, owner);
    };
    container.Bind<CreatorRegistration>().ToResultOf(make).Eager();
}

void CallFactory::Add(const std::type_info& callType, Ref<ICallCreator> creator, Weak<Container> owner) {
    factories.Set(callType, {std::move(creator), std::move(owner)});
}

Ref<CallBase> CallFactory::Create(const std::type_info& callType) {
    // A class that was never added yields an empty entry, which the missing creator gives away.
    const Entry entry = factories.GetOr(callType);
    if (!entry.creator) {
        Debug::LogError("CallFactory::Create doesn't contains definition for " + ClassName(callType));
        return nullptr;
    }
    return Make(entry);
}

List<Ref<CallBase>> CallFactory::CreateAll() {
    return factories.Values().Select([this](const Entry& entry) { return Make(entry); });
}

Ref<CallBase> CallFactory::Make(const Entry& entry) const {
    // An owner that was never given or is already gone tests false, so the factory's own container
    // steps in.
    return entry.creator->CreateCall(entry.owner ? *entry.owner : *_container);
}

} // namespace game
