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

    public void Init() => DeepCopyFromSource(new());

    public void DeepCopyFromSource(ZVMUnitDataGame source)
    {
        m_UnitUID = source.m_UnitUID;
        m_MasterGameUnitUID = source.m_MasterGameUnitUID;
        m_GameUnitUID = source.m_GameUnitUID;
        m_bChangeUnit = source.m_bChangeUnit;
        m_ZVM_TEAM_TYPE_ORG = source.m_ZVM_TEAM_TYPE_ORG;
        m_ZVM_TEAM_TYPE = source.m_ZVM_TEAM_TYPE;
        m_RespawnPosX = source.m_RespawnPosX;
        m_RespawnPosZ = source.m_RespawnPosZ;
        m_RespawnJumpYPos = source.m_RespawnJumpYPos;
        m_fTargetNearRange = source.m_fTargetNearRange;
    }
}
