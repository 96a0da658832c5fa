# Puts the game into the desktop's menu. A part of "cmake --install", since only that knows the prefix.
set(entry "${CMAKE_INSTALL_PREFIX}/share/applications/galvora.desktop")
set(icon "${CMAKE_INSTALL_PREFIX}/${GALVORA_SHARE}/galvora.png")
set(program "${CMAKE_INSTALL_PREFIX}/bin/galvora")
foreach(path IN ITEMS entry icon program)
    cmake_path(ABSOLUTE_PATH ${path}) # A prefix may be relative.
endforeach()

# The desktop takes its escapes out of the text, then those out of the quoted program, and then reads codes such as %f.
string(REGEX REPLACE [[(["`$])]] [[\\\\\1]] program "${program}")
string(REPLACE % %% program "${program}")

message(STATUS "Installing: $ENV{DESTDIR}${entry}")
configure_file("${CMAKE_CURRENT_LIST_DIR}/galvora.desktop.in" "$ENV{DESTDIR}${entry}" @ONLY NO_SOURCE_PERMISSIONS)
list(APPEND CMAKE_INSTALL_MANIFEST_FILES "${entry}")
