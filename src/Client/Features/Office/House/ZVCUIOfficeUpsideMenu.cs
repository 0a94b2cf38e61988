/*
 * Runs the bar across the top of the office: title, room name and position, dorm count, the host's
 * profile and the buttons. Init wires the buttons; after that SetState decides what shows in each
 * mode and fills the texts through SetTitleText and the Update methods. UpdateRoomIndex also
 * stores the list of opened room ids that the arrows step through, so MoveBy depends on it having
 * run. Texts come from the string table, figures from the current user's office data.
 */
namespace Veltrane.Client;

/// <summary>The top bar of the headquarters. In a room it also leads to the next one.</summary>
public sealed class ZVCUIOfficeUpsideMenu : Component
{
    MenuState m_eMenuState;
    /// <summary>
    /// Filled by UpdateRoomIndex alone. While it is empty MoveBy finds no index, and the arrows do
    /// nothing.
    /// </summary>
    List<int> m_dormIdList = [];

    public Label m_lbTitleName = null!;
    public ZVCUIComStateButton m_csbtnBack = null!;
    public ZVCUIComStateButton m_csbtnHome = null!;
    public ZVCUIComStateButton m_csbtnHelp = null!;
    public ZVCUIComStateButton m_csbtnMenu = null!;
    public SceneObject m_objMenuRedDot = null!;
    public SceneObject m_objRoomUnlocked = null!;
    public Label m_lbRoomUnlockCount = null!;
    public SceneObject m_objRoomMove = null!;
    public SceneObject m_RoomInfoBg = null!;
    public ZVCUIComStateButton m_csbtnLeftMove = null!;
    public ZVCUIComStateButton m_csbtnRightMove = null!;
    public Label m_lbRoomName = null!;
    public Label m_lbRoomCount = null!;

    /// <summary>Colour of the room's own number.</summary>
    public string m_strRoomCountColor = "";

    public SceneObject m_objProfileRoot = null!;
    public ZVCUISlotProfile m_profileSlot = null!;

    public enum MenuState
    {
        MinimapRoom,
        MinimapFacility,
        Room,
        Facility,
        Decoration,
    }

    /// <summary>
    /// Null while there is no current user, which is why its readers supply fallbacks such as 0 or
    /// an empty list.
    /// </summary>
    static ZVCOfficeData? Office => ZVCScenManager.CurrentUserData()?.OfficeData;

    public void Init()
    {
        ZVCUtil.SetButtonClickDelegate(m_csbtnBack, static () => ZVCUIManager.OnBackButton());
        ZVCUtil.SetButtonClickDelegate(m_csbtnHome, static () => ZVCScenManager.GetScenManager()?.ScenChangeFade(ZVM_SCEN_ID.NSI_HOME));
        ZVCUtil.SetButtonClickDelegate(m_csbtnHelp, OnBtnHelp);
        ZVCUtil.SetButtonClickDelegate(m_csbtnMenu, static () => ZVCPopupHamburgerMenu.instance?.OpenUI());
        ZVCUtil.SetHotkey(m_csbtnMenu, HotkeyEventType.HamburgerMenu);
        ZVCUtil.SetButtonClickDelegate(m_csbtnRightMove, OnBtnRightMove);
        ZVCUtil.SetButtonClickDelegate(m_csbtnLeftMove, () => MoveBy(-1));
        m_profileSlot.Init();
    }

    public void SetState(MenuState state, ZVMOfficeRoomTemplet? room)
    {
        m_eMenuState = state;
        m_objRoomUnlocked.SetActive(state == MenuState.MinimapRoom);
        m_objRoomMove.SetActive(state is MenuState.Room or MenuState.Decoration);
        m_csbtnMenu.Object.SetActive(state != MenuState.Decoration);
        switch (state)
        {
            case MenuState.MinimapRoom:
                SetTitleText(ZVCStringTable.GetString("SI_DP_OFFICE_MINIMAP"));
                UpdateMinimapRoomInfo();
                break;
            case MenuState.MinimapFacility:
                SetTitleText(ZVCStringTable.GetString("SI_DP_OFFICE_MINIMAP"));
                break;
            case MenuState.Room:
                SetTitleText(ZVCStringTable.GetString("SI_DP_OFFICE_DOMITORY"));
                UpdateRoomIndex(room);
                break;
            case MenuState.Facility:
                // No title is set here, because UpdateRoomInfo below writes the facility's name.
                // That way bypasses SetTitleText, so the profile has to be hidden by hand.
                m_objProfileRoot.Hide();
                break;
            case MenuState.Decoration:
                // Written directly, so no host's name can replace it. The room list and counter
                // stay as the Room state left them, and the arrows go on using them.
                m_lbTitleName.Text = ZVCStringTable.GetString("SI_DP_OFFICE_DECORATE");
                break;
        }

        // Comes after the switch because a facility puts its own name into the title, over
        // whatever a case has written.
        if (room is not null)
        {
            UpdateRoomInfo(room);
        }
    }

