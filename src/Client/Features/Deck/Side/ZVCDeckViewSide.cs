/*
 * Runs the squad screen's right side: the start button with its cost, the choice of run count, and
 * the repeat and close buttons. Init stores the callbacks and binds the buttons, so it comes
 * before Open, which notes the mode and sets up everything that depends on it. SetEnableButtons
 * keeps the reason why the deck may not go, and OnBtnConfirm turns it into a message or calls the
 * screen back. The cost fields are set on opening, and both the button's price and the limit on
 * runs are worked out from them.
 */
using static Veltrane.Client.ZVCUIDeckViewer;
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

/// <summary>The squad screen's right side: who is selected, and the way on. It sends nothing, and calls the screen back.</summary>
public sealed partial class ZVCDeckViewSide : Component
{
    Action? dOnConfirm;
    Func<bool, bool>? dCheckMultiply;
    DeckViewerMode m_DeckViewerMode;
    ZVMDeckIndex m_SelectDeckIndex = new(ZVM_DECK_TYPE.NDT_NORMAL, 0);
    /// <summary>
    /// NEC_OK lets a click on the start button through; any other value is the reason that
    /// TellWhyNot shows.
    /// </summary>
    ZVM_ERROR_CODE m_eButtonDisableReason;
    int m_costItemID;
    int m_costItemCount;
    /// <summary>
    /// The most runs allowed by the option or by the stock of the cost item; RunTerms takes 0 as no
    /// limit from this side.
    /// </summary>
    int m_multiplyMax;

    public ZVCDeckViewSideUnitIllust m_Illust = null!;
    public StartButton m_Start = null!;
    public RunCountChoice m_Runs = null!;
    public ZVCUIComStateButton m_csbtnRepeat = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public Label m_lbSuccessRate = null!;
    public SceneObject m_objExtraMessage = null!;
    public Animator? m_LoadingAnimator;

    public bool OperationSkip => m_Runs.IsSkip;

    /// <summary>
    /// The modes in which a refusal can have its own message beside the button or as a popup
    /// message.
    /// </summary>
    bool m_bDisableButtonExtraMsg => m_DeckViewerMode is DeckViewerMode.WorldMapMissionDeckSelect or DeckViewerMode.WarfareBatch_Assault;

    public ZVCDeckViewSideUnitIllust GetDeckViewSideUnitIllust() => m_Illust;

    public int GetCurrMultiplyRewardCount() => m_Runs.Count;

    public void Init(
        Action<ZVMUnitData?> onUnitInfo,
        Action<ZVM_UNIT_TYPE, long> onUnitChange,
        Action<ZVMUnitData?> onLeaderChange,
        Action onConfirm,
        Action onClickCloseBtn,
        Func<bool, bool> checkMultiply
    )
    {
        (dOnConfirm, dCheckMultiply) = (onConfirm, checkMultiply);
        m_Illust.Init(onUnitInfo, onUnitChange, onLeaderChange, m_LoadingAnimator);
        ZVCUtil.SetBindFunction(m_Start.m_button, OnBtnConfirm);
        ZVCUtil.SetBindFunction(m_csbtnClose, onClickCloseBtn);
        ZVCUtil.SetBindFunction(m_csbtnRepeat, OnClickRepeatOperation);
        // The screen's own check comes first; if it refuses, the stage check, which asks for a
        // popup about what is lacking, is not run.
        m_Runs.Init(_ => dCheckMultiply(true) && IsCanStartZeroduzeDungeon(), RunTerms, UpdateAttackCost);
        InitBtn();
    }

    public void Open(DeckViewerOption sDeckViewerOption, bool bInit, bool bUseCost)
    {
        Object.Show();
        // Stored before anything else, because GetStageTemplet, used while the buttons are reset,
        // depends on it.
        m_DeckViewerMode = sDeckViewerOption.eDeckviewerMode;
        m_Illust.Open(m_DeckViewerMode, bInit);
        ResetUIByScen(sDeckViewerOption, bUseCost);
    }

    public void Close()
    {
        m_Illust.Close();
        Object.Hide();
    }

    public void ChangeDeckIndex(ZVMDeckIndex deckIdx) => m_SelectDeckIndex = deckIdx;

    public void CloseOperationSkip()
    {
        if (OperationSkip)
        {
            m_Runs.SwitchOff();
        }
    }

