/*
 * Divides stages into finer kinds than STAGE_TYPE, with SST_NORMAL as the zero value.
 */
namespace Veltrane.Model;

public enum STAGE_SUB_TYPE
{
    SST_NORMAL,
    SST_PRACTICE,
    SST_TUTORIAL,
    SST_KILLCOUNT,
    SST_TIMEATTACK,
}
