namespace Veltrane.Model;

/// <summary>Who a unit is in its battle.</summary>
public sealed partial class ZVMUnitDataGame
{
    public long m_UnitUID;

    /// <summary>The unit that summoned this one; 0 for none.</summary>
    public short m_MasterGameUnitUID;

    public short m_GameUnitUID;

    /// <summary>It came by a unit change.</summary>
    public bool m_bChangeUnit;

    /// <summary>The team that it was deployed for, whatever confusion does to the current one.</summary>
    public ZVM_TEAM_TYPE m_ZVM_TEAM_TYPE_ORG = ZVM_TEAM_TYPE.NTT_A1;

    public ZVM_TEAM_TYPE m_ZVM_TEAM_TYPE = ZVM_TEAM_TYPE.NTT_A1;

    // Where it last entered the field.
    public float m_RespawnPosX;
    public float m_RespawnPosZ;
    public float m_RespawnJumpYPos;

    public float m_fTargetNearRange;

    public void Init() => throw new NotImplementedException();

    public void DeepCopyFromSource(ZVMUnitDataGame source) => throw new NotImplementedException();
}
