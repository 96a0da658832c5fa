/*
 * Publishes the scene's user controller to the container, together with the view that
 * `UserController` itself asks for under the same id.
 */
#include "game/base/data/user/DIUserControllerInstaller.h"

#include "game/base/data/user/UserController.h"

namespace game {

DESCRIBE(DIUserControllerInstaller) {
    FIELDS(userController);
}

void DIUserControllerInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<UserController>().ToInstance(userController);
    container.Bind<UserView>().ToInstance(userController->InitialView).WithId(UserView::LocalUserId);
}

} // namespace game
