/*
 * Names the outcome of damage in one byte; NDRT_NORMAL is the default.
 */
namespace Veltrane.Model;

public enum ZVM_DAMAGE_RESULT_TYPE : byte
{
    NDRT_NORMAL,
    NDRT_NO_MARK,
    NDRT_PROTECT,
    NDRT_CRITICAL,
    NDRT_MISS,
    NDRT_WEAK,
    NDRT_HEAL,
    NDRT_COOL_TIME,
}
