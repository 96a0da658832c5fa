/*
 * Binds an existing user controller and, under the local user's id, its initial view, which is
 * read while the bindings are made.
 */
#include "game/data/user/DIUserControllerInstaller.h"

#include "game/data/user/UserController.h"

namespace game::data {

DESCRIBE(DIUserControllerInstaller) {
    FIELDS(userController);
}

void DIUserControllerInstaller::InstallBindings(Container& container) {
    container.BindWithInterfaces<UserController>().ToInstance(userController);
    container.Bind<UserView>().ToInstance(userController->InitialView).WithId(UserView::LocalUserId);
}

} // namespace game::data
