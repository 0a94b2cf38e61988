namespace Veltrane.Model;

// Game unit ids, and the units that wait in the pool for their time on the field. All are made before the battle.
public partial class ZVMGame
{
    /// <summary>Numbers the bodies of all units of both teams. Followers get the numbers with the setup record.</summary>
    public void CreateGameUnitUID()
    {
        if (m_ZVMGameData is not { } game)
        {
            return;
        }

        CreateGameUnitUID(game.m_ZVMGameTeamDataA);
        CreateGameUnitUID(game.m_ZVMGameTeamDataB);
    }

    public void CreateGameUnitUID(ZVMGameTeamData cZVMGameTeamData)
    {
        foreach (var unit in cZVMGameTeamData.GetUnitsOfSetup())
        {
            CreateGameUnitUID(unit);
        }
    }

    public bool CreateGameUnitUID(ZVMUnitData? cZVMUnitData)
    {
        if (cZVMUnitData is null)
        {
            return false;
        }

        if (ZVMUnitManager.GetUnitTemplet(cZVMUnitData.m_UnitID) is not { } templet)
        {
            Log.Error($"Invalid Unit Data. unit id : {cZVMUnitData.m_UnitID}");
            return false;
        }

        if (cZVMUnitData.m_listGameUnitUID.Count > 0)
        {
            Log.Error("FATAL. GameUnitUid List Not Empty");
            throw new InvalidOperationException("GameUnitUid List Not Empty");
        }

        for (var body = 0; body < templet.m_StatTemplet?.m_RespawnCount; body++)
        {
            AddBody(cZVMUnitData, templet);
        }

        return true;
    }

    public void CreatePoolUnit(bool bAsync)
    {
        if (m_ZVMGameData is not { } game)
        {
            return;
        }

        CreatePoolUnit(game.m_ZVMGameTeamDataA, ZVM_TEAM_TYPE.NTT_A1, bAsync);
        CreatePoolUnit(game.m_ZVMGameTeamDataB, ZVM_TEAM_TYPE.NTT_B1, bAsync);
    }

    public void CreatePoolUnit(ZVMGameTeamData cZVMGameTeamData, ZVM_TEAM_TYPE eZVM_TEAM_TYPE, bool bAsync)
    {
        foreach (var unit in cZVMGameTeamData.GetUnitsOfSetup())
        {
            CreatePoolUnit(cZVMGameTeamData, unit, masterGameUnitUID: 0, eZVM_TEAM_TYPE, bAsync);
        }
    }

    /// <summary>Makes the bodies of one unit, and the authority also prepares whom they can bring in. Without a team it does not.</summary>
    public bool CreatePoolUnit(
        ZVMGameTeamData? cZVMGameTeamData,
        ZVMUnitData? cZVMUnitData,
        short masterGameUnitUID,
        ZVM_TEAM_TYPE eZVM_TEAM_TYPE,
        bool bAsync
    )
    {
        if (cZVMUnitData is null || ZVMUnitManager.GetUnitTemplet(cZVMUnitData.m_UnitID) is null)
        {
            return false;
        }

        for (var body = 0; body < cZVMUnitData.m_listGameUnitUID.Count; body++)
        {
            var uid = cZVMUnitData.m_listGameUnitUID[body];
            if (m_dicZVMUnit.ContainsKey(uid) || m_dicZVMUnitPool.ContainsKey(uid) || CreateNewUnitObj() is not { } unit)
            {
                return false;
            }

            unit.SetBoss(IsBoss(uid));
            var nearRange = cZVMUnitData.m_listNearTargetRange[body];
            unit.LoadUnit(this, cZVMUnitData, masterGameUnitUID, uid, nearRange, eZVM_TEAM_TYPE, bSub: body > 0, bAsync);
            if (!bAsync)
            {
                unit.LoadUnitComplete();
            }

            m_dicZVMUnitPool.Add(uid, unit);
            if (IsAuthority && cZVMGameTeamData is not null)
            {
                PrepareSummons(cZVMGameTeamData, unit, cZVMUnitData);
            }
        }

        return true;
    }

    public void LoadCompleteUnit()
    {
        foreach (var unit in m_dicZVMUnitPool.Values)
        {
            unit.LoadUnitComplete();
        }
    }

    /// <summary>Whether the unit is a body of a main ship.</summary>
    public bool IsBoss(short gameUnitUID) =>
        m_ZVMGameData is { } game
        && (IsBodyOf(game.m_ZVMGameTeamDataA.m_MainShip, gameUnitUID) || IsBodyOf(game.m_ZVMGameTeamDataB.m_MainShip, gameUnitUID));

    static bool IsBodyOf(ZVMUnitData? unit, short gameUnitUID) => unit?.m_listGameUnitUID.Contains(gameUnitUID) == true;

    /// <summary>The number of a new body. A unit without a battle file gets one all the same, but never a body.</summary>
    short AddBody(ZVMUnitData unit, ZVMUnitTemplet? templet)
    {
        var uid = m_ZVMGameData!.GetGameUnitUID();
        unit.m_listGameUnitUID.Add(uid);
        if (templet is not null)
        {
            unit.m_listNearTargetRange.Add(templet.m_TargetNearRange);
        }

        return uid;
    }
}
