namespace Veltrane.Client.Tests;

/// <summary>A signed-in player who owns what the test gives, of kinds that the test makes up beside the game's own.</summary>
sealed class ArmyStage : IDisposable
{
    readonly ShellStage shell = new();
    int lastID = 900_000;

    public ArmyStage() => shell.Manager.SetMyUserData(User);

    public ZVMUserData User { get; } = new();

    public ZVMArmyData Army => User.m_ArmyData;

    /// <summary>A kind of unit with a stat row.</summary>
    public int Kind(Action<ZVMUnitTempletBase>? shape = null, int cost = 3)
    {
        var kind = new ZVMUnitTempletBase
        {
            m_UnitID = ++lastID,
            m_Name = "SI_DP_FILTER_ALL",
            m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_NORMAL,
            m_ZVM_UNIT_ROLE_TYPE = ZVM_UNIT_ROLE_TYPE.NURT_STRIKER,
        };
        shape?.Invoke(kind);
        var stats = new ZVMUnitStatTemplet { m_UnitID = kind.m_UnitID, m_RespawnCost = cost };
        stats.m_StatData.SetStatBase(ZVM_STAT_TYPE.NST_ATK, 100);
        stats.m_StatData.SetStatPerLevel(ZVM_STAT_TYPE.NST_ATK, 10.5f);
        ZVMTempletContainer<ZVMUnitTempletBase>.Add(kind);
        ZVMTempletContainer<ZVMUnitStatTemplet>.Add(stats);
        kind.Join();
        return kind.m_UnitID;
    }

    /// <summary>Without a kind it is the only one of its own.</summary>
    public ZVMUnitData Unit(long uid, int? kind = null, int level = 1) =>
        Army.m_dicMyUnit[uid] = new()
        {
            m_UnitUID = uid,
            m_UnitID = kind ?? Kind(),
            m_UnitLevel = level,
        };

    public ZVMUnitData Ship(long uid, int? kind = null, int level = 1) =>
        Army.m_dicMyShip[uid] = new()
        {
            m_UnitUID = uid,
            m_UnitID = kind ?? Kind(static ship => ship.m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_SHIP),
            m_UnitLevel = level,
        };

    public ZVMOperator Operator(long uid, int level = 1) =>
        Army.m_dicMyOperator[uid] = new()
        {
            uid = uid,
            id = Kind(static one => one.m_ZVM_UNIT_TYPE = ZVM_UNIT_TYPE.NUT_OPERATOR),
            level = level,
        };

    /// <summary>The next deck of the type.</summary>
    public ZVMDeckData Deck(ZVM_DECK_TYPE type, params long[] units)
    {
        var deck = new ZVMDeckData { m_listDeckUnitUID = [.. units] };
        Army.AddDeck(type, deck);
        return deck;
    }

    public void Dispose()
    {
        ZVCLocalDeckDataManager.Clear();
        shell.Dispose();
    }
}
