/*
 * Plays cards and skills from the battle's HUD, and dresses the HUD for kinds of battle that are
 * not being fought. Steps reach it through Hud, which needs a running battle, and find cards
 * through Hand. Those that play a card wait until it can be used, drag it to a place and then
 * watch the battle or the card for the effect.
 */
namespace Veltrane.Roads;

public static class HudSteps
{
    const int HandSize = 4;

    [Step("drags the first card that the supply pays for to a place, waiting for one if need be, and expects its unit on the field")]
    public static void Deploy(this Road road, string place)
    {
        road.Until(() => road.Hand().Any(static card => card.CanRespawn()), "a card that can be played");
        var card = road.Hand().First(static card => card.CanRespawn());
        // Taken before the drag, because the card's place in the hand may hold another unit
        // afterwards.
        var unit = card.m_UnitData!;
        road.Drag(card.Name, place);
        // Goes by the unit's UID in the battle, so a drag that the game refuses does not pass.
        road.Until(() => !road.Battle().IsGameUnitAllDie(unit.m_UnitUID), $"the unit of {card.Name} to arrive");
    }

    [Step("drags the ship's first skill to a place as soon as it is ready, and expects the ship to use it")]
    public static void AimShipSkill(this Road road, string place)
    {
        var card = road.Hud().GetShipSkillDeck(0)!;
        road.Until(card.CanUse, "the ship's skill");
        road.Drag(card.Name, place);
        // The card must still be shown: one that is merely hidden does not count as a skill that
        // was used.
        road.Until(() => card.Object.IsActive && !card.CanUse(), "the skill to cool down");
    }

    [Step("deploys the cards that the operator's combo asks for, and others to come by them, until it is complete")]
    public static void FillCombo(this Road road, string place)
    {
        var combo = road.Battle().GetMyTeamData()!.GetTC_Combo()!;
        // The roles in the order in which the combo wants them. m_ComboCount tells how many have
        // been met.
        var asked = ZVMTacticalCommandTemplet.Find(combo.m_TCID)!.m_listComboType.ConvertAll(static link => link.m_ZVM_UNIT_ROLE_TYPE);
        while (combo.m_bCoolTimeOn)
        {
            // One entry for each role still to come, null where the hand has no such card.
            var chain = asked.Skip(combo.m_ComboCount).Select(role => road.Hand().FirstOrDefault(one => RoleOf(one) == role)).ToList();
            // A gap means that another card goes first, to make room for a new one. With roles A,
            // B, C and a count of 1, a hand with B but no C plays a card outside the chain; once
            // it has both, it plays B.
            var card = chain.Contains(null) ? road.Hand().Except(chain).First()! : chain[0]!;
            road.Until(card.CanRespawn, $"the supply for {card.Name}");
            road.Drag(card.Name, place);

            // The count comes with the record of the unit's arrival.
            for (var left = 1.6f; left > 0 && combo.m_bCoolTimeOn; left -= road.FrameTime)
            {
                // Waits up to 1.6 seconds, less each frame's time, and stops early when the combo
                // is complete, so that no needless card is played.
                road.Frame();
            }
        }

        static ZVM_UNIT_ROLE_TYPE? RoleOf(ZVCUIHudDeck card) => ZVMUnitManager.GetUnitTempletBase(card.m_UnitData)?.m_ZVM_UNIT_ROLE_TYPE;
    }

    [Step("puts an operator of the player's into the first squad, without the way to it: OPR_VIGIL")]
    public static void TakeOperator(this Road road, string name)
    {
        road.Server.Tell($"seat {name}");
        // The squad is changed on the server, and signing in again makes the client load it.
        road.SignInAgain();
    }

