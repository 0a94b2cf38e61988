/*
 * Shows the beginner's guide, one chapter per tab. ChooseTab picks the chapter to open with, and
 * SetUIByTab draws its banner and leaves the missions to ShowChain, which the base class shares
 * with the growth chains.
 */
using static Veltrane.Model.ZVMMissionManager;

namespace Veltrane.Client;

/// <summary>The beginner's guide: chapters of missions that are worked through in their order.</summary>
[ScreenLayout("ab_ui_zvm_ui_mission_guide", "ZVM_UI_MISSION_GUIDE", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIMissionGuide : MissionScreen<ZVCUIMissionGuide>
{
    public Image m_BannerImg = null!;
    public Label m_lbBannerTitle = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_MISSION");

    protected override List<ZVMMissionTabTemplet> RefreshTabTempletList(ZVMUserData user) => MissionLists.GuideTabs(user);

    /// <summary>The first whose last reward waits, else the first that is not finished.</summary>
    protected override int ChooseTab()
    {
        // Two passes over the tabs, so a waiting reward wins over order: with chapter 1 done, 2
        // under way and 3 ready to claim, 3 is chosen. Chapters whose closing mission has no
        // templet are skipped in both. When all are finished the first tab is taken.
        var chosen = First(static state => state.IsMissionCanClear) ?? First(static state => !state.IsMissionCompleted);
        if ((chosen ?? m_lstMissionTabTemplet.FirstOrDefault()) is { } tab)
        {
            return tab.m_tabID;
        }

        Log.Error("ZVCUIMissionGuide::ResetMissionTabData - tab data is zero");
        return 0;

        ZVMMissionTabTemplet? First(Func<MissionStateData, bool> wanted) =>
            m_lstMissionTabTemplet.Find(each =>
                GetMissionTemplet(each.m_completeMissionID) is { } last && wanted(GetMissionStateData(last))
            );
    }

    protected override void SetUIByTab(ZVMMissionTabTemplet tab, ZVMUserData user)
    {
        SetImageSprite(m_BannerImg, MissionSprites.Get(tab.m_MissionBannerImage, "UI_MISSION_GUIDE_BANNER"), bDisableIfSpriteNull: true);
        m_lbBannerTitle.Text = tab.GetDesc();
        ShowChain();
    }
}
