/*
 * Binds one controller under both bus interfaces, so that ordinary and global subscribers share
 * the same object.
 */
#include "game/base/kernel/bus/DIMessageBusInstaller.h"

#include "game/base/kernel/bus/MessageBus.h"

namespace game {

REGISTER(DIMessageBusInstaller);

void DIMessageBusInstaller::InstallBindings(Container& container) {
    container.Bind<IMessageBus, IMessageBusGlobalSubscriber>().To<MessageBusController>().Eager();
}

} // namespace game
