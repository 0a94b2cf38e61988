namespace Veltrane.Client;

public static class ZVCLobbyIconManager
{
    /// <summary>Those whose time is now. Of several that lead to the same place, the first in the table.</summary>
    public static List<ZVCLobbyIconTemplet> GetAvailableLobbyIconTemplet() =>
        [
            .. ZVMTempletContainer<ZVCLobbyIconTemplet>
                .Values.Where(static icon => ZVCSynchronizedTime.IsEventTime(icon.m_StartTimeUTC, icon.m_EndTimeUTC))
                .DistinctBy(static icon => icon.m_ShortCutType)
                .OrderBy(static icon => icon.IDX),
        ];
}
