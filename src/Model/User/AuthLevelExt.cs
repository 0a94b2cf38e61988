/*
 * Tells the normal user level from all other levels by plain equality.
 */
namespace Veltrane.Model;

public static class AuthLevelExt
{
    public static bool IsNormalUser(this ZVM_USER_AUTH_LEVEL value) => value == ZVM_USER_AUTH_LEVEL.NORMAL_USER;
}