    /// <param name="errorCode">Why the deck may not go; a click then says so.</param>
    public void SetEnableButtons(ZVM_ERROR_CODE errorCode)
    {
        m_eButtonDisableReason = errorCode;
        m_Start.SetUsable(errorCode == NEC_OK);
        // Set on each call, so the message disappears again once the reason is a different one.
        m_objExtraMessage.SetActive(m_bDisableButtonExtraMsg && errorCode == NEC_FAIL_WARFARE_GAME_CANNOT_ASSAULT_POSITION);
    }

    public void SetSuccessRate(int number, bool bDeckReady) =>
        m_lbSuccessRate.Text = bDeckReady
            ? ZVCStringTable.GetString("SI_DP_DECK_SUCCESS_RATE_ONE_PARAM", number)
            : ZVCStringTable.GetString("SI_DP_DECK_CANNOT_START");

    public void SetMultiSelectedCount(int count, int maxCount)
    {
        // Other modes leave the button's note alone, because the count only has a meaning when
        // several decks are chosen.
        if (m_DeckViewerMode == DeckViewerMode.DeckMultiSelect)
        {
            m_Start.SetNote($"{count} / {maxCount}");
        }
    }

    public void UpdateCostUI(ZVMItemMiscData itemData)
    {
        // A change to an item that is not the current cost cannot alter the price or the limit.
        if (itemData.ItemID != m_costItemID)
        {
            return;
        }

        // The limit follows the stock only for a stage with battle skip and an EnterLimit below 1;
        // the check on the cost also prevents a division by zero.
        if (GetStageTemplet() is { m_bActiveBattleSkip: true, EnterLimit: < 1 } && m_costItemCount > 0)
        {
            // Whole runs that the stock pays for: 95 held at 30 each gives 3. The cap is applied
            // before the cast, so a huge stock cannot overflow the int.
            m_multiplyMax = (int)Math.Min(int.MaxValue, itemData.TotalCount / m_costItemCount);
        }

        UpdateAttackCost();
    }

    public void PlayLoadingAnim(string name)
    {
        if (m_LoadingAnimator is { Object.IsActive: true })
        {
            m_LoadingAnimator.Play(name);
        }
    }

    /// <summary>The text of the start button; null for a mode that has none.</summary>
    static string? StartTextOf(DeckViewerMode mode) =>
        mode switch
        {
            DeckViewerMode.PrepareBattle => "SI_DP_DECK_BUTTON_START",
            _ when IsDungeonAtkReadyScen(mode) => "SI_DP_DECK_BUTTON_START",
            DeckViewerMode.PvPBattleFindTarget => "SI_DP_DECK_BUTTON_PVP",
            DeckViewerMode.WorldMapMissionDeckSelect => "SI_WORLDMAP_SEND",
            DeckViewerMode.DeckSelect or DeckViewerMode.LeaguePvPMain or DeckViewerMode.PrepareLocalDeck => "SI_DP_DECK_BUTTON_OK",
            DeckViewerMode.WarfareBatch or DeckViewerMode.WarfareBatch_Assault => "SI_DP_DECK_BUTTON_BATCH",
            DeckViewerMode.WarfareRecovery => "SI_DP_WARFARE_RECOVERY",
            DeckViewerMode.DeckMultiSelect => "SI_DP_DECK_BUTTON_SELECT",
            DeckViewerMode.AsyncPvPBattleStart
            or DeckViewerMode.AsyncPvpDefenseDeck
            or DeckViewerMode.MainDeckSelect
            or DeckViewerMode.PrivatePvPReady => "SI_DP_DECK_BUTTON_ACTION",
            _ => null,
        };

