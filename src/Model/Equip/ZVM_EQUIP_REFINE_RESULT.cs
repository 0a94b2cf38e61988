/*
 * Numbers the four refine outcomes from 0, stored as a byte.
 */
namespace Veltrane.Model;

public enum ZVM_EQUIP_REFINE_RESULT : byte
{
    NERR_SUCCESS,
    NERR_GREAT_SUCCESS,
    NERR_FAIL,
    NERR_GREAT_FAIL,
}
