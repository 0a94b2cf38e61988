using static Veltrane.Client.ZVCUnitSortSystem;

namespace Veltrane.Client;

/// <summary>Who lives in a room, and what it is called. Nothing reaches the server before the player confirms, but for the name.</summary>
[ScreenLayout("ab_ui_office", "AB_UI_POPUP_OFFICE_MEMBER_EDIT", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed partial class ZVCUIPopupOfficeMemberEdit : Popup<ZVCUIPopupOfficeMemberEdit>
{
    const string Intro = "AB_UI_POPUP_OFFICE_MEMBER_EDIT_INTRO";

    CellPool<ZVCUIOfficeMemberEditSlot> cells = null!;
    Action? m_dOnCloseMemberEdit;
    ZVMOfficeRoomTemplet? room;

    /// <summary>In the order in which they were chosen.</summary>
    List<long> m_unitAssignList = [];

    /// <summary>The room's name as the server has it.</summary>
    string m_strRoomName = "";

    public SceneObject m_popupContent = null!;
    public LoopingList m_loopScrollRect = null!;
    public ZVCUIOfficeMemberEditSlot m_pfbSlot = null!;
    public Label m_lbFloorName = null!;
    public InputField m_inputRoomNameInput = null!;
    public Label m_lbMemberCount = null!;
    public Animator m_animator = null!;
    public ZVCUIComOfficeEnvScore m_EnvScore = null!;
    public ZVCUIComToggle m_tglTabUnit = null!;
    public ZVCUIComToggle m_tglTabTrophy = null!;
    public ZVCUIComStateButton m_csbtnRoomNameChange = null!;
    public ZVCUIComStateButton m_csbtnDeselectAll = null!;
    public ZVCUIComStateButton m_csbtnAutoSelect = null!;
    public ZVCUIComStateButton m_csbtnFilter = null!;
    public SceneObject m_objFiltered = null!;
    public ZVCUIComStateButton m_csbtnConfirm = null!;
    public ZVCUIComStateButton m_csbtnClose = null!;
    public ZVCUIComToggle? m_tglFavorite;

    public override string MenuName => "사원 배치";

    /// <summary>In units of the layout: what it covers of the map.</summary>
    public float PopupWidth => m_popupContent.Size.X;

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    int MaxNameLength => ZVMCommonConst.Office.OfficeNamingLimit;

    int m_iRoomId => room?.ID ?? 0;

    ZVMOfficeRoom? Record => User?.OfficeData.GetOfficeRoom(m_iRoomId);

    public void Open(int roomId, Action? onCloseMemberEdit)
    {
        room = ZVMOfficeRoomTemplet.Find(roomId);
        m_dOnCloseMemberEdit = onCloseMemberEdit;
        m_unitAssignList = [.. Record?.unitUids ?? []];
        UpdateRoomName(Record?.name ?? "");
        m_lbFloorName.Text = room?.SectionTemplet is { } section ? ZVCUIOfficeMapFront.GetSectionName(section) : "";
        m_inputRoomNameInput.Placeholder?.Text = ZVCUIOfficeMapFront.GetDefaultRoomName(roomId);
        m_iTutorialUnitId = 0;
        m_unitListOption = MakeListOptions();
        m_tglFavorite?.Select(false, bForce: true);
        m_tglTabTrophy.Object.SetActive(User?.m_ArmyData.m_dicMyTrophy.Values.Any(FilterUnusableTrophy) == true);
        SelectUnitListType(UnitListType.Normal);
        ShowCount();
        m_EnvScore.UpdateEnvScore(Record);
        // Inside the room its own panel says so already.
        m_EnvScore.Object.SetActive(!ZVCUIOffice.IsInstanceOpen);
        if (IsOpen)
        {
            m_animator.Play(Intro);
        }
        else
        {
            Object.Show();
            UIOpened();
        }
    }

    public void UpdateRoomName(string roomName) => m_inputRoomNameInput.Text = m_strRoomName = roomName;

    public override void OnBackButton()
    {
        if (IsSameUnitAssined())
        {
            Close();
            return;
        }

        ZVCPopupOKCancel.OpenOKCancelBox(
            ZVCStringTable.GetString("SI_DP_NOTICE"),
            ZVCStringTable.GetString("SI_DP_OFFICE_ASSIGN_CANCEL"),
            OnBtnConfirm,
            Close,
            ZVCStringTable.GetString("SI_DP_SAVE"),
            ZVCStringTable.GetString("SI_PF_COMMON_CLOSE")
        );
    }

    public override void CloseInternal()
    {
        base.CloseInternal();
        (m_unitAssignList, m_unitSortSystem, m_strRoomName) = ([], null, "");
        var onClose = m_dOnCloseMemberEdit;
        m_dOnCloseMemberEdit = null;
        onClose?.Invoke();
    }

    protected override void InitUI()
    {
        cells = new(m_loopScrollRect, m_pfbSlot, FillCell);
        ZVCUtil.SetButtonClickDelegate(m_csbtnConfirm, OnBtnConfirm);
        ZVCUtil.SetHotkey(m_csbtnConfirm, HotkeyEventType.Confirm);
        ZVCUtil.SetButtonClickDelegate(m_csbtnClose, OnBackButton);
        ZVCUtil.SetButtonClickDelegate(m_csbtnRoomNameChange, OnBtnRoomName);
        ZVCUtil.SetButtonClickDelegate(m_csbtnAutoSelect, OnBtnAutoSelect);
        ZVCUtil.SetButtonClickDelegate(m_csbtnDeselectAll, () => Choose([]));
        ZVCUtil.SetButtonClickDelegate(m_csbtnFilter, OnBtnFilter);
        ZVCUtil.SetToggleValueChangedDelegate(m_tglFavorite, _ => OnSelectFilter(m_unitSortSystem?.FilterSet ?? []));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglTabUnit, on => SwitchTo(UnitListType.Normal, on));
        ZVCUtil.SetToggleValueChangedDelegate(m_tglTabTrophy, on => SwitchTo(UnitListType.Trophy, on));
        m_inputRoomNameInput.CharacterLimit = MaxNameLength;
        m_inputRoomNameInput.Validator = ZVCFilterManager.FilterEmojiInput;
        m_inputRoomNameInput.ValueChanged.Add(OnInputNameChanged);
        m_inputRoomNameInput.EditEnded.Add(OnInputRoomNameEnd);
    }

    void FillCell(ZVCUIOfficeMemberEditSlot cell, int index)
    {
        if (m_unitSortSystem?.SortedUnitList.ElementAtOrDefault(index) is { } unit)
        {
            cell.SetData(m_unitAssignList, unit, m_iRoomId, OnSelectUnit);
        }
    }

    void OnBtnRoomName()
    {
        if (!m_csbtnRoomNameChange.HasEnded(m_inputRoomNameInput))
        {
            m_inputRoomNameInput.Activate();
        }
    }

    void OnInputNameChanged(string text)
    {
        if (Cut(text) is var wanted && wanted != text)
        {
            m_inputRoomNameInput.Text = wanted;
        }
    }

    void OnInputRoomNameEnd(string text)
    {
        if (IsOpen && Cut(text) is var name && name != m_strRoomName)
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_SET_ROOM_NAME_REQ(m_iRoomId, name);
        }
    }

    string Cut(string text) =>
        ZVCFilterManager.CheckBadChat(text) is var clean && clean.Length > MaxNameLength ? clean[..MaxNameLength] : clean;
}
