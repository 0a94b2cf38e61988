using System.Globalization;

namespace Veltrane.Client;

/// <summary>How much of all there is to collect the player has seen.</summary>
public sealed class ZVCUILobbyMenuCollection : ZVCUILobbyMenuButtonBase
{
    float m_fPercent;

    public ZVCUIComStateButton? m_csbtnMenu;
    public Label? m_ZVM_UI_LOBBY_RIGHT_MENU_2_ALBUM_COUNT;
    public Image? m_imgProgress;
    public SceneObject? m_ZVM_UI_LOBBY_RIGHT_MENU_2_ALBUM_Reddot;

    string PercentString => string.Create(CultureInfo.InvariantCulture, $"{MathF.Floor(m_fPercent * 100)}%");

    public void Init() => ZVCUtil.SetBindFunction(m_csbtnMenu, static () => LobbyDoor.GoTo(ZVM_SCEN_ID.NSI_COLLECTION, force: true));

    public override void PlayAnimation(bool bActive)
    {
        ZVCUtil.SetLabelText(m_ZVM_UI_LOBBY_RIGHT_MENU_2_ALBUM_COUNT, PercentString);
        CountingLabel.Fill(m_imgProgress, m_fPercent, bActive);
    }

    protected override void ContentsUpdate(ZVMUserData? userData)
    {
        if (userData is not null)
        {
            m_fPercent = GetRate(userData);
            PlayAnimation(bActive: false);
        }

        var hasReward = ZVCAlarmManager.CheckCollectionNotify(userData);
        ZVCUtil.SetGameobjectActive(m_ZVM_UI_LOBBY_RIGHT_MENU_2_ALBUM_Reddot, hasReward);
        SetNotify(hasReward);
    }

    // TODO(ZVCUICollectionStory): count with the collection screens' own counters, so that both say the same
    /// <summary>Units, complete teams and stories weigh the same.</summary>
    static float GetRate(ZVMUserData user)
    {
        var army = user.m_ArmyData;
        var hasOperators = !ZVCOperatorUtil.IsHide() && ZVCOperatorUtil.IsActive();
        var units = ZVMCollectionUnitTemplet
            .EnableValues.Where(entry => !entry.m_bExclude && (hasOperators || entry.m_ZVM_UNIT_TYPE != ZVM_UNIT_TYPE.NUT_OPERATOR))
            .Select(static entry => entry.m_UnitID)
            .ToList();
        var teams = ZVMTempletContainer<ZVMCollectionTeamUpGroupTemplet>.Values;
        ZVCCollectionManager.Init();
        var stories = ZVCCollectionManager.GetStoryData();
        var collected =
            army.GetUnitCollectCount(units)
            + teams.Count(team => army.GetUnitCollectCount(team.UnitIDList) >= team.UnitIDList.Count)
            + stories.Values.Count(story => story.IsOpen(user));
        var total = units.Count + teams.Count + stories.Count;
        return total == 0 ? 0 : Math.Clamp((float)collected / total, 0, 1);
    }
}
