namespace Veltrane.Model;

/// <summary>A summon that enters with the next respawn pass.</summary>
public sealed class ZVMDynamicRespawnUnitReserve
{
    public short m_GameUnitUID;
    public float m_PosX;
    public float m_PosZ;
    public float m_fJumpYPos;

    /// <summary>The facing below counts.</summary>
    public bool m_bUseRight;
    public bool m_bRight = true;

    public float m_fHPRate;

    /// <summary>The state to begin in; none for the usual one.</summary>
    public string? m_RespawnState;
}
