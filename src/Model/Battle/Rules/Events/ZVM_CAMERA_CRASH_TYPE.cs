/*
 * Lists the kinds of camera crash; NCCT_UP is the default, being 0.
 */
namespace Veltrane.Model;

public enum ZVM_CAMERA_CRASH_TYPE
{
    NCCT_UP,
    NCCT_DOWN,
    NCCT_UP_DOWN,
    NCCT_UP_DOWN_NO_RESET,
}