    [Step("the other player of a match says the so-manieth of his texts, or shows a picture: the texts are numbered before the pictures")]
    public static void RivalSays(this Road road, int number)
    {
        var game = road.Battle().GetGameData()!;
        // The player's own team is recognised by his UID, and the rival is whichever of the two it
        // is not.
        var rival = game.GetTeamData(road.User.m_UserUID) == game.m_ZVMGameTeamDataA ? game.m_ZVMGameTeamDataB : game.m_ZVMGameTeamDataA;
        var preset = rival.m_emoticonPreset ?? throw new RoadFailure("the other side has nothing to say");
        // With three texts, number 3 is the last text and number 4 the first picture. Numbers
        // below 1 or past the last picture throw.
        ZVCPacketHandlersLobby.OnRecv(
            new ZVMPacket_GAME_EMOTICON_NOT
            {
                senderUserUID = rival.m_user_uid,
                emoticonID = preset.textList.Concat(preset.animationList).ElementAt(number - 1),
            }
        );
    }

    /// <summary>
    /// The game's type and battle condition stay changed afterwards, so use it in a battle that
    /// need not go on as it was.
    /// </summary>
    [Step("dresses the HUD as in another kind of battle, with made-up numbers: NGT_PHASE, NGT_FIERCE, NGT_DIVE, NGT_TRIM, NGT_PVP_LEAGUE")]
    public static void DressHud(this Road road, ZVM_GAME_TYPE type)
    {
        const int Fog = 1;
        var (hud, game) = (road.Hud(), road.Battle().GetGameData()!);
        (game.m_ZVM_GAME_TYPE, game.m_BattleConditionIDs[Fog]) = (type, 1);
        hud.CleanupAllHudAlert();
        var own = road.User.m_DiveGameData;
        // The made-up dive is there only while the HUD loads. For other types it is null, so that
        // a real dive of the player's does not show in them.
        road.User.m_DiveGameData = type == ZVM_GAME_TYPE.NGT_DIVE ? DiveWithArtifacts() : null;
        hud.LoadUI(game);
        hud.LoadComplete(game);
        road.User.m_DiveGameData = own;
        hud.StartGame(road.Battle().GetGameRuntimeData());
        switch (type)
        {
            case ZVM_GAME_TYPE.NGT_PHASE:
                hud.SetMultiply(3);
                // The counter may be inactive in this battle, so it is searched for among hidden
                // objects too and shown before it gets its number.
                road.Find("NUF_GAME_HUD").GetComponentBelow<ZVCGameHudKillCount>(withInactive: true)!.Object.Show();
                hud.SetKillCount(1280);
                break;
            case ZVM_GAME_TYPE.NGT_PVP_LEAGUE:
                hud.SetRageMode(true, isMyTeam: true);
                hud.SetDeadlineMode(2, ZVMBattleConditionManager.GetTempletByID(Fog)!.BattleCondDesc_Translated);
                hud.SetNetworkWeak(true);
                break;
            default:
                // Two scores in turn, so that the HUD shows a change from 7800 to 8120 and not
                // just a first value. Both displays get them, whichever the type uses.
                foreach (var score in (int[])[7800, 8120])
                {
                    hud.SetFierceBattleScore(score);
                    hud.SetTrimBattleScore(score);
                }

                break;
        }
    }

    /// <summary>
    /// Gives the player every artifact in the table, which fills the HUD's list as far as it can
    /// go.
    /// </summary>
    static ZVMDiveGameData DiveWithArtifacts()
    {
        ZVMDivePlayer player = new();
        player.PlayerBase.Artifacts.AddRange(ZVMTempletContainer<ZVMDiveArtifactTemplet>.Values.Select(static artifact => artifact.Key));
        return new() { Player = player };
    }

    public static ZVCGameHud Hud(this Road road) => road.Battle().GetGameHud();

    /// <summary>The cards of the hand from right to left, with those that are being replaced.</summary>
    public static IEnumerable<ZVCUIHudDeck> Hand(this Road road) =>
        Enumerable.Range(0, HandSize).Select(index => road.Hud().UnitCard(index)!);
}
