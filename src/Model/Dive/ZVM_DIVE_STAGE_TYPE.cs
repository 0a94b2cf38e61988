/*
 * Sorts dives by kind; GetCommonDifficultyData singles out NDST_HARD.
 */
namespace Veltrane.Model;

public enum ZVM_DIVE_STAGE_TYPE
{
    NDST_NORMAL,
    NDST_HARD,
    NDST_SCAVENGER,
}
