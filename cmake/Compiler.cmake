# Flags, the compiler cache and the precompiled system headers.

option(GALVORA_SANITIZE "Build with the address and undefined-behaviour sanitizers" OFF)
option(GALVORA_SYMBOLS "Build with the symbols that a debugger needs" OFF)
set(GALVORA_OPTIMIZATION "" CACHE STRING "One flag for all code, such as -O2. Without it, each target has its own")

set(GALVORA_FLAGS -std=c++20 -pthread -fPIE -ffp-contract=off -fno-omit-frame-pointer)
if(GALVORA_SANITIZE)
    set(sanitizers -fsanitize=address,undefined -fno-sanitize-recover=undefined)
    list(APPEND GALVORA_FLAGS ${sanitizers} -gline-tables-only)
    # Their reports of undefined behaviour know no prefix map, only how many folders to leave out.
    string(REGEX MATCHALL "/" folders ${CMAKE_SOURCE_DIR}/)
    list(LENGTH folders folders)
    add_compile_options(-fsanitize-undefined-strip-path-components=${folders})
    add_link_options(${sanitizers})
endif()
if(GALVORA_SYMBOLS)
    list(APPEND GALVORA_FLAGS -g)
endif()

# Later compilers know further warnings, and a player's build must not end at one.
set(errors $<$<VERSION_LESS:${CMAKE_CXX_COMPILER_VERSION},17>:-Werror>)
add_compile_options(${GALVORA_FLAGS} -Wall -Wextra ${errors} -Wno-unused-parameter -Wno-missing-field-initializers
                    -Wshadow -Wfloat-conversion -Wshorten-64-to-32 -Wold-style-cast -Wimplicit-fallthrough)

# The compiler cache shares objects between checkouts, so a failing test names its file from the checkout's root.
add_compile_options(-ffile-prefix-map=${CMAKE_SOURCE_DIR}/= -fdebug-compilation-dir=.)

# -rdynamic lets a fault name the functions that it came through.
add_link_options(-fuse-ld=mold -pthread -pie -rdynamic)

# Headers are taken from /usr/local first, and libraries have to come from there with them.
add_link_options(-L/usr/local/lib)

# The compiler's heap gets huge pages where the kernel offers them. In a virtual machine that nearly halves the build.
# Keeping more freed blocks at hand saves another hundredth.
set(CMAKE_CXX_COMPILER_LAUNCHER env GLIBC_TUNABLES=glibc.malloc.hugetlb=1:glibc.malloc.tcache_count=127)

if(NOT "$ENV{XDG_CACHE_HOME}" STREQUAL "")
    set(GALVORA_CACHE $ENV{XDG_CACHE_HOME}/galvora-build)
elseif(NOT "$ENV{HOME}" STREQUAL "")
    set(GALVORA_CACHE $ENV{HOME}/.cache/galvora-build)
endif()

# Package builders have no home, or one that cannot be written. Both caches then lie in the build folder.
set(GALVORA_HOMELESS TRUE)
if(GALVORA_CACHE)
    execute_process(COMMAND ${CMAKE_COMMAND} -E make_directory ${GALVORA_CACHE} OUTPUT_QUIET ERROR_QUIET)
    execute_process(COMMAND ${CMAKE_COMMAND} -E touch ${GALVORA_CACHE}/in-use
                    RESULT_VARIABLE GALVORA_HOMELESS OUTPUT_QUIET ERROR_QUIET)
endif()
if(GALVORA_HOMELESS)
    set(GALVORA_CACHE ${CMAKE_BINARY_DIR}/precompiled)
endif()

# Paths are hashed relative to the checkout, so that all checkouts share one cache.
find_program(CCACHE ccache)
if(CCACHE)
    list(APPEND CMAKE_CXX_COMPILER_LAUNCHER
        CCACHE_BASEDIR=${CMAKE_SOURCE_DIR} CCACHE_NOHASHDIR=1 CCACHE_DEPEND=1 CCACHE_INODECACHE=1
        CCACHE_SLOPPINESS=pch_defines,time_macros
        CCACHE_IGNOREOPTIONS=-fsanitize-undefined-strip-path-components=*)
    if(GALVORA_HOMELESS AND NOT DEFINED ENV{CCACHE_DIR})
        list(APPEND CMAKE_CXX_COMPILER_LAUNCHER CCACHE_DIR=${CMAKE_BINARY_DIR}/ccache)
    endif()
    list(APPEND CMAKE_CXX_COMPILER_LAUNCHER ${CCACHE})
endif()

# Compiles a target with the given flags and the system headers precompiled for them. A precompiled header inside the
# build folder would make every cache hit between checkouts miss, so it lives in the user's cache folder, under a name
# made from all that it depends on. It is made again when the system's headers have changed under it.
function(galvora_compile_with target)
    set(flags ${ARGN})
    if(GALVORA_OPTIMIZATION)
        list(TRANSFORM flags REPLACE "^-O.$" ${GALVORA_OPTIMIZATION})
    endif()

    file(READ ${CMAKE_SOURCE_DIR}/cmake/Precompiled.h text)
    separate_arguments(common NATIVE_COMMAND "${CMAKE_CXX_FLAGS}")
    list(APPEND common ${GALVORA_FLAGS})
    # These hide the system's, also from the day on which somebody installs them.
    file(GLOB local /usr/local/include/fmt /usr/local/include/glm /usr/local/include/gmock /usr/local/include/gtest)
    string(SHA1 key "${text} ${common} ${flags} ${CMAKE_CXX_COMPILER_VERSION}${local}")
    set(header ${GALVORA_CACHE}/${key}.h)
    set(compiler ${CMAKE_CXX_COMPILER} ${common} ${flags})

    file(MAKE_DIRECTORY ${GALVORA_CACHE})
    file(LOCK ${header}.lock GUARD FUNCTION)
    execute_process(COMMAND ${compiler} -include-pch ${header}.pch -fsyntax-only -x c++ /dev/null
                    RESULT_VARIABLE unusable OUTPUT_QUIET ERROR_QUIET)
    if(unusable)
        file(WRITE ${header} "${text}")
        execute_process(COMMAND ${compiler} -fpch-instantiate-templates -Xclang -fno-pch-timestamp
                                -x c++-header ${header} -o ${header}.pch COMMAND_ERROR_IS_FATAL ANY)
    endif()
    target_compile_options(${target} PRIVATE ${flags} "SHELL:-include-pch \"${header}.pch\"")
endfunction()
