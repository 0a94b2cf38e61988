namespace Veltrane.Model;

/// <summary>
/// A battle: its setup, its state, and every unit in it. It has the steps of a frame but no frame loop: the authority
/// decides the battle, and the client's copy follows what the authority tells.
/// </summary>
public partial class ZVMGame
{
    public const float DefaultInitialGameTime = 180;
    public const float MAX_RESPAWN_COST = 10;
    public const float PVE_RESPAWN_COST = 4;
    public const float PVP_RESPAWN_COST = 7;
    public const float ASYNC_PVP_RESPAWN_COST = 10;
    public const float RESPAWN_COST_Add_ADJUST_VALUE = 0.3f;
    public const float GAME_PLAY_WAIT_TIME = 4;
    public const float GAME_FINISH_WAIT_TIME = 8;
    public const float GAME_DOUBLE_COST_TIME = 60;
    public const float FULL_DECK_RESPAWN_COST_ADD = 0;
    public const float FULL_DECK_COOL_TIME_REDUCE = 0;
    public const float m_SyncFlushTimeMax = 0.4f;
    public const string UNIT_DIE_PREFIX = "UNITDIE_";
    public const string DECK_DIE_PREFIX = "DECKDIE_";

    public ZVMGameRecord m_GameRecord = new();
    public ZVM_GAME_CLASS_TYPE m_ZVM_GAME_CLASS_TYPE = ZVM_GAME_CLASS_TYPE.NGCT_GAME;

    /// <summary>Given by the subclass.</summary>
    public ZVMObjectPool m_ObjectPool = null!;

    public ZVMGameRuntimeData m_ZVMGameRuntimeData = new();
    public ZVMMapTemplet? m_ZVMMapTemplet;

    /// <summary>Null outside dungeons.</summary>
    public ZVMDungeonTemplet? m_ZVMDungeonTemplet;

    /// <summary>The units of <see cref="m_dicZVMUnit"/> in the order of their arrival.</summary>
    public List<ZVMUnit> m_listZVMUnit = [];

    /// <summary>Hits that repeat after a gap.</summary>
    public LinkedList<ZVMDamageInst> m_linklistReAttack = [];

    /// <summary>Seconds of game time in this frame.</summary>
    public float m_fDeltaTime;

    public ZVMTrackingFloat m_GameSpeed = new();
    public ZVMGameDevModeData m_GameDevModeData = new();

    /// <summary>Summons that enter with the next respawn pass.</summary>
    public List<ZVMDynamicRespawnUnitReserve> m_listZVMGameUnitDynamicRespawnData = [];

    /// <summary>Deck and event units on their way to the field.</summary>
    public List<ZVMGameUnitRespawnData> m_listZVMGameUnitRespawnData = [];

    /// <summary>Seconds left of the start phase and of the finish phase.</summary>
    public float m_fPlayWaitTime;

    /// <inheritdoc cref="m_fPlayWaitTime"/>
    public float m_fFinishWaitTime;

    /// <summary>Team A's deck units that are on the field or on their way.</summary>
    protected readonly HashSet<long> m_liveUnitUID = [];

    /// <summary>How many times units have been listed by their distance so far.</summary>
    internal int neighbourListings;

    /// <summary>Whether this match decides the battle.</summary>
    public bool IsAuthority => m_ZVM_GAME_CLASS_TYPE is ZVM_GAME_CLASS_TYPE.NGCT_GAME_SERVER or ZVM_GAME_CLASS_TYPE.NGCT_GAME_SERVER_LOCAL;

    public ZVMObjectPool GetObjectPool() => m_ObjectPool;

    public ZVMDungeonTemplet? GetDungeonTemplet() => m_ZVMDungeonTemplet;

    public ZVMGameDevModeData GetGameDevModeData() => m_GameDevModeData;

    public ZVMGameData? GetGameData() => m_ZVMGameData;

    public ZVMGameRuntimeData GetGameRuntimeData() => m_ZVMGameRuntimeData;

    public ZVMMapTemplet? GetMapTemplet() => m_ZVMMapTemplet;

    public List<ZVMUnit> GetUnitChain() => m_listZVMUnit;
}
