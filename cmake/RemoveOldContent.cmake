# Deletes an earlier version's content before "cmake --install" copies this one's. A file that has moved since would be
# there twice, and with two files of one name the game does not start.
set(content "$ENV{DESTDIR}${CMAKE_INSTALL_PREFIX}/${GALVORA_SHARE}/content")

# The prefix may lead to a checkout, by its place or by a link: only there do sources lie beside the content.
if(EXISTS "${content}" AND NOT EXISTS "${content}/../CMakeLists.txt")
    # And this checkout may lie somewhere in that folder.
    file(REAL_PATH "${content}" folder)
    file(REAL_PATH "${CMAKE_CURRENT_LIST_DIR}" sources)
    cmake_path(IS_PREFIX folder "${sources}" holdsSources)
    if(NOT holdsSources)
        file(REMOVE_RECURSE "${content}")
    endif()
endif()
