namespace Veltrane.Bench;

/// <summary>Whom a sensible player takes along: the strong, those who are good against a stage's enemies, and never eight of a kind.</summary>
sealed class SquadChoice(ZVMUserData user)
{
    const int Places = 8;
    const int Shields = 2;
    const int MostHealers = 1;
    const int MostLearners = 2;

    /// <summary>Of somebody's strength, for each point that he is better against them.</summary>
    const float WorthOfMatchup = 0.15f;

    /// <summary>Rates people apart from what they have learned so far.</summary>
    const int SameLevel = 50;

    IEnumerable<ZVMUnitData> People => user.m_ArmyData.m_dicMyUnit.Values.Where(static unit => !Of(unit).IsTrophy() && !unit.isSeized);

    /// <summary>For whom treats and lessons are kept.</summary>
    public List<ZVMUnitData> Core() => Fill(PromiseOf);

    /// <summary>Where little is at stake, new people come along to learn.</summary>
    public List<ZVMUnitData> WithLearners(ZVMStageTemplet stage)
    {
        var squad = Against(stage);
        var learners = Core().Where(unit => !squad.Exists(one => Of(one).IsSameBaseUnit(unit.m_UnitID))).Take(MostLearners).ToList();
        return [.. squad.Take(Places - learners.Count), .. learners];
    }

    public List<ZVMUnitData> Against(ZVMStageTemplet stage)
    {
        var enemies = ZVMDungeonManager
            .GetEnemyUnits(stage)
            .Values.Select(static enemy => ZVMUnitManager.GetUnitTempletBase(enemy.m_UnitStrID))
            .OfType<ZVMUnitTempletBase>()
            .Where(static enemy => enemy.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_SHIP)
            .ToList();
        return Fill(unit =>
            unit.CalculateOperationPower(user.m_InventoryData)
            * (1 + (WorthOfMatchup * enemies.Select(enemy => Matchup.Of(Of(unit), enemy)).DefaultIfEmpty().Average()))
        );
    }

    static float PromiseOf(ZVMUnitData unit)
    {
        var grown = new ZVMUnitData { m_UnitID = unit.m_UnitID, m_UnitLevel = SameLevel };
        // Between equals the one who has learned more.
        return grown.CalculateUnitOperationPower(null) + unit.m_UnitLevel;
    }

    List<ZVMUnitData> Fill(Func<ZVMUnitData, float> worth)
    {
        var ranked = People.OrderByDescending(worth).DistinctBy(static unit => Of(unit).BaseUnit?.m_UnitID ?? unit.m_UnitID).ToList();
        var healers = ranked.FindAll(static unit => RoleOf(unit) == ZVM_UNIT_ROLE_TYPE.NURT_SUPPORTER).Skip(MostHealers);
        var shields = ranked.FindAll(static unit => RoleOf(unit) == ZVM_UNIT_ROLE_TYPE.NURT_DEFENDER).Take(Shields);
        return [.. shields.Concat(ranked.Except(healers)).Distinct().Take(Places)];
    }

    static ZVMUnitTempletBase Of(ZVMUnitData unit) => ZVMUnitManager.GetUnitTempletBase(unit)!;

    static ZVM_UNIT_ROLE_TYPE RoleOf(ZVMUnitData unit) => Of(unit).m_ZVM_UNIT_ROLE_TYPE;
}
