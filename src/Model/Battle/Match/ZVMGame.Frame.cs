namespace Veltrane.Model;

// The steps of a frame.
public partial class ZVMGame
{
    readonly List<short> m_listDieGameUnitUID = [];

    public virtual void ProcecssGameTime()
    {
        ZVMProfiler.BeginSample("ZVMGame.ProcecssGameTime");
        if (m_ZVMGameRuntimeData is { m_ZVM_GAME_STATE: ZVM_GAME_STATE.NGS_PLAY, m_fRemainGameTime: > 0 } runtime)
        {
            runtime.m_fRemainGameTime = Math.Max(0, runtime.m_fRemainGameTime - m_fDeltaTime);
        }

        ZVMProfiler.EndSample();
    }

    /// <summary>Steps every unit on the field and takes the dead off it. Dead main ships stay for the rules of the end.</summary>
    public virtual void ProcessUnit()
    {
        // By index and in the order of arrival, which is the same for every copy of the battle.
        for (var i = 0; i < m_listZVMUnit.Count; i++)
        {
            m_listZVMUnit[i].Update(m_fDeltaTime);
        }

        if (m_ZVMGameRuntimeData.m_fShipDamage > 0)
        {
            DrainShips();
        }

        m_listDieGameUnitUID.Clear();
        for (var i = 0; i < m_listZVMUnit.Count; i++)
        {
            var unit = m_listZVMUnit[i];
            unit.Update2();
            if (unit.IsDie() && !unit.IsBoss())
            {
                m_listDieGameUnitUID.Add(unit.m_UnitDataGame.m_GameUnitUID);
            }
        }

        foreach (var uid in m_listDieGameUnitUID)
        {
            LeaveField(uid);
        }

        m_listDieGameUnitUID.Clear();
        CalcLiveUnitCountATeam();
    }

    /// <summary>Repeats the reactions of units hit by attacks that strike more than once.</summary>
    public void ProcessReAttack()
    {
        ZVMProfiler.BeginSample("ZVMGame.ProcessReAttack");
        for (var node = m_linklistReAttack.First; node is not null; )
        {
            var next = node.Next;
            if (node.Value.m_fReAttackGap > 0 && Repeat(node.Value))
            {
                m_linklistReAttack.Remove(node);
                m_ObjectPool.CloseObj(node.Value);
            }

            node = next;
        }

        ZVMProfiler.EndSample();
    }

    public virtual void ProcessTacticalCommand()
    {
        if (m_fWorldStopTime > 0 || m_ZVMGameData is not { } game)
        {
            return;
        }

        foreach (var command in game.m_ZVMGameTeamDataA.m_listTacticalCommandData)
        {
            command.Update(m_fDeltaTime);
        }

        foreach (var command in game.m_ZVMGameTeamDataB.m_listTacticalCommandData)
        {
            command.Update(m_fDeltaTime);
        }
    }

    /// <summary>One step of a battle that runs, with <see cref="m_fDeltaTime"/> already set.</summary>
    protected void AdvanceGameTime()
    {
        if (GetWorldStopTime() > 0)
        {
            SetWorldStopTime(Math.Max(0, GetWorldStopTime() - m_fDeltaTime));
            return;
        }

        m_ZVMGameRuntimeData.m_GameTime += m_fDeltaTime;
        ProcecssGameTime();
    }

    /// <summary>Both main ships lose HP until the first is down. Only the authority may let one sink.</summary>
    void DrainShips()
    {
        var sunk = false;
        foreach (var unit in m_listZVMUnit)
        {
            if (!unit.IsBoss() || unit.GetNowHP() <= 0)
            {
                continue;
            }

            var hp = unit.GetNowHP() - m_ZVMGameRuntimeData.m_fShipDamage * m_fDeltaTime;
            if (hp <= 0)
            {
                sunk = true;
                if (m_ZVM_GAME_CLASS_TYPE == ZVM_GAME_CLASS_TYPE.NGCT_GAME_CLIENT)
                {
                    hp = 1;
                }
            }

            unit.m_UnitSyncData.SetHP(hp);
        }

        if (sunk)
        {
            m_ZVMGameRuntimeData.m_fShipDamage = 0;
        }
    }

    /// <summary>True when the hit has been repeated as often as it can be.</summary>
    bool Repeat(ZVMDamageInst hit)
    {
        hit.m_fReAttackGap -= m_fDeltaTime;
        if (hit.m_fReAttackGap > 0 || hit.m_Templet is not { } damage)
        {
            return false;
        }

        hit.m_ReAttackCount++;
        hit.m_fReAttackGap = damage.m_fReAttackGap;
        if (m_dicZVMUnit.TryGetValue(hit.m_DefenderUID, out var defender))
        {
            defender.DamageReact(hit, bBuffDamage: false);
            if (hit.m_ReActResult == ZVM_REACT_TYPE.NRT_NO)
            {
                return true;
            }
        }

        return hit.m_ReAttackCount >= damage.m_ReAttackCount;
    }

    void LeaveField(short gameUnitUID)
    {
        if (!m_dicZVMUnit.Remove(gameUnitUID, out var unit))
        {
            return;
        }

        m_listZVMUnit.Remove(unit);
        m_dicZVMUnitPool[gameUnitUID] = unit;
        unit.SetDie(bCheckAllDie: true);
    }

    void CalcLiveUnitCountATeam()
    {
        m_liveUnitUID.Clear();
        foreach (var unit in m_ZVMGameData?.m_ZVMGameTeamDataA.m_listUnitData ?? [])
        {
            foreach (var uid in unit.m_listGameUnitUID)
            {
                if (m_dicZVMUnit.ContainsKey(uid))
                {
                    m_liveUnitUID.Add(unit.m_UnitUID);
                    break;
                }
            }
        }

        foreach (var waiting in m_listZVMGameUnitRespawnData)
        {
            if (IsATeam(waiting.m_eZVM_TEAM_TYPE))
            {
                m_liveUnitUID.Add(waiting.m_UnitUID);
            }
        }
    }
}
