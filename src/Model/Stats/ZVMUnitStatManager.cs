namespace Veltrane.Model;

public static partial class ZVMUnitStatManager
{
    /// <summary>Percent that a PvP ban takes from a ship.</summary>
    public static int GetNerfPercentByShipBanLevel(byte banLevel) =>
        (int)(Math.Min(m_fMaxPercentPerBanLevel, Math.Max(0, m_fPercentPerBanLevel * banLevel)) * 100);

    /// <summary>Held as an absolute number.</summary>
    public static bool IsMainStat(ZVM_STAT_TYPE stat) => stat is >= ZVM_STAT_TYPE.NST_HP and <= ZVM_STAT_TYPE.NST_EVADE;

    /// <summary>Held as a fraction.</summary>
    public static bool IsPercentStat(ZVM_STAT_TYPE stat) => !IsMainStat(stat);
}
