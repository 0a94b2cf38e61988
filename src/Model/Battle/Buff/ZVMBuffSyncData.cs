namespace Veltrane.Model;

/// <summary>The part of a buff that travels.</summary>
public sealed partial class ZVMBuffSyncData : ISerializable
{
    public short m_BuffID;
    public byte m_BuffStatLevel;
    public byte m_BuffTimeLevel;
    public bool m_bNew;

    /// <summary>It affects its holder at the moment.</summary>
    public bool m_bAffect;

    public byte m_OverlapCount = 1;

    /// <summary>Spread by another unit's range buff.</summary>
    public bool m_bRangeSon;

    /// <summary>The unit that gave the buff.</summary>
    public short m_MasterGameUnitUID;

    /// <summary>Damage over time comes from the giver's stats.</summary>
    public bool m_bUseMasterStat = true;
}
