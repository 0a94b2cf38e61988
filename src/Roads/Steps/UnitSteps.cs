/*
 * Puts chosen units into a battle whose server runs inside the client. Bring asks that local
 * server for each unit in turn, and Prepare then enters the reply into the client's battle, which
 * would not know the unit otherwise. BringOurs and BringTheirs differ only in the team that they
 * pass on.
 */
using ClientPacket.Game;

namespace Veltrane.Roads;

/// <summary>Fights of chosen units, in a battle that the client runs itself.</summary>
public static class UnitSteps
{
    [Step("brings units onto the field for the player, in a developers' or practice battle: \"MAREN BRAM\" 20")]
    public static void BringOurs(this Road road, string units, int level) => road.Bring(units, level, ZVM_TEAM_TYPE.NTT_A1);

    [Step("brings units onto the field for the enemy, likewise")]
    public static void BringTheirs(this Road road, string units, int level) => road.Bring(units, level, ZVM_TEAM_TYPE.NTT_B1);

    /// <summary>All units on the field, seen or not.</summary>
    public static IEnumerable<ZVCUnitClient> Units(this Road road) => road.Battle().m_dicZVMUnit.Values.OfType<ZVCUnitClient>();

    static void Bring(this Road road, string units, int level, ZVM_TEAM_TYPE team)
    {
        // Missing game data is refused as well as a battle that is not local, since only the local
        // server is asked below.
        if (road.Battle().GetGameData() is not { m_bLocal: true })
        {
            throw new RoadFailure("units can be brought only into a developers' or practice battle");
        }

        // Units come one after the other, so if one name fails, those before it are already in the
        // battle.
        foreach (var name in units.Split(' '))
        {
            // MAREN is looked up as ZVM_UNIT_MAREN.
            var unit = ZVMUnitManager.GetUnitTempletBase($"ZVM_UNIT_{name}") ?? throw new RoadFailure($"there is no unit {name}");
            var request = new ZVMPacket_GAME_DEV_RESPAWN_REQ
            {
                unitID = unit.m_UnitID,
                unitLevel = level,
                respawnPosX = -1,
            };
            var reply = new ZVMPacket_GAME_DEV_RESPAWN_ACK();
            // The local server is called directly and fills the reply in place; the reply is of
            // use only if the returned code is NEC_OK.
            if (ZVCLocalServerManager.GetGameServerLocal().OnRecv(request, reply, team) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
            {
                throw new RoadFailure($"{name} cannot come: {refusal}");
            }

            // Has to happen before the next frames run, in which the battle may already deal with
            // the new unit.
            Prepare(road.Battle(), reply);
            road.Frames(0.1f);
        }
    }

    /// <summary>Makes the unit known to the battle, which by itself has only those that it was loaded with.</summary>
    static void Prepare(ZVCGameClient battle, ZVMPacket_GAME_DEV_RESPAWN_ACK reply)
    {
        var game = battle.GetGameData()!;
        // Created synchronously, so that the unit is there when this call returns.
        battle.CreatePoolUnit(null, reply.unitData, 0, reply.teamType, bAsync: false);
        // Both teams' lists are replaced as a whole by deep copies, so that client and local
        // server do not change the same objects.
        game.m_ZVMGameTeamDataA.m_listDynamicRespawnUnitData =
        [
            .. reply.dynamicRespawnUnitDataTeamA.Select(static unit => unit.DeepCopy()),
        ];
        game.m_ZVMGameTeamDataB.m_listDynamicRespawnUnitData =
        [
            .. reply.dynamicRespawnUnitDataTeamB.Select(static unit => unit.DeepCopy()),
        ];
        // Comes last, after both lists have been replaced, so that it finds the units that the
        // reply brought.
        battle.CreateDynaminRespawnPoolUnit(bAsync: false);
    }
}
