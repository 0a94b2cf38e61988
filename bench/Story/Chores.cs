/*
 * Collects an account's rewards and spends them on the first daily squad, partly by clicking
 * through screens and partly by sending the client's requests. DoAll collects before it spends, so
 * that new means serve the same round, and goes on to levels, equipment, skills and the ship. Most
 * requests go through Ask, which runs a frame and closes whatever they bring up. Squad, ship and
 * stock are read anew from the user on each access, so each step sees what the last one changed.
 */
using ClientPacket.Common;
using Veltrane.Client;
using Veltrane.Roads;

namespace Veltrane.Bench;

/// <summary>What a player does between battles: collects what is due, and spends it on the first squad.</summary>
sealed class Chores(Road road)
{
    const int MostPresses = 100;

    static readonly ZVMDeckIndex First = new(ZVM_DECK_TYPE.NDT_DAILY, 0);

    public int Power => Army.GetArmyAvarageOperationPower(First);

    /// <summary>
    /// The average without its fraction: levels 10, 11 and 11 give 10. The squad may not be empty,
    /// or Average throws.
    /// </summary>
    public int Level => (int)Squad.Average(static unit => unit.m_UnitLevel);

    ZVMArmyData Army => road.User.m_ArmyData;

    /// <summary>
    /// OfType drops slots for which no unit is found. Each access builds a new list, so changes to
    /// the deck do not disturb a loop over it.
    /// </summary>
    List<ZVMUnitData> Squad => [.. Army.GetDeckData(First)!.m_listDeckUnitUID.Select(Army.GetUnitFromUID).OfType<ZVMUnitData>()];

    ZVMUnitData Ship => Army.GetDeckShip(First)!;

    public string Standing(ZVMStageTemplet stage) =>
        $"squad Lv. {Level} against {Campaign.LevelOf(stage)}, power {Power} of {stage.DungeonTempletBase?.m_DGRecommendFightPower}"
        + $", ship Lv. {Ship.m_UnitLevel}, company Lv. {road.User.m_UserLevel}, {Held(ZVMMain.IMI_ZERODUZE)} energy, {Held(ZVMMain.IMI_CREDIT)} credits";

    public void DoAll()
    {
        Collect();
        Negotiate();
        Squad.ForEach(Equip);
        Squad.ForEach(TrainSkills);
        GrowShip();
    }

    /// <summary>For a map, each with whoever is left. Ships that the story has brought go into as many as there are.</summary>
    public void FormSquads(int wanted)
    {
        // A squad needs a ship, so there are no more squads than ships. If each already has one,
        // nothing is touched.
        var squads = Math.Min(wanted, Army.m_dicMyShip.Count);
        if (Enumerable.Range(0, squads).All(index => Army.GetDeckShip(new ZVMDeckIndex(ZVM_DECK_TYPE.NDT_NORMAL, index)) is not null))
        {
            return;
        }

        road.GoToScene(ZVM_SCEN_ID.NSI_TEAM);
        road.Click("Warfare");
        // Rows count from 1 and the first squad is left as it is. If the row's deck is not there
        // yet, the first click leads to a purchase to confirm, and the second selects the row.
        for (var squad = 2; squad <= squads; squad++)
        {
            var row = $"Decks > ZVCDeckListButton#{squad}";
            if (Army.GetDeckCount(ZVM_DECK_TYPE.NDT_NORMAL) < squad)
            {
                road.Click(row);
                road.Click("ZVCPopupResourceConfirmBox > OK");
            }

            road.Click(row);
            road.Click("Auto fill");
        }

        road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
        CloseAll();
    }

    public void Collect()
    {
        road.GoToScene(ZVM_SCEN_ID.NSI_HOME);
        CloseAll();
        foreach (var episode in ZVMEpisodeTemplet.Values.Select(static episode => episode.m_EpisodeID).Where(HasPrize))
        {
            Ask(() => ZVCPacketSender.Send_ZVMPacket_EPISODE_COMPLETE_REWARD_ALL_REQ(episode));
        }

        foreach (var tab in ZVMMissionManager.DicMissionTab.Keys)
        {
            // Sent for each tab without asking whether anything is due; Ask clears away what the
            // answer puts on the screen.
            Ask(() => ZVCPacketSender.Send_ZVMPacket_MISSION_COMPLETE_ALL_REQ(tab));
        }

        if (ZVCMailManager.HasNewMail())
        {
            road.Click("Mail");
            road.Click("Receive all");
            CloseAll();
            // CloseAll stops once no popup is left, so the mail screen itself takes one more
            // press.
            road.Press(Key.Escape);
        }
    }

