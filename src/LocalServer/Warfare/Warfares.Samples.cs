using ClientPacket.Warfare;

namespace Veltrane.LocalServer;

// The players that roads are played with.
sealed partial class Warfares
{
    const int MasteredMaps = 2;

    /// <summary>The hoarder has mastered two maps, and is under way on another.</summary>
    public override void OnSample(Player player, SamplePlayer sample)
    {
        if (sample == SamplePlayer.Rookie)
        {
            return;
        }

        SampleSquads.Form(player.User.m_ArmyData);
        if (sample == SamplePlayer.Hoarder)
        {
            _ = maps.Value;
            var known = ZVMWarfareTemplet.Values.OrderBy(static map => map.m_WarfareID).ToList();
            known.Take(MasteredMaps).ToList().ForEach(map => StageClear.GiveMedals(player, map.StageTemplet!));
            Embark(player, known[MasteredMaps]);
        }
    }

    void Embark(Player player, ZVMWarfareTemplet rules)
    {
        var request = new ZVMPacket_WARFARE_GAME_START_REQ { warfareTempletID = rules.m_WarfareID };
        for (var squad = 0; squad < rules.m_UserTeamCount; squad++)
        {
            request.unitPositionList.Add(
                new()
                {
                    isFlagShip = squad == 0,
                    deckIndex = (byte)squad,
                    tileIndex = (short)rules.MapTemplet!.GetDivePointTileIndex(squad),
                }
            );
        }

        Begin(player, rules, request, supporter: null);
    }
}
