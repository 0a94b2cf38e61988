/*
 * Fills the panel of the chosen palace: names, difficulty, rewards, price and the boss. Init binds
 * the buttons once, and the owning screen calls SetData whenever the choice, the multiplier or the
 * prices change. The intro is a separate call, so that a mere change of price doesn't replay it.
 */
namespace Veltrane.Client;

/// <summary>What awaits the player in the chosen palace, and the way in.</summary>
public sealed class ZVCUIShadowPalaceInfo : Component
{
    readonly List<ZVCUISlot> m_lstRewardSlot = [];

    public Label m_txtNum = null!;
    public Label m_txtName = null!;
    public Label m_txtDesc = null!;
    public Label m_txtLv = null!;
    public Label m_txtBattleCnt = null!;
    public Label m_txtPower = null!;
    public SceneObject m_trReward = null!;
    public ZVCUISlot m_pfbReward = null!;

    /// <summary>Says when the palace opens.</summary>
    public SceneObject m_objDenied = null!;
    public Label m_txtDenied = null!;
    public SceneObject m_objLockBtn = null!;
    public Animator m_ani = null!;
    public ZVCUIComStateButton m_btnRank = null!;
    public ZVCUIComStateButton m_btnProgress = null!;
    public ZVCUIComResourceButton m_btnStart = null!;

    /// <summary>Whoever waits at the end.</summary>
    public ZVCUICharacterView? m_Boss;

    public void Init(Action onTouchStart, Action onTouchProgress, Action onTouchRank)
    {
        ZVCUtil.SetBindFunction(m_btnStart, onTouchStart);
        ZVCUtil.SetBindFunction(m_btnProgress, onTouchProgress);
        ZVCUtil.SetBindFunction(m_btnRank, onTouchRank);
        // Start and progress share one hotkey; SetData shows at most one of the two buttons at a
        // time.
        ZVCUtil.SetHotkey(m_btnStart, HotkeyEventType.Confirm);
        ZVCUtil.SetHotkey(m_btnProgress, HotkeyEventType.Confirm);
        m_ani.Play("ZVM_UI_SHADOW_INFO_INTRO_IDLE");
    }

    public void SetData(ZVMShadowPalaceTemplet palace, int multiply, bool isInProgress, bool isUnlocked)
    {
        m_txtNum.Text = ZVCStringTable.GetString("SI_DP_SHADOW_PALACE_NAME", palace.PALACE_NUM_UI);
        m_txtName.Text = palace.PalaceName;
        // Number and name are already set at this point. Without battles there is no last dungeon
        // to describe, so the rest of the panel keeps its former content.
        if (ZVMShadowPalaceManager.GetBattleTemplets(palace.PALACE_ID) is not { Count: > 0 } battles)
        {
            Log.Error($"ShadowBattleTemplet 찾을 수 없음 - palace#{palace.PALACE_NUM_UI}");
            return;
        }

        // The highest order decides, not the place in the table. It can't be null, as the list has
        // been checked for at least one battle. Level and boss both come from this dungeon.
        var last = battles.MaxBy(static battle => battle.BATTLE_ORDER)!.DUNGEON_ID;
        // Becomes an empty text if the dungeon has no template.
        m_txtLv.Text = $"{ZVMDungeonManager.GetDungeonTempletBase(last)?.m_DungeonLevel}";
        m_txtBattleCnt.Text = $"{battles.Count}";
        m_txtPower.Text = $"{palace.RECOMMEND_OPERATION_POWER:N0}";
        ShowRewards(palace.COMPLETE_REWARDS);
        // An open palace shows either the start or the progress button. A locked one shows
        // neither, but the lock and the condition for opening it, and its description stays empty.
        m_btnStart.Object.SetActive(isUnlocked && !isInProgress);
        m_btnProgress.Object.SetActive(isUnlocked && isInProgress);
        m_objDenied.SetActive(!isUnlocked);
        m_objLockBtn.SetActive(!isUnlocked);
        m_txtDenied.Text = isUnlocked ? "" : ZVCContentManager.MakeUnlockConditionString(palace.UnlockInfo, false);
        m_txtDesc.Text = isUnlocked ? palace.PalaceDesc : "";
        // The price follows the multiplier: 2 keys at a multiplier of 3 show as 6.
        m_btnStart.SetData(palace.STAGE_REQ_ITEM_ID, palace.STAGE_REQ_ITEM_COUNT * multiply);
        var boss = ZVMDungeonManager.GetDungeonTemplet(last)?.m_BossUnitStrID;
        m_Boss?.SetCharacterIllust(ZVMUnitManager.GetUnitTempletBase(boss ?? ""));
    }

    public void PlayIntroAni() => m_ani.Play("ZVM_UI_SHADOW_INFO_INTRO");

    void ShowRewards(List<ZVMRewardInfo> rewards)
    {
        // The slot list is a field, so each palace's rewards go through the same list of slots.
        foreach (var (slot, reward) in m_lstRewardSlot.ShowCopies(rewards, m_pfbReward, m_trReward, static slot => slot.Init()))
        {
            slot.SetData(ZVCUISlot.SlotData.MakePostItemData(reward));
            slot.SetOpenItemBoxOnClick();
        }
    }
}
