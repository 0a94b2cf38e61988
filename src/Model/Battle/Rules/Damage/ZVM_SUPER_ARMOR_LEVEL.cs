/*
 * Steps stored as a short, from NSAL_INVALID at 0 to NSAL_SUPER at 4.
 */
namespace Veltrane.Model;

public enum ZVM_SUPER_ARMOR_LEVEL : short
{
    NSAL_INVALID,
    NSAL_NO,
    NSAL_SKILL,
    NSAL_HYPER,
    NSAL_SUPER,
}
