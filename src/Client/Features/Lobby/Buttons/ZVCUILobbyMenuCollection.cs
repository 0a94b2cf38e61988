/*
 * Shows the share of the collection that the player has, as a percentage and a bar, with a dot for
 * a waiting reward. ContentsUpdate counts the share anew and stores it; PlayAnimation only draws
 * the stored value, so it can be replayed when the tab comes to the front without counting again.
 */
namespace Veltrane.Client;

/// <summary>How much of all there is to collect the player has seen.</summary>
public sealed class ZVCUILobbyMenuCollection : ZVCUILobbyMenuButtonBase
{
    /// <summary>
    /// A fraction from 0 to 1, not a percentage; PercentString multiplies it by 100.
    /// </summary>
    float m_fPercent;

    public ZVCUIComStateButton? m_csbtnMenu;
    public Label? m_ZVM_UI_LOBBY_RIGHT_MENU_2_ALBUM_COUNT;
    public Image? m_imgProgress;
    public SceneObject? m_ZVM_UI_LOBBY_RIGHT_MENU_2_ALBUM_Reddot;

    /// <summary>
    /// Rounds down, so that 100% appears only for a full collection: 0.999 reads 99%.
    /// </summary>
    string PercentString => $"{MathF.Floor(m_fPercent * 100)}%";

    public void Init() => ZVCUtil.SetBindFunction(m_csbtnMenu, static () => ZVCScenManager.GoTo(ZVM_SCEN_ID.NSI_COLLECTION, force: true));

    public override void PlayAnimation(bool bActive)
    {
        CountingLabel.Show(m_ZVM_UI_LOBBY_RIGHT_MENU_2_ALBUM_COUNT, PercentString, m_imgProgress, m_fPercent, bActive);
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        if (userData is not null)
        {
            m_fPercent = GetRate(userData);
            // A refresh sets the value at once; the roll is left to the call that comes with the
            // tab.
            PlayAnimation(bActive: false);
        }

        // Checked without user data too, while the share then keeps its last value.
        var hasReward = ZVCAlarmManager.CheckCollectionNotify(userData);
        ZVCUtil.SetGameobjectActive(m_ZVM_UI_LOBBY_RIGHT_MENU_2_ALBUM_Reddot, hasReward);
        SetNotify(hasReward);
    }

    /// <summary>Units, complete teams and stories weigh the same, and count as they do in the collection itself.</summary>
    static float GetRate(ZVMUserData user)
    {
        ZVCCollectionManager.Init();
        // The same two sums go by reference through each count below, so a new category only has
        // to pass them on.
        var (collected, total) = (0, 0);
        ZVCUICollectionTeamUp.UpdateTeamUpList(ref collected, ref total, user.m_ArmyData, getTeamUpList: false, out _);
        ZVCUICollectionUnitList.UpdateCollectionUnitList(ref collected, ref total, ZVM_UNIT_TYPE.NUT_NORMAL, getUnitDataList: false);
        ZVCUICollectionUnitList.UpdateCollectionUnitList(ref collected, ref total, ZVM_UNIT_TYPE.NUT_SHIP, getUnitDataList: false);
        // While operators are hidden or inactive they stay out of the total as well, or the player
        // could not reach 100%.
        if (!ZVCOperatorUtil.IsHide() && ZVCOperatorUtil.IsActive())
        {
            ZVCUICollectionOperatorList.UpdateCollectionUnitList(ref collected, ref total, createOperatorDataList: false);
        }

        foreach (var episode in ZVCUICollectionStory.ListEpisodes())
        {
            ZVCUICollectionStory.Count(episode, ref collected, ref total);
        }

        // 45 of 180 gives 0.25. An empty total gives 0 instead of a division by zero, and the
        // clamp keeps the bar within its range.
        return total == 0 ? 0 : Math.Clamp((float)collected / total, 0, 1);
    }
}
