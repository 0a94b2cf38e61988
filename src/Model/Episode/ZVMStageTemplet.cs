namespace Veltrane.Model;

public sealed partial class ZVMStageTemplet : IZVMTemplet
{
    public int m_StageID;
    public STAGE_TYPE m_STAGE_TYPE;
    public UnlockInfo m_UnlockInfo = new(STAGE_UNLOCK_REQ_TYPE.SURT_ALWAYS_UNLOCKED, 0);
    public FirstRewardData firstRewardData = FirstRewardData.Empty;

    /// <summary>What the entry costs; for a side case, the information that opens it.</summary>
    public int m_StageReqItemCount;

    /// <summary>Absent or blank: always enabled.</summary>
    public string? m_OpenTag;

    public int Key => m_StageID;

    public bool EnableByTag => ZVMOpenTagManager.IsOpened(m_OpenTag);

    public static ZVMStageTemplet? Find(int key) => ZVMTempletContainer<ZVMStageTemplet>.Find(key);

    /// <summary>At most the one that matches the type is set.</summary>
    public ZVMDungeonTempletBase? DungeonTempletBase { get; set; }

    /// <inheritdoc cref="DungeonTempletBase"/>
    public ZVMWarfareTemplet? WarfareTemplet { get; set; }

    /// <inheritdoc cref="DungeonTempletBase"/>
    public ZVMPhaseTemplet? PhaseTemplet { get; set; }
}
