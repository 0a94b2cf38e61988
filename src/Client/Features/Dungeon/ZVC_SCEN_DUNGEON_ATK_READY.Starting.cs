namespace Veltrane.Client;

// From a press on start to the request. Whichever check fails says so itself, and nothing is sent.
public sealed partial class ZVC_SCEN_DUNGEON_ATK_READY
{
    const int FirstPrologueStageID = 11211;

    ZVMDeckIndex m_SelectedDeckIndex;
    ZVMEventDeckData? m_SelectedEventDeck;
    int m_LastMultiplyRewardCount = 1;
    bool m_bOperationSkip;

    /// <summary>The last press has passed all checks.</summary>
    bool isStarting;

    /// <summary>A request is on its way, or has been answered and the scene is about to change: one battle is enough.</summary>
    static bool IsLeaving => ZVMPopUpBox.IsOpenedWaitBox() || ScenManager.PeekNextScenChangeOrder() is not null;

    public ZVMEventDeckData? GetLastEventDeck() => m_SelectedEventDeck;

    public int GetLastMultiplyRewardCount() => m_LastMultiplyRewardCount;

    /// <returns>False when a check has failed, and has said so.</returns>
    public bool StartByRepeatOperation()
    {
        isStarting = false;
        if (ZVCUIPrepareEventDeck.OpenedInstance is { } eventDeck)
        {
            eventDeck.OnBtnBegin();
        }
        else if (ZVCUIDeckViewer.OpenedInstance is { } squads)
        {
            UI_DUNGEON_START_CLICK(squads.GetSelectDeckIndex());
        }

        return isStarting;
    }

    static bool CheckPlayCount(ZVMStageTemplet stage)
    {
        var isUsedUp = stage.EntriesLeft() < 1;
        if (isUsedUp)
        {
            stage.OfferRestore();
        }

        return !isUsedUp;
    }

    static bool HasRoomForLoot()
    {
        var full = ZVCUtil.CheckCommonStartCond(User);
        if (full != ZVM_ERROR_CODE.NEC_OK)
        {
            ZVCUtil.OnExpandInventoryPopup(full);
        }

        return full == ZVM_ERROR_CODE.NEC_OK;
    }

    static bool CanPay(int itemID, int count)
    {
        if (itemID == 0 || User?.CheckPrice(count, itemID) == true)
        {
            return true;
        }

        ZVCPopupItemLack.OpenAfterAdOffer(itemID, count);
        return false;
    }

    /// <summary>The first four battles have no deck to choose.</summary>
    bool StartPrologue()
    {
        if (m_DungeonTempletBase is not { m_DungeonID: >= ZVMMain.DID_TUTORIAL_1 and <= ZVMMain.DID_TUTORIAL_4 and var id } dungeon)
        {
            return false;
        }

        var stageID = FirstPrologueStageID + id - ZVMMain.DID_TUTORIAL_1;
        ZVCUtil.PlayOpeningCutscene(
            dungeon,
            m_StageTemplet,
            () => ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(new ZVMEventDeckData(), stageID, 0, id, 0, false, 1, 0)
        );
        return true;
    }

    void UI_DUNGEON_START_CLICK(ZVMDeckIndex selectedDeckIndex)
    {
        if (IsLeaving || User is not { } user || ZVCUIDeckViewer.LoadedInstance is not { } squads)
        {
            return;
        }

        m_SelectedDeckIndex = selectedDeckIndex;
        if (ZVCUtil.ProcessDeckErrorMsg(ZVMMain.IsValidDeck(user.m_ArmyData, selectedDeckIndex)))
        {
            (m_LastMultiplyRewardCount, m_bOperationSkip) = (squads.GetCurrMultiplyRewardCount(), squads.GetOperationSkipState());
            OnClickStartCommomProcess(eventDeck: null, m_StageTemplet);
        }
    }