    void ResetUIByScen(DeckViewerOption option, bool bUseCost)
    {
        var mode = option.eDeckviewerMode;
        // Within the pattern "or" binds more tightly than &&, so bUseCost is required for both
        // WarfareRecovery and PrepareLocalDeck, while the two dungeon modes need no flag. A count
        // below 1 sets all three cost fields to 0.
        var costs =
            mode is DeckViewerMode.PrepareDungeonBattle or DeckViewerMode.PrepareDungeonBattle_Daily
            || (bUseCost && mode is DeckViewerMode.WarfareRecovery or DeckViewerMode.PrepareLocalDeck);
        (m_costItemID, m_costItemCount, m_multiplyMax) =
            costs && option.CostItemCount >= 1 ? (option.CostItemID, option.CostItemCount, option.OperationMultiplyMax) : default;
        var text = StartTextOf(mode);
        m_Start.Object.SetActive(text is not null);
        // A restore cost that is due replaces the item and count chosen above, but not
        // m_multiplyMax. A stage is only found in modes that have a start text, so the button is
        // visible in this case.
        if (GetStageTemplet()?.DueRestoreCost() is { } restore)
        {
            (m_costItemID, m_costItemCount) = (restore.ItemId, (int)restore.Count);
            m_Start.SetText("SI_DP_WARFARE_GAME_HUD_OPERATION_RESTORE", restores: true);
        }
        else if (text is not null)
        {
            m_Start.SetText(text);
        }

        m_Runs.Offer(option.bUsableMultiply, option.bUsableOperationSkip);
        // Comes after the cost fields and the offer of runs, since the price is made from both.
        UpdateAttackCost();
        m_csbtnRepeat.Object.SetActive(option.bShowRepeatOperBtn || mode == DeckViewerMode.PrepareDungeonBattle_Daily);
        m_csbtnClose.Object.SetActive(IsRaidMode(mode));
        m_lbSuccessRate.Object.SetActive(mode == DeckViewerMode.WorldMapMissionDeckSelect);
        m_Illust.SetEnableControlLeaderBtn(!option.bNoUseLeaderBtn);
    }

    /// <summary>
    /// Null outside the modes that prepare a dungeon, and also when the scene or its stage is
    /// missing; callers take that as having no stage.
    /// </summary>
    ZVMStageTemplet? GetStageTemplet() =>
        IsDungeonAtkReadyScen(m_DeckViewerMode) ? ZVCScenManager.GetScenManager()?.Get_SCEN_DUNGEON_ATK_READY()?.GetStageTemplet() : null;

    bool IsCanStartZeroduzeDungeon() => ZVCUtil.IsCanStartZeroduzeStage(GetStageTemplet(), bCallLackPopup: true);

    RunCountChoice.Terms RunTerms()
    {
        // Without a stage, or without a number from it, the general maximum applies.
        var most = GetStageTemplet()?.EntriesLeft() ?? OperationCounter.MAX_COUNT_MULTIPLY_AND_SKIP;
        // The smaller limit wins: 5 entries left and stock for 3 runs gives 3, while an
        // m_multiplyMax of 0 leaves the 5.
        return new(m_costItemID, m_costItemCount, m_multiplyMax == 0 ? most : Math.Min(most, m_multiplyMax));
    }

    /// <summary>
    /// One factor is widened to long before multiplying, so 3,000,000 times 1,000 runs does not
    /// overflow.
    /// </summary>
    void UpdateAttackCost() => m_Start.SetCost(m_costItemID, (long)m_costItemCount * m_Runs.Count);

    void OnBtnConfirm()
    {
        // The reason is checked at the click, so a button shown as unusable can still explain
        // itself.
        if (m_eButtonDisableReason != NEC_OK)
        {
            TellWhyNot();
        }
        else if (
            m_DeckViewerMode is DeckViewerMode.PvPBattleFindTarget or DeckViewerMode.AsyncPvpDefenseDeck
            && ZVCUIDeckViewer.ZVMArmyData?.IsAllUnitsEquipedAllGears(m_SelectDeckIndex) == false
        )
        {
            // Reached only when the check really returned false; without army data the comparison
            // fails and the deck is confirmed at once. Here dOnConfirm waits for the answer to the
            // warning.
            Prompts.Warn("SI_PVP_POPUP_UNIT_NON_EQUIP", () => dOnConfirm?.Invoke());
        }
        else
        {
            dOnConfirm?.Invoke();
        }
    }

    void TellWhyNot()
    {
        // These two reasons go out as a popup message, and only in the two special modes;
        // everything else opens a box with an OK button.
        if (
            m_bDisableButtonExtraMsg
            && m_eButtonDisableReason
                is NEC_FAIL_WARFARE_GAME_CANNOT_ASSAULT_POSITION
                    or NEC_FAIL_WORLDMAP_MISSION_DECK_HAS_UNIT_FROM_ANOTHER_CITY
        )
        {
            ZVCPopupMessageManager.AddPopupMessage(m_eButtonDisableReason);
        }
        else
        {
            ZVCPopupOKCancel.OpenOKBox(m_eButtonDisableReason);
        }
    }

    void OnClickRepeatOperation()
    {
        // Skipping is switched off first, and stays off even if the stage check then refuses.
        m_Runs.SwitchOff();
        if (IsCanStartZeroduzeDungeon())
        {
            ZVCPopupRepeatOperation.OpenIfPossible();
        }
    }
}
