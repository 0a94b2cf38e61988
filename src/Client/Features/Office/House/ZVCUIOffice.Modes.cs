namespace Veltrane.Client;

// What one can do in the room now, and which buttons stand around it.
public sealed partial class ZVCUIOffice
{
    /// <param name="ID">The piece that is to be placed, for EditAdd.</param>
    /// <param name="uid">The piece that is to be moved, for EditMove.</param>
    public void ChangeMode(Mode mode, int ID = -1, long uid = -1)
    {
        m_eMode = mode = LeaveAndEnterSelection(mode, ID, uid);
        switch (mode)
        {
            case Mode.Edit or Mode.EditAdd or Mode.EditMove:
                m_uiOfficeUpsideMenu.SetState(ZVCUIOfficeUpsideMenu.MenuState.Decoration, m_currentRoomTemplet);
                break;
            case Mode.Facility:
                m_UIOfficeFacilityButtons.SetMode(m_currentRoomTemplet?.Type ?? ZVMOfficeRoomTemplet.RoomType.Dorm);
                m_uiOfficeUpsideMenu.SetState(ZVCUIOfficeUpsideMenu.MenuState.Facility, m_currentRoomTemplet);
                break;
            case Mode.Hide when m_currentRoom is null:
                break;
            default:
                UpdatePostState();
                m_uiOfficeUpsideMenu.SetState(ZVCUIOfficeUpsideMenu.MenuState.Room, m_currentRoomTemplet);
                break;
        }

        m_OfficeBuilding.SetEnableUnitTouch(!IsEditing(mode));
        m_OfficeBuilding.SetEnableUnitExtraUI(mode == Mode.Normal);
        ShowRoots(mode);
        UpdateEnvScore();
        UpdateUpsideMenu();
        PlayRoomMusic();
    }

    /// <summary>Comes back to what the room was before everything was hidden.</summary>
    public void HideUI(bool value) =>
        ChangeMode(
            value ? Mode.Hide
            : IsVisiting ? Mode.Visit
            : m_currentRoomTemplet is { IsFacility: true } ? Mode.Facility
            : Mode.Normal
        );

    static bool IsEditing(Mode mode) => mode is Mode.Edit or Mode.EditAdd or Mode.EditMove;

    void ShowRoots(Mode mode)
    {
        m_uiOfficeUpsideMenu.SetActive(mode is not (Mode.Hide or Mode.Preview));
        m_objHideMenu.SetActive(mode == Mode.Hide);
        m_csbtnHideMenu.Object.SetActive(mode is Mode.Normal or Mode.Visit or Mode.Facility);
        m_csbtnMinimap.Object.SetActive(mode is Mode.Normal or Mode.Visit or Mode.Facility);
        m_objNormalMode.SetActive(mode is Mode.Normal or Mode.Visit);
        m_objNormalButtons.SetActive(mode == Mode.Normal);
        m_objVisitButtons.SetActive(mode == Mode.Visit);
        m_csbtnParty.Object.SetActive(mode == Mode.Normal && ZVMOpenTagManager.IsOpened(PartyTag));
        m_csbtnParty.SetLock(m_currentRoom is { m_lstUnitUID.Count: 0 });
        m_UIOfficeFacilityButtons.Object.SetActive(mode == Mode.Facility);
        ShowDecoration(mode);
    }

    void OnSelectFuniture(int id, long uid)
    {
        switch (m_eMode)
        {
            case Mode.Normal or Mode.Facility or Mode.Hide:
                m_OfficeBuilding.TouchFurniture(uid);
                break;
            case Mode.Edit:
                ChangeMode(Mode.EditMove, id, uid);
                break;
        }
    }

    /// <summary>The last piece that brings music of its own, then the room's; else what plays goes on.</summary>
    void PlayRoomMusic()
    {
        var piece = m_currentRoom
            ?.m_dicFuniture.Values.Select(static piece => piece.Templet)
            .LastOrDefault(static row => row is { HasBGM: true });
        if (piece is not null)
        {
            Log.Info($"Playing BGM furniture music : from {piece.GetItemName()} : {piece.PlayBGM}");
            ZVCSoundManager.PlayMusic(piece.PlayBGM ?? "", bLoop: true, piece.GetBGMVolume, bForce: false, 0);
        }
        else if (m_currentRoomTemplet?.DefaultBGM is { Length: > 0 } music)
        {
            ZVCSoundManager.PlayMusic(music, bLoop: true, 1, bForce: false, 0);
        }
    }
}
