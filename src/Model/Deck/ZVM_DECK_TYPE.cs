/*
 * Tells deck sets apart; NDT_NONE is 0, the default.
 */
namespace Veltrane.Model;

public enum ZVM_DECK_TYPE : byte
{
    NDT_NONE,
    NDT_NORMAL,
    NDT_PVP,
    NDT_DAILY,
    NDT_RAID,
    NDT_FRIEND,
    NDT_PVP_DEFENCE,
    NDT_TRIM,
}
