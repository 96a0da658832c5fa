/*
 * Binds both message bus interfaces to MessageBusController, marked eager rather than left until
 * something asks for it.
 */
#include "game/kernel/bus/DIMessageBusInstaller.h"

#include "game/kernel/bus/MessageBus.h"

namespace game::kernel {

REGISTER(DIMessageBusInstaller);

void DIMessageBusInstaller::InstallBindings(Container& container) {
    container.Bind<IMessageBus, IMessageBusGlobalSubscriber>().To<MessageBusController>().Eager();
}

} // namespace game::kernel
