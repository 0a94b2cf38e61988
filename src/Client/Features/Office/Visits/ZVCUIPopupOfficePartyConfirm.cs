namespace Veltrane.Client;

/// <summary>What a party costs, and what it does for those who live in the room.</summary>
[ScreenLayout("ab_ui_office", "AB_UI_POPUP_OFFICE_PARTY_READY", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCUIPopupOfficePartyConfirm : Popup<ZVCUIPopupOfficePartyConfirm>
{
    public delegate void OnComfirm(int roomID);

    OnComfirm? dOnComfirm;
    int m_roomID;

    public Label m_lbDesc = null!;
    public SceneObject m_objCount = null!;
    public Label m_lbCount = null!;
    public ZVCUIComResourceButton m_csbtnConfirm = null!;
    public ZVCUIComStateButton m_csbtnCancel = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public List<ZVCUISlot> m_lstSlotReward = [];

    public void Open(int roomID, OnComfirm onComfirm)
    {
        if (ZVCScenManager.CurrentUserData()?.OfficeData.GetOfficeRoom(roomID) is not { } room)
        {
            Log.Error("OfficeRoomData null!");
            return;
        }

        (m_roomID, dOnComfirm) = (roomID, onComfirm);
        SetRequiredResource();
        SetReward(room);
        UIOpened();
    }

    protected override void InitUI()
    {
        m_lstSlotReward.ForEach(static slot => slot.Init());
        Bind(m_csbtnConfirm, () => CloseThen(() => dOnComfirm?.Invoke(m_roomID)), HotkeyEventType.Confirm);
        Bind(m_csbtnCancel, Close);
        Bind(m_csbtnClose, Close);
    }

    void SetRequiredResource()
    {
        var invitation = ZVMCommonConst.Office.PartyUseItem;
        m_csbtnConfirm.OnShow(invitation is not null);
        m_objCount.SetActive(invitation is not null);
        if (invitation is null)
        {
            Log.Error("Party required item not set!");
            return;
        }

        m_csbtnConfirm.SetData(invitation.Key, 1);
        m_lbCount.Text = ZVCStringTable.GetString("SI_DP_TOOLTIP_QUANTITY_ONE_PARAM", Holdings.Count(invitation.Key));
    }

    void SetReward(ZVMOfficeRoom room)
    {
        var grade = ZVMOfficeGradeTemplet.Find(room.grade);
        if (grade is null)
        {
            Log.Error("GradeTemplet null!");
        }

        var name = room.name is { Length: > 0 } own ? own : ZVCUIOfficeMapFront.GetDefaultRoomName(room.id);
        m_lbDesc.Text = grade is null
            ? ""
            : ZVCStringTable.GetString("SI_PF_OFFICE_PARTY_0", name, grade.PartyRewardLoyalty / ZVMConst.Unit.LoyaltyPerPoint);
        foreach (var (place, slot) in m_lstSlotReward.Index())
        {
            slot.SetActive(place == 0 && grade is not null);
        }

        if (
            grade is not null
            && ZVCUISlot.SlotData.MakeRewardTypeData(grade.PartyRewardType, grade.PartyRewardId, grade.PartyRewardValueMin) is { } reward
        )
        {
            m_lstSlotReward.FirstOrDefault()?.SetData(reward, bShowName: false, bShowNumber: false, bEnableLayoutElement: false, null);
        }
    }
}
