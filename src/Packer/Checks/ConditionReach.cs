namespace Veltrane.Packer;

/// <summary>
/// A condition's buffs go to those whom its description names: all of them, and nobody else. The table says it by kinds and names of units,
/// so that a new enemy can slip through, and a place's people can bring everybody along. Needs the tables of the start.
/// </summary>
sealed class ConditionReach(CheckedContent content, Findings findings)
{
    const int NamesTold = 5;

    /// <summary>Words of descriptions, and whom they name. One without any of them is about the squad's people.</summary>
    static readonly (string Words, Func<Fighter, bool> Name)[] groups =
    [
        // Ships see over the weather. In fog theirs would miss, and with it the blow that breaks off a boss's.
        ("everybody", static one => !one.Unit.IsShip()),
        ("enem", static one => one.IsEnemy),
        ("people of the docks", static one => one.IsOf("DOCKSIDE")),
        ("people of the rooftops", static one => one.IsOf("ROOFTOPS")),
        ("people of the workshop", static one => one.IsOf("WORKSHOP")),
        ("people of the Grand Hotel", static one => one.IsOf("GRAND_HOTEL")),
        ("Counters:", static one => one.IsOf(ZVM_UNIT_STYLE_TYPE.NUST_COUNTER)),
        ("Soldiers:", static one => one.IsOf(ZVM_UNIT_STYLE_TYPE.NUST_SOLDIER)),
        ("Mechanics:", static one => one.IsOf(ZVM_UNIT_STYLE_TYPE.NUST_MECHANIC)),
        ("the ship:", static one => !one.IsEnemy && one.Unit.IsShip()),
    ];

    public void Check()
    {
        var fighters = Fighters().ToList();
        foreach (var condition in ZVMBattleConditionManager.Templets)
        {
            foreach (var (file, line, cells) in content.Texts[condition.m_BCondDescription])
            {
                var names =
                    Array.Find(groups, group => cells[1].Contains(group.Words, StringComparison.OrdinalIgnoreCase)).Name ?? IsOfSquad;
                Report("passes over", fighters.Where(one => names(one) && !Helps(condition, one)));
                Report("also reaches", fighters.Where(one => !names(one) && Helps(condition, one)));

                void Report(string what, IEnumerable<Fighter> wrong)
                {
                    var units = wrong.Select(static one => one.Unit.m_UnitStrID).ToList();
                    if (units.Count > 0)
                    {
                        var more = units.Count > NamesTold ? $" and {units.Count - NamesTold} more" : "";
                        findings.Add(
                            file,
                            line,
                            $"{condition.m_BCondStrID} {what} {string.Join(", ", units.Take(NamesTold))}{more}, unlike its description: see LUA_BATTLE_CONDITION_TEMPLET"
                        );
                    }
                }
            }
        }
    }

    static bool IsOfSquad(Fighter one) => !one.IsEnemy && !one.Unit.IsShip();

    static bool Helps(ZVMBattleConditionTemplet condition, Fighter one) =>
        (one.IsEnemy ? condition.m_listEnemyBuffStrID : condition.m_listAllyBuffStrID).Count > 0 && condition.Reaches(one.Unit);

    /// <summary>Everybody on the side where he fights. A company's ships also come as enemies.</summary>
    static IEnumerable<Fighter> Fighters()
    {
        foreach (var unit in ZVMUnitTempletBase.Values.Where(static unit => unit.IsShip() || IsPerson(unit)))
        {
            if (!unit.m_bMonster)
            {
                yield return new(unit, IsEnemy: false);
            }

            if (unit.m_bMonster || unit.IsShip())
            {
                yield return new(unit, IsEnemy: true);
            }
        }
    }

    static bool IsPerson(ZVMUnitTempletBase unit) => unit.m_ZVM_UNIT_TYPE == ZVM_UNIT_TYPE.NUT_NORMAL && !unit.IsTrophy();

    readonly record struct Fighter(ZVMUnitTempletBase Unit, bool IsEnemy)
    {
        public bool IsOf(string team) => IsOfSquad(this) && Unit.m_TeamUp == team;

        public bool IsOf(ZVM_UNIT_STYLE_TYPE kind) => IsOfSquad(this) && Unit.HasUnitStyleType(kind);
    }
}
