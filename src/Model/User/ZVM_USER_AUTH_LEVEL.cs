/*
 * Counts from 1, so a zeroed byte matches no level.
 */
namespace Veltrane.Model;

public enum ZVM_USER_AUTH_LEVEL : byte
{
    NORMAL_USER = 1,
    NORMAL_ADMIN,
    SUPER_USER,
    SUPER_ADMIN,
}
