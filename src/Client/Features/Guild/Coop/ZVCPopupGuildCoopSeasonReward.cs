using static Veltrane.Client.ZVCUISeasonPointSlot;

namespace Veltrane.Client;

/// <summary>What the season pays for points and for fights, each along a way of its own. The steps are taken one after the other.</summary>
[ScreenLayout("AB_UI_ZVM_UI_CONSORTIUM_COOP", "ZVM_UI_POPUP_CONSORTIUM_COOP_REWARD", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupGuildCoopSeasonReward : Popup<ZVCPopupGuildCoopSeasonReward>
{
    List<GuildSeasonRewardTemplet> steps = [];
    GuildSeasonTemplet? m_GuildSeasonTemplet;
    GuildDungeonRewardCategory m_CurCategory;
    Action? m_dOnClose;

    public Label m_lbTitle = null!;
    public ZVCUIComStateButton m_btnClose = null!;
    public ZVCUIComToggle m_tglDamagePoint = null!;
    public ZVCUIComToggle m_tglBattleCount = null!;
    public SceneObject m_objKillPointRedDot = null!;
    public SceneObject m_objDungeonTryRedDot = null!;
    public ZVCUISlotProfile m_slotProfile = null!;
    public ZVCUISeasonPoint m_way = null!;

    public void Open(Action? onClose)
    {
        m_dOnClose = onClose;
        m_GuildSeasonTemplet = GuildSeasonTemplet.Find(ZVCGuildCoopManager.m_SeasonId);
        var all = GuildDungeonTempletManager.GetSeasonRewardList(m_GuildSeasonTemplet?.SeasonRewardGroup ?? 0);
        if (m_GuildSeasonTemplet is null || all is null)
        {
            Object.Hide();
            return;
        }

        steps = all;
        m_tglDamagePoint.Select(bSelect: true, bForce: true);
        // Whoever has left the guild still collects.
        var ownPage = ZVCScenManager.GetScenManager()?.Get_ZVC_SCEN_FRIEND()?.m_UserProfileData;
        if ((ZVCGuildManager.Me?.commonProfile ?? ownPage?.commonProfile) is { } profile)
        {
            m_slotProfile.SetProfiledata(profile, null);
        }

        m_lbTitle.Text = ZVCStringTable.GetString(m_GuildSeasonTemplet.SeasonName);
        Show(GuildDungeonRewardCategory.RANK);
        UIOpened();
    }

    public void RefreshUI()
    {
        ShowDots();
        m_way.Refresh((int)ZVCGuildCoopManager.GetMyPoint(m_CurCategory), ZVCGuildCoopManager.GetLastReceivedPoint(m_CurCategory));
    }

    public override void UnHide()
    {
        base.UnHide();
        RefreshUI();
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        m_dOnClose?.Invoke();
    }

    protected override void InitUI()
    {
        Bind(m_btnClose, Close);
        m_slotProfile.Init();
        m_way.Init();
        ZVCUtil.SetToggleValueChangedDelegate(m_tglDamagePoint, isOn => OnToggle(isOn, GuildDungeonRewardCategory.RANK));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglBattleCount, isOn => OnToggle(isOn, GuildDungeonRewardCategory.DUNGEON_TRY));
    }

    void OnToggle(bool isOn, GuildDungeonRewardCategory category)
    {
        if (isOn && IsOpen)
        {
            Show(category);
        }
    }

    void Show(GuildDungeonRewardCategory category)
    {
        m_CurCategory = category;
        ShowDots();
        m_way.Open(
            [
                SeasonPointSlotData.MakeEmptyData(),
                .. steps.Where(step => step.RewardCategory == category).Select(SeasonPointSlotData.MakeSeasonPointSlotData),
            ],
            ZVCStringTable.GetString(
                category == GuildDungeonRewardCategory.RANK
                    ? "SI_PF_CONSORTIUM_DUNGEON_MENU_SEASON_REWARD_KILL_SCORE_STATUS"
                    : "SI_PF_CONSORTIUM_DUNGEON_MENU_SEASON_REWARD_PARTICIPATION_SCORE_STATUS"
            ),
            (int)ZVCGuildCoopManager.GetMyPoint(category),
            ZVCGuildCoopManager.GetLastReceivedPoint(category),
            ZVMIntervalTemplet.Find(m_GuildSeasonTemplet!.SeasonDateStrId)!,
            _ => ClaimNext()
        );
    }

    void ShowDots()
    {
        m_objKillPointRedDot.SetActive(ZVCGuildCoopManager.CheckSeasonRewardEnable(GuildDungeonRewardCategory.RANK));
        m_objDungeonTryRedDot.SetActive(ZVCGuildCoopManager.CheckSeasonRewardEnable(GuildDungeonRewardCategory.DUNGEON_TRY));
    }

    /// <summary>Claims the next step, whichever was clicked.</summary>
    void ClaimNext()
    {
        var received = ZVCGuildCoopManager.GetLastReceivedPoint(m_CurCategory);
        if (steps.Find(step => step.RewardCategory == m_CurCategory && step.RewardCountValue > received) is { } next)
        {
            ZVCPacketSender.Send_ZVMPacket_GUILD_DUNGEON_SEASON_REWARD_REQ(next.RewardCategory, next.RewardCountValue);
        }
        else
        {
            Log.Error("GuildSeasonRewardTemplet is null - ");
        }
    }
}
