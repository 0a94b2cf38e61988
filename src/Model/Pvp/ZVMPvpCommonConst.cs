namespace Veltrane.Model;

/// <summary>The tuning numbers of every PvP mode.</summary>
public sealed partial class ZVMPvpCommonConst
{
    public static ZVMPvpCommonConst Instance { get; } = new();

    /// <summary>Score from which unit bans apply.</summary>
    public int PvpUnitBanExceptionScore { get; private set; }

    /// <summary>Most battles that one history keeps.</summary>
    public int MaxHistoryCount { get; private set; } = 30;
}