    /// <summary>Presses back until nothing lies over the scene.</summary>
    public void CloseAll()
    {
        // Ends after two quiet rounds in a row, because a popup may follow the last one with a
        // delay. Each press sets quiet back to 0, so the round that closed something counts as the
        // first and one more must find nothing. The limit on presses holds for one round.
        for (var quiet = 0; quiet < 2; quiet++)
        {
            road.Frames(0.2f);
            road.Settle();
            for (var presses = 0; IsCovered; presses++, quiet = 0)
            {
                if (presses == MostPresses)
                {
                    throw new RoadFailure("a popup does not close");
                }

                road.Press(Key.Escape);
                road.Frames(0.3f);
            }
        }
    }

    static bool IsCovered =>
        ZVCUIManager.IsAnyPopupOpened() || ZVCUIResult.IsInstanceOpen || ZVCUIGameResultGetUnit.IsInstanceOpen || ZVCUIEvent.IsInstanceOpen;

    long Held(int item) => road.User.m_InventoryData.GetCountMiscItem(item);

    /// <summary>
    /// Looks at the three prizes, 0 to 2, of the normal difficulty; one that can be had is enough.
    /// </summary>
    bool HasPrize(int episode) =>
        Enumerable
            .Range(0, 3)
            .Any(prize =>
                ZVMEpisodeMgr.CanGetEpisodeCompleteReward(road.User, episode, EPISODE_DIFFICULTY.NORMAL, prize) == ZVM_ERROR_CODE.NEC_OK
            );

    void Ask(Action request)
    {
        request();
        road.Frame();
        // The frame lets the request show its effect. Without a wait or a popup the longer
        // CloseAll is spared, which matters with so many requests.
        if (Road.IsBusy || IsCovered)
        {
            CloseAll();
        }
    }

    /// <summary>The best treat first, always for whoever is lowest.</summary>
    void Negotiate()
    {
        const NEGOTIATE_BOSS_SELECTION Terms = NEGOTIATE_BOSS_SELECTION.OK;
        foreach (var treat in (int[])[1033, 1032, 1031])
        {
            // An eighth of the stock, rounded up and fixed before the loop, so a treat is gone
            // after eight offers at most: 20 make six offers of 3 and a last one of 2.
            var share = (int)Math.Ceiling(Held(treat) / 8.0);
            while (Held(treat) > 0)
            {
                // Chosen again for each offer, so the levels even out. When the rules refuse the
                // lowest unit, the rest of this treat is kept and the next treat is tried.
                var unit = Squad.MinBy(static unit => unit.m_UnitLevel)!;
                List<MiscItemData> offer = [new() { itemId = treat, count = (int)Math.Min(share, Held(treat)) }];
                if (ZVCPacketSender.Rules.CanStartNegotiate(road.User, unit, Terms, offer) != ZVM_ERROR_CODE.NEC_OK)
                {
                    break;
                }

                Ask(() => ZVCPacketSender.Send_ZVMPacket_NEGOTIATE_REQ2(unit, Terms, offer));
            }
        }
    }

    void Equip(ZVMUnitData unit)
    {
        ZVCUIUnitInfo.Instance!.Open(unit, null);
        // A lesson would get in the way of the click that follows, so it is taken first.
        road.TakeLesson();
        road.Click("EquipAll");
        CloseAll();
        ZVCUIUnitInfo.Instance.Close();
    }

    void TrainSkills(ZVMUnitData unit)
    {
        // Each skill is tried once, so it rises by one request at most in a round of chores.
        foreach (var skill in Enumerable.Range(0, unit.GetUnitSkillCount()).Select(index => unit.GetUnitSkillTempletByIndex(index)!.m_ID))
        {
            if (ZVCPacketSender.Rules.CanTrainSkill(road.User, unit, skill) == ZVM_ERROR_CODE.NEC_OK)
            {
                Ask(() => ZVCPacketSender.Send_Packet_ZVMPacket_UNIT_SKILL_UPGRADE_REQ(unit.m_UnitUID, skill));
            }
        }
    }

    void GrowShip()
    {
        // The next twenty levels, for level 5 those from 6 to 25. The highest that the rules allow
        // is asked for in one request; 0 means none.
        var levels = Enumerable.Range(Ship.m_UnitLevel + 1, 20);
        var level = levels.LastOrDefault(level => ZVMShipManager.CanShipLevelup(road.User, Ship, level) == ZVM_ERROR_CODE.NEC_OK);
        if (level > 0)
        {
            Ask(() => ZVCPacketSender.Send_ZVMPacket_SHIP_LEVELUP_REQ(Ship.m_UnitUID, level));
        }

        // Read after the level-up, which may be what makes the upgrade possible. Without a target,
        // next is 0 and nothing is sent.
        var next = ZVMShipManager.GetShipBuildTemplet(Ship.m_UnitID)?.m_ShipUpgradeTarget1 ?? 0;
        if (next > 0 && ZVMShipManager.CanShipUpgrade(road.User, Ship, next) == ZVM_ERROR_CODE.NEC_OK)
        {
            Ask(() => ZVCPacketSender.Send_ZVMPacket_SHIP_UPGRADE_REQ(Ship.m_UnitUID, next));
        }
    }
}
