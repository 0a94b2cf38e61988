namespace Veltrane.Client;

/// <summary>One person's case: who it is, and its stages, each bought open before it is played.</summary>
[ScreenLayout(ZVCUIEpisodeViewerVC.Bundle, "ZVM_UI_VELTRANE_CASE_NORMAL", ZVCUIManager.eUIBaseRect.UIFrontCommon)]
public sealed class ZVCUIVeltraneCaseNormal : SingleScreen<ZVCUIVeltraneCaseNormal>
{
    readonly List<ZVCUIVCNormalSlot> m_listItemSlot = [];
    ZVMActTemplet act = null!;

    public ZVCUIEpisodeActSlotVC m_ZVCUIEpisodeActSlotVC = null!;
    public IllustrationFrame m_ZVM_UI_VELTRANE_CASE_NORMAL_UNIT = null!;
    public ZVCUIVCNormalSlot m_pfbSlot = null!;
    public ScrollView m_ZVM_UI_VELTRANE_CASE_NORMAL_LIST_ScrollView = null!;

    public override string MenuName => ZVCStringTable.GetString("SI_DP_MENU_NAME_VC");

    public override IReadOnlyList<int> UpsideMenuShowResourceList => ZVMEpisodeMgr.GetEPTabLstID(EPISODE_CATEGORY.EC_VELTRANECASE);

    /// <summary>Buys a case's stage open, or enters one that is.</summary>
    public static void OnSelectedSlot(ZVMStageTemplet stage)
    {
        if (stage.UnlockReqItem is { } price && !ZVCUIVCNormalSlot.IsBought(stage))
        {
            if (Bill.Check((price.ItemId, price.Count)))
            {
                ZVCPacketSender.Send_ZVMPacket_VELTRANECASE_UNLOCK_REQ(ZVMEpisodeMgr.GetBattleID(stage));
            }
        }
        else if (Operations.Prepare(stage) is { } scene)
        {
            Operations.EpisodeScene.ReturnTo(stage);
            Operations.GoTo(scene);
        }
    }

    public void Open(ZVMActTemplet shown)
    {
        act = shown;
        UIOpened();
        m_ZVM_UI_VELTRANE_CASE_NORMAL_UNIT.Show(ZVCUIEpisodeActSlotVC.UnitOf(act)?.m_SpineIllustName ?? "");
        UpdateLeftslot();
        UpdateRightSlots(bSlotAni: true);
        ZVCTutorialManager.TutorialRequired(TutorialPoint.VeltraneCaseList);
    }

    public void UpdateLeftslot() => m_ZVCUIEpisodeActSlotVC.SetData(act);

    /// <param name="bSlotAni">The stages fade in one after another.</param>
    /// <param name="boughtDungeonID">The one that has just been bought shows it.</param>
    public void UpdateRightSlots(bool bSlotAni, int boughtDungeonID = -1)
    {
        var stages = act.Stages.Where(static stage => stage.m_StageBasicUnlockType == STAGE_BASIC_UNLOCK_TYPE.SBUT_LOCK).ToList();
        m_listItemSlot.ShowCopies(stages.Count, m_pfbSlot, m_ZVM_UI_VELTRANE_CASE_NORMAL_LIST_ScrollView.Content!);
        foreach (var (i, stage) in stages.Index())
        {
            m_listItemSlot[i].SetData(stage, boughtDungeonID);
            if (bSlotAni)
            {
                m_listItemSlot[i].SetAlphaAni(i);
            }
        }
    }

    /// <summary>For tutorials to point at: the list scrolls back to its top.</summary>
    public ZVCUIVCNormalSlot? GetItemByStageIdx(int stageIndex)
    {
        var found = m_listItemSlot.Find(slot => slot.Object.ActiveSelf && slot.StageIndex == stageIndex);
        if (found is not null)
        {
            m_ZVM_UI_VELTRANE_CASE_NORMAL_LIST_ScrollView.VerticalPosition = 1;
        }

        return found;
    }

    public override void CloseInternal()
    {
        m_ZVM_UI_VELTRANE_CASE_NORMAL_UNIT.Clear();
        base.CloseInternal();
    }

    protected override void InitUI() => ZVCUtil.SetScrollHotKey(m_ZVM_UI_VELTRANE_CASE_NORMAL_LIST_ScrollView, this);
}
