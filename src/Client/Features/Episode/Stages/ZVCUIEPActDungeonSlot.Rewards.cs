/*
 * Fills the part of a stage slot that shows entries, bonus, rewards and the price of opening.
 * SetData calls UpdateSubUI whenever the slot is given a stage. An icon handed null hides itself,
 * so a missing reward needs no branch here.
 */
using static Veltrane.Client.ZVCUISlot;

namespace Veltrane.Client;

// What a stage gives, how often, and what it costs to open.
public sealed partial class ZVCUIEPActDungeonSlot
{
    /// <summary>What a locked stage does not show.</summary>
    public List<SceneObject> m_objOpen = [];

    public SceneObject m_ZVM_UI_OPERATION_EPISODE_ENTER_LIMIT = null!;
    public Label EnterLimit_COUNT_TEXT = null!;
    public SceneObject m_ZVM_UI_OPERATION_EPISODE_LIST_MISSION_BLACK = null!;
    public SceneObject m_ZVM_UI_OPERATION_EPISODE_BONUS_REWARD_BONUS_TYPE = null!;
    public Image m_Img_ZVM_UI_OPERATION_EPISODE_BONUS_REWARD_BONUS_TYPE = null!;
    public StageRewardIcon m_ZVM_UI_OPERATION_EPISODE_BONUS_REWARD_MAIN_REWARD_SLOT = null!;
    public StageRewardIcon m_slotFirstReward = null!;
    public StageRewardIcon m_slotMedalClear = null!;
    public StageRewardIcon m_slotUnlockItem = null!;

    void UpdateSubUI(ZVMStageTemplet shown)
    {
        m_ZVM_UI_OPERATION_EPISODE_ENTER_LIMIT.SetActive(shown.EnterLimit > 0);
        // With one of three entries left this reads "(1/3)" in the normal colour, and at "(0/3)"
        // the colour changes. A limit of 0 hides the object above.
        EnterLimit_COUNT_TEXT.Text = $"({shown.EntriesLeft()}/{shown.EnterLimit})";
        EnterLimit_COUNT_TEXT.Color = shown.EntriesLeft() < 1 ? Palette.Harm : Palette.Text;
        // Having no entries left is not enough: IsUsedUp also wants the restores spent, so a stage
        // at "(0/3)" can stay uncovered.
        m_ZVM_UI_OPERATION_EPISODE_LIST_MISSION_BLACK.SetActive(IsUsedUp(shown));
        shown.ShowBonus(
            m_ZVM_UI_OPERATION_EPISODE_BONUS_REWARD_BONUS_TYPE,
            m_Img_ZVM_UI_OPERATION_EPISODE_BONUS_REWARD_BONUS_TYPE,
            big: true
        );

        m_ZVM_UI_OPERATION_EPISODE_BONUS_REWARD_MAIN_REWARD_SLOT.Show(MainReward.Of(shown), showsCount: false);
        m_slotFirstReward.Show(FirstClearData.Of(shown), isTaken: shown.IsCleared);
        m_slotMedalClear.Show(FirstAllClearData.Of(shown), isTaken: FirstAllClearData.IsTaken(shown));
        // The price shows only until the stage is unlocked; afterwards null hides the icon.
        m_slotUnlockItem.Show(
            shown.UnlockReqItem is { } price && !ZVMEpisodeMgr.IsUnlockedStage(shown)
                ? SlotData.MakeMiscItemData(price.ItemId, price.Count)
                : null
        );
    }
}