    void OnEventDeckConfirm(ZVMStageTemplet? stage, ZVMDungeonTempletBase? dungeon, ZVMEventDeckData eventDeckData)
    {
        if (IsLeaving && ZVCUIPrepareEventDeck.IsInstanceOpen)
        {
            return;
        }

        var (deck, screen) = (eventDeckData.DeepCopy(), ZVCUIPrepareEventDeck.OpenedInstance);
        (m_SelectedEventDeck, isStarting) = (deck, false);
        (m_LastMultiplyRewardCount, m_bOperationSkip) = (
            screen?.GetCurrMultiplyRewardCount() ?? 1,
            screen?.GetOperationSkipState() ?? false
        );
        switch (m_deckContents)
        {
            case DeckContents.NORMAL or DeckContents.PHASE:
                OnClickStartCommomProcess(deck, stage);
                break;
            case DeckContents.SHADOW_PALACE when dungeon is not null:
                OnClickStartShadowPalace(deck, dungeon);
                break;
            case DeckContents.FIERCE_BATTLE_SUPPORT when dungeon is not null:
                ConfirmFierceBattle(deck, dungeon);
                break;
            case DeckContents.GUILD_COOP when dungeon is not null:
                OnClickGuildCoop(deck, dungeon);
                break;
        }
    }

    /// <param name="eventDeck">None: the selected squad.</param>
    void OnClickStartCommomProcess(ZVMEventDeckData? eventDeck, ZVMStageTemplet? stage)
    {
        if (stage is null || !CheckPlayCount(stage))
        {
            return;
        }

        if (!CanPay(stage.m_StageReqItemID, stage.EntryCost() * m_LastMultiplyRewardCount) || !CanPayExtra() || !HasRoomForLoot())
        {
            return;
        }

        if (m_bOperationSkip && stage.DungeonTempletBase is { } dungeon)
        {
            Skip(eventDeck, dungeon);
            return;
        }

        isStarting = true;
        ZVCUtil.PlayOpeningCutscene(stage.CutsceneBefore, stage, () => RequestBattle(eventDeck, stage));
    }

    bool CanPayExtra()
    {
        if (m_bOperationSkip)
        {
            return CanPay(ZVMCommonConst.SkipCostMiscItemId, ZVMCommonConst.SkipCostMiscItemCount * m_LastMultiplyRewardCount);
        }

        return m_LastMultiplyRewardCount < 2
            || ZVMRewardMultiplyTemplet.GetCostItem(ZVMRewardMultiplyTemplet.ScopeType.General) is not { } cost
            || CanPay(cost.MiscItemId, cost.MiscItemCount * (m_LastMultiplyRewardCount - 1));
    }

    void Skip(ZVMEventDeckData? eventDeck, ZVMDungeonTempletBase dungeon)
    {
        if (User is not { } user || !user.CheckDungeonClear(dungeon.m_DungeonID))
        {
            Prompts.Tell("SI_DP_UNLOCK_CONDITION_REQUIRE_DESC_SURT_CLEAR_STAGE");
            return;
        }

        IEnumerable<long>? units = eventDeck?.m_dicUnit.Values;
        units ??= user.m_ArmyData.GetDeckData(m_SelectedDeckIndex)?.m_listDeckUnitUID ?? [];
        ZVCPacketSender.Send_ZVMPacket_DUNGEON_SKIP_REQ(
            dungeon.m_DungeonID,
            [.. units.Where(static uid => uid != 0)],
            m_LastMultiplyRewardCount
        );
    }

    void RequestBattle(ZVMEventDeckData? eventDeck, ZVMStageTemplet stage)
    {
        var (dungeonID, times) = (stage.DungeonTempletBase?.m_DungeonID ?? 0, m_LastMultiplyRewardCount);
        var bossID = m_deckContents == DeckContents.FIERCE_BATTLE_SUPPORT ? Fierce?.CurBossID ?? 0 : 0;
        switch (stage.m_STAGE_TYPE, eventDeck)
        {
            case (STAGE_TYPE.ST_PHASE, { } deck):
                ZVCPacketSender.Send_ZVMPacket_PHASE_START_REQ(stage.Key, deck);
                break;
            case (STAGE_TYPE.ST_PHASE, null):
                ZVCPacketSender.Send_ZVMPacket_PHASE_START_REQ(stage.Key, m_SelectedDeckIndex);
                break;
            case (_, { } deck):
                ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(deck, stage.Key, 0, dungeonID, 0, false, times, bossID);
                break;
            default:
                ZVCPacketSender.Send_ZVMPacket_GAME_LOAD_REQ(
                    m_SelectedDeckIndex.m_iIndex,
                    stage.Key,
                    0,
                    dungeonID,
                    0,
                    false,
                    times,
                    bossID
                );
                break;
        }
    }
}
