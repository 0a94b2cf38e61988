/*
 * Describes a team by short names and turns it into the team data that a battle takes. Fill writes
 * one side, using Make for the ship and each unit; the ids come from the unit table, so that has
 * to be loaded first.
 */
namespace Veltrane.Tests;

/// <summary>Up to eight units of one level, and their ship.</summary>
sealed record Squad(string Ship, int Level, short LimitBreak, params string[] Units)
{
    /// <summary>What a new player has.</summary>
    public static readonly Squad Beginner = new("SHIP_LANTERN_1", 1, 0, "MAREN", "DARIO", "TOBIN", "GRETA", "PIKE", "WREN", "KITE", "HOB");

    /// <summary>What a player has who has stayed.</summary>
    public static readonly Squad Grown = new(
        "SHIP_ANVIL_4",
        60,
        3,
        "LUCAN",
        "NOOR",
        "SUNA",
        "MIRA",
        "BRASS_FOUR",
        "OLD_DOROTHY",
        "YUL",
        "ILSE"
    )
    {
        Operator = "OPR_VIGIL",
    };

    public string Operator { get; init; } = "OPR_HALE";

    /// <summary>Null: as the squad's.</summary>
    public int? ShipLevel { get; init; }

    /// <summary>With somebody else in somebody's place.</summary>
    public Squad Swap(string leaving, string coming) => this with { Units = [.. Units.Select(one => one == leaving ? coming : one)] };

    /// <summary>
    /// Units are added to the list, not put in place of others, so the team should come in empty:
    /// the leader is whoever stands first in it.
    /// </summary>
    public void Fill(ZVMGameTeamData team, ZVM_TEAM_TYPE side)
    {
        team.m_eZVM_TEAM_TYPE = side;
        team.m_UserLevel = Level;
        // Taken from the side, so two teams in one battle get different owners.
        team.m_user_uid = (long)side;
        team.m_MainShip = Make(Ship);
        team.m_MainShip.m_UnitLevel = ShipLevel ?? Level;
        team.m_Operator = ZVMDungeonManager.MakeOperatorDataFromID(
            ZVMUnitManager.GetUnitID("ZVM_UNIT_" + Operator),
            NpcUid.Get(),
            Level,
            subSkillID: 0
        );
        team.m_listUnitData.AddRange(Units.Select(Make));
        team.m_LeaderUnitUID = team.m_listUnitData[0].m_UnitUID;
    }

    /// <summary>
    /// MAREN is looked up as ZVM_UNIT_MAREN. Each call draws a new uid, so the same name can stand
    /// in both teams.
    /// </summary>
    ZVMUnitData Make(string name) =>
        new()
        {
            m_UnitUID = NpcUid.Get(),
            m_UnitID = ZVMUnitManager.GetUnitID("ZVM_UNIT_" + name),
            m_UnitLevel = Level,
            m_LimitBreakLevel = LimitBreak,
        };
}
