/*
 * Looks up a status's name through its templet and builds the immunity text from it, both empty
 * when the status has no templet.
 */
namespace Veltrane.Client;

/// <remarks>Statuses.</remarks>
public static partial class ZVCUtilString
{
    public static string GetStatusName(ZVM_UNIT_STATUS_EFFECT status) =>
        ZVMUnitStatusTemplet.Find(status) is { } templet ? ZVCStringTable.GetString(templet.m_StatusStrID) : "";

    public static string GetStatusImmuneName(ZVM_UNIT_STATUS_EFFECT status) =>
        GetStatusName(status) is { Length: > 0 } name ? ZVCStringTable.GetString("SI_BATTLE_IMMUNE_COMMON", name) : "";
}
