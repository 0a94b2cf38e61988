/*
 * Shows one battle of a palace as a cell of a scrolling list. Init binds the button once, and
 * SetData then fills the cell each time it is given a battle. Whether the battle is cleared,
 * current or locked follows from comparing its order with the current order. Rewards are gathered
 * as a list of actions, each of which fills one reward slot, so that fixed amounts, single items
 * and drawn kinds can share one row.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

/// <summary>A battle of the palace: who waits there, the player's best time, and what it pays.</summary>
public sealed class ZVCUIShadowBattleSlot : Component
{
    /// <summary>
    /// Kept between calls of SetData, so that ShowCopies works on the same list of slots each time.
    /// </summary>
    readonly List<ZVCUISlot> m_lstRewardSlot = [];
    OnTouchBattle? dOnTouchBattle;
    ZVMShadowBattleTemplet? m_templet;

    public Label m_txtNumber = null!;
    public Label m_txtBestTime = null!;
    public Label m_txtEnemyName = null!;
    public Label m_txtEnemyLv = null!;
    public Label m_txtClearName = null!;
    public Label m_txtClearTime = null!;
    public Image m_imgEnemy = null!;
    public SceneObject m_objBoss = null!;
    public SceneObject m_objClear = null!;
    public SceneObject m_objCurrent = null!;
    public SceneObject m_objLock = null!;
    public SceneObject m_objButtonEnable = null!;
    public SceneObject m_objButtonDisable = null!;
    public SceneObject m_trReward = null!;
    public ZVCUISlot m_pfbReward = null!;
    public ZVCUIComStateButton m_btnBattle = null!;

    public delegate void OnTouchBattle(ZVMShadowBattleTemplet battle);

    /// <summary>
    /// The handler reads the fields when it is pressed, not when it is bound, so a reused cell
    /// reports the battle it was last given.
    /// </summary>
    public void Init() =>
        ZVCUtil.SetBindFunction(
            m_btnBattle,
            () =>
            {
                if (m_templet is { } battle)
                {
                    dOnTouchBattle?.Invoke(battle);
                }
            }
        );

    /// <summary>
    /// The battle and the callback are stored first, since the button depends on them even if the
    /// method returns early.
    /// </summary>
    public void SetData(ZVMShadowBattleTemplet battle, ZVMPalaceDungeonData? record, int currentOrder, OnTouchBattle onTouchBattle)
    {
        (m_templet, dOnTouchBattle) = (battle, onTouchBattle);
        m_txtNumber.Text = $"{battle.BATTLE_ORDER:D2}";
        m_txtBestTime.Text = ShadowTexts.Time(record?.bestTime ?? 0);
        // Gold marks a time that really exists; a missing record and a best time of 0 both keep
        // the plain colour.
        m_txtBestTime.Color = record is { bestTime: > 0 } ? Palette.Gold : Palette.Text;
        // Name, level and rewards all come from the dungeon, so without it the cell is hidden and
        // nothing further is filled.
        if (ZVMDungeonManager.GetDungeonTempletBase(battle.DUNGEON_ID) is not { } dungeon)
        {
            Log.Error($"dungeonTempletBase  is null - battleTemplet.DUNGEON_ID : {battle.DUNGEON_ID}");
            Object.Hide();
            return;
        }

        var isBoss = battle.PALACE_BATTLE_TYPE == PALACE_BATTLE_TYPE.PBT_BOSS;
        m_txtEnemyName.Text = dungeon.GetDungeonName();
        m_txtEnemyLv.Text = ZVCStringTable.GetString(
            "SI_DP_SHADOW_PALACE_ENERMY_LEVEL",
            isBoss ? "DA1515" : "FCCE3E",
            dungeon.m_DungeonLevel
        );
        m_objBoss.SetActive(isBoss);
        ZVCUtil.SetImageSprite(
            m_imgEnemy,
            ZVCResourceUtility.GetOrLoadAssetResource<Sprite>("AB_UNIT_FACE_CARD", battle.PALACE_BATTLE_IMG, tryParseAssetName: true),
            bDisableIfSpriteNull: true
        );
        ShowState(battle.BATTLE_ORDER, currentOrder, record?.recentTime ?? 0);
        ShowRewards(dungeon);
    }

    /// <summary>
    /// Yields one action or none, so that an amount of 0 or less takes no place in the row when the
    /// result is spread into the list.
    /// </summary>
    static IEnumerable<Action<ZVCUISlot>> Fixed(int item, int count)
    {
        if (count > 0)
        {
            yield return slot => Show(slot, SlotData.MakeMiscItemData(item, count));
        }
    }

    static void Show(ZVCUISlot slot, SlotData data)
    {
        slot.SetData(data, bShowName: false, bShowNumber: true, bEnableLayoutElement: false, null);
        slot.SetOpenItemBoxOnClick();
    }

    /// <summary>
    /// With the current order at 2, order 1 shows as cleared with the disabled button, 2 as current
    /// and 3 as locked. Order 3 still has the enabled button; ZVCUIShadowBattle refuses the touch.
    /// </summary>
    void ShowState(int order, int currentOrder, int recentTime)
    {
        m_objLock.SetActive(order > currentOrder);
        m_objCurrent.SetActive(order == currentOrder);
        m_objClear.SetActive(order < currentOrder);
        m_objButtonDisable.SetActive(order < currentOrder);
        m_objButtonEnable.SetActive(order >= currentOrder);
        m_txtClearName.Text = ZVCStringTable.GetString("SI_DP_SHADOW_PALACE_ENERMY_CLEAR_TIME", order);
        m_txtClearTime.Text = ShadowTexts.Time(recentTime);
    }

    void ShowRewards(ZVMDungeonTempletBase dungeon)
    {
        // OfType drops groups that weren't found. The rest are split by size: a group with exactly
        // one entry can show that entry itself, while the others are shown by kind. A key without
        // groups gives an empty sequence.
        var groups = dungeon
            .m_listDungeonReward.Select(static one => ZVMRewardManager.GetRewardGroup(one.m_RewardGroupID))
            .OfType<ZVMRewardGroupTemplet>()
            .ToLookup(static group => group.List.Count == 1);
        // Distinct, so that a group listed twice by the dungeon is passed on to the reward kinds
        // once.
        List<int> drawn = [.. groups[false].Select(static group => group.GroupId).Distinct()];
        // The order of this list is the order of the row: fixed amounts, then single items, then
        // one slot for each kind found among the drawn groups.
        List<Action<ZVCUISlot>> rewards =
        [
            .. Fixed(ZVMMain.IMI_USER_EXP, dungeon.m_RewardUserEXP),
            .. Fixed(ZVMMain.IMI_CREDIT, dungeon.m_RewardCredit_Min),
            .. Fixed(ZVMMain.IMI_ZERODUZE, dungeon.m_RewardZeroduze_Min),
            .. Fixed(ZVMMain.IMI_INFORMATION, dungeon.m_RewardInformation_Min),
            .. groups[true].Select(static group => (Action<ZVCUISlot>)(slot => ShowOnly(slot, group.List[0]))),
            .. RewardKind.All.Where(kind => kind.IsIn(drawn)).Select(kind => (Action<ZVCUISlot>)(slot => kind.Show(slot, drawn))),
        ];
        foreach (var (slot, show) in m_lstRewardSlot.ShowCopies(rewards, m_pfbReward, m_trReward, static slot => slot.Init()))
        {
            show(slot);
        }

        // Shows the least quantity of the entry.
        static void ShowOnly(ZVCUISlot slot, ZVMRewardTemplet only) =>
            Show(slot, SlotData.MakeRewardTypeData(only.m_eRewardType, only.m_RewardID, only.m_Quantity_Min));
    }
}