    /// <summary>During a visit the host's name stands there instead.</summary>
    public void SetTitleText(string title)
    {
        var isVisit = ZVCUIOfficeMapFront.Visiting;
        // Can be null even during a visit; the title is then formatted with an empty name and the
        // profile stays hidden.
        var host = isVisit ? Office?.GetFriendProfile() : null;
        m_csbtnHelp.Object.SetActive(!isVisit);
        m_objProfileRoot.SetActive(host is not null);
        m_lbTitleName.Text = isVisit ? ZVCStringTable.GetString("SI_DP_OFFICE_FRIEND_NICKNAME", host?.nickname ?? "") : title;
        if (host is not null)
        {
            m_profileSlot.SetProfiledata(host, null);
        }
    }

    public void UpdateMinimapRoomInfo() =>
        m_lbRoomUnlockCount.Text = ZVCStringTable.GetString(
            "SI_DP_OFFICE_OPENED_DORMS_COUNT",
            Office?.GetOpenedDormsCount() ?? 0,
            ZVMTempletContainer<ZVMOfficeRoomTemplet>.Values.Count(static room => !room.IsFacility)
        );

    public void UpdateRoomIndex(ZVMOfficeRoomTemplet? room)
    {
        m_dormIdList = Office?.GetOpenedRoomIdList() ?? [];
        // IndexOf counts from 0 and gives -1 for an id that is not listed, so adding 1 yields a
        // position or 0: the third of five opened rooms reads 3/5, an unlisted one 0/5, and no
        // room at all 0/0.
        var (number, count) = room is null ? (0, 0) : (m_dormIdList.IndexOf(room.ID) + 1, m_dormIdList.Count);
        m_lbRoomCount.Text = $"<color={m_strRoomCountColor}>{number}</color>/{count}";
    }

    public void UpdateRoomInfo(ZVMOfficeRoomTemplet? room)
    {
        if (room is { IsFacility: true })
        {
            m_lbTitleName.Text = ZVCStringTable.GetString(room.Name);
            return;
        }

        // The name stored for the room wins; where it is missing or empty, the templet's text
        // stands in.
        m_lbRoomName.Text =
            room is null ? ""
            : Office?.GetOfficeRoom(room.ID)?.name is { Length: > 0 } name ? name
            : ZVCStringTable.GetString(room.Name);
    }

    public void SetActive(bool value)
    {
        Object.SetActive(value);
        if (value)
        {
            SetRedDotNotify();
        }
    }

    public void SetRedDotNotify() => m_objMenuRedDot.SetActive(ZVCAlarmManager.CheckAllNotify(ZVCScenManager.CurrentUserData()));

    public void OnBtnRightMove() => MoveBy(1);

    /// <summary>Goes that many rooms further. After the last room comes the first.</summary>
    void MoveBy(int steps)
    {
        // The test for 0 or more stops a room that is not in the list, and with it the empty list,
        // so the remainder below never divides by zero.
        if (ZVCUIOffice.OpenedInstance is { } screen && m_dormIdList.IndexOf(screen.RoomID) is >= 0 and var at)
        {
            // The count is added because % keeps the sign in C#: from the first of 4 rooms, one
            // step left is (0 - 1 + 4) % 4 = 3, the last room. Without it the index would be -1.
            screen.MoveToRoom(m_dormIdList[(at + steps + m_dormIdList.Count) % m_dormIdList.Count]);
        }
    }

    void OnBtnHelp() =>
        ZVCUIPopUpGuide.Instance?.Open(
            m_eMenuState switch
            {
                MenuState.MinimapRoom or MenuState.MinimapFacility => "ARTICLE_OFFICE_INFO",
                MenuState.Facility => "ARTICLE_OFFICE_FACILITY",
                _ => "ARTICLE_OFFICE_DORMI",
            }
        );
}
