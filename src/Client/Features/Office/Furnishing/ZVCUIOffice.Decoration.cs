/*
 * Carries furnishing from the edit buttons to the server and back into the room. The replies about
 * furniture change m_currentRoom first, then m_OfficeBuilding, and end in Mode.Edit. The piece in
 * hand lives in m_OfficeBuilding and is read through Selected, while m_eMode decides whether Save
 * and Store treat it as new or as already placed. Adding, moving or storing a single piece asks
 * m_currentRoom before sending; finishes and storing everything are sent without that question.
 * LeaveAndEnterSelection needs m_eMode to be still the old mode, ShowDecoration needs it to be the
 * new one.
 */
using static Veltrane.Model.ZVM_ERROR_CODE;

namespace Veltrane.Client;

// Furnishing. Every change is asked of the server first, after the room itself has been asked; the room changes when the reply comes.
public sealed partial class ZVCUIOffice
{
    public SceneObject m_objEditMode = null!;
    public ZVCUIComStateButton m_csbtnEditInfo = null!;
    public ZVCUIComStateButton m_csbtnEditInvert = null!;
    public ZVCUIComStateButton m_csbtnEditStore = null!;
    public ZVCUIComStateButton m_csbtnEditStoreAll = null!;
    public ZVCUIComStateButton m_csbtnEditSave = null!;
    public ZVCUIComStateButton m_csbtnEditWarehouse = null!;
    public ZVCUIComStateButton m_csbtnEditClose = null!;
    public ZVCUIComStateButton m_csbtnEditCopyPreset = null!;
    public ZVCUIComOfficeEnvScore m_comEditEnvScore = null!;

    /// <summary>Tells of the piece in hand.</summary>
    public SceneObject m_objEditFurnitureRoot = null!;
    public Label m_lbEditFurnitureEnvScore = null!;
    public Label m_lbEditFurnitureName = null!;

    /// <summary>
    /// The working copy that dragging and turning change, so Save reads the place where the piece
    /// is now. Null unless the building holds both a record with a known row and the piece itself.
    /// </summary>
    ZVCOfficeFunitureData? Selected => m_OfficeBuilding.HasSelection ? m_OfficeBuilding.m_SelectedFunitureData : null;

    public void OnAddFurniture(int roomID, ZVMOfficeFurniture furniture)
    {
        if (roomID == RoomID && m_currentRoom is { } room)
        {
            // The reply brings the real uid. The piece in hand has only -1, so a second one is
            // built from this record, and the held one is dropped on leaving EditAdd.
            var record = new ZVCOfficeFunitureData(furniture);
            room.AddFuniture(record);
            SetLastFurniture(furniture.itemId);
            m_OfficeBuilding.AddFuniture(record, bUpdateFloorMap: true);
            ChangeMode(Mode.Edit);
        }
    }

    public void OnFurnitureMove(int roomID, ZVMOfficeFurniture furniture)
    {
        if (roomID == RoomID && m_currentRoom is { } room)
        {
            var record = new ZVCOfficeFunitureData(furniture);
            // Must come before ChangeMode: leaving EditMove calls CancelMoveFuniture, which puts
            // the piece where the room's record says. With the old record it would jump back.
            room.MoveFuniture(record.uid, record.eTarget, record.PosX, record.PosY, record.bInvert);
            m_OfficeBuilding.MoveFuniture(record);
            ChangeMode(Mode.Edit);
        }
    }

    public void OnRemoveFurniture(int roomID, long uid)
    {
        if (roomID == RoomID && m_currentRoom is { } room)
        {
            room.RemoveFuniture(uid);
            // Also before ChangeMode, so that CancelMoveFuniture no longer finds the piece by its
            // uid and does not put it back.
            m_OfficeBuilding.RemoveFuniture(uid);
            ChangeMode(Mode.Edit);
        }
    }

    public void OnRemoveAllFurnitures(int roomID)
    {
        if (roomID == RoomID && m_currentRoom is { } room)
        {
            room.ClearAllFunitures();
            m_OfficeBuilding.ClearAllFunitures();
            ChangeMode(Mode.Edit);
        }
    }

    /// <param name="id">Of the new floor, wall or view.</param>
    public void OnApplyDecoration(int id)
    {
        if (ZVMItemMiscTemplet.FindInterior(id) is not { } finish)
        {
            return;
        }

        if (m_currentRoom?.SetDecoration(finish.Id, finish.Target) is { } answer and not NEC_OK)
        {
            Log.Error($"{answer}");
        }

        m_OfficeBuilding.SetDecoration(finish);
        UpdateEnvScore();
    }

    void InitDecoration()
    {
        ZVCUtil.SetBindFunction(m_csbtnEditInfo, OnBtnEditInfo);
        ZVCUtil.SetBindFunction(m_csbtnEditInvert, OnBtnEditInvert);
        ZVCUtil.SetBindFunction(m_csbtnEditStore, OnBtnEditStore);
        ZVCUtil.SetBindFunction(m_csbtnEditStoreAll, OnBtnEditStoreAll);
        ZVCUtil.SetBindFunction(m_csbtnEditSave, OnBtnEditSave);
        ZVCUtil.SetBindFunction(m_csbtnEditWarehouse, OnBtnWarehouse);
        ZVCUtil.SetBindFunction(m_csbtnEditClose, OnBtnEditClose);
        ZVCUtil.SetBindFunction(m_csbtnEditCopyPreset, OnBtnEditCopyPreset);
        ZVCUtil.SetHotkey(m_csbtnEditInvert, HotkeyEventType.NextTab);
        ZVCUtil.SetHotkey(m_csbtnEditSave, HotkeyEventType.Confirm);
        // Hidden too while there is no user, since null == true is false.
        m_csbtnEditCopyPreset.Object.SetActive(User?.IsSuperUser() == true);
        InitLastFurniture();
        InitPresets();
    }

    /// <summary>What was in hand goes back, and what the new mode is about is taken in hand.</summary>
    /// <returns>The mode that the room allows.</returns>
    Mode LeaveAndEnterSelection(Mode mode, int ID, long uid)
    {
        // m_eMode is the mode being left, and the parameter the one being entered. A moved piece
        // belongs to the room and is put back; CancelMoveFuniture lets go of it before clearing,
        // so that it is not cleaned up.
        if (m_eMode == Mode.EditMove && m_OfficeBuilding.HasSelection)
        {
            m_OfficeBuilding.CancelMoveFuniture();
        }
        else if (m_eMode == Mode.EditAdd && m_OfficeBuilding.HasSelection)
        {
            // Close, Store and the reply to an add lead to Edit, where the new piece is dropped
            // silently. On the way to another mode the player is told that it was not saved.
            if (mode != Mode.Edit && Selected?.Templet is { } unsaved)
            {
                ZVCPopupMessageManager.AddPopupMessage(ZVCStringTable.GetString("SI_OFFICE_NOT_SAVED", unsaved.GetItemName()));
            }

            m_OfficeBuilding.ClearSelection();
        }

        var answer = mode switch
        {
            Mode.EditMove => m_OfficeBuilding.MoveFunitureMode(uid),
            Mode.EditAdd => m_OfficeBuilding.AddFunitureMode(ID),
            _ => NEC_OK,
        };
        if (answer == NEC_OK)
        {
            return mode;
        }

        // The former piece has been released by now, so Normal starts with empty hands.
        ZVCPopupOKCancel.OpenOKBox(answer);
        return Mode.Normal;
    }

    void ShowDecoration(Mode mode)
    {
        m_objEditMode.SetActive(IsEditing(mode));
        m_objPreviewMode.SetActive(mode == Mode.Preview);
        if (IsEditing(mode))
        {
            // Reads m_eMode and not the parameter, so the field must have been set before this
            // call.
            UpdateEditButtons();
            UpdateLastFurniture();
        }
    }

    void UpdateEditButtons()
    {
        var piece = m_eMode == Mode.Edit ? null : Selected;
        m_csbtnEditInfo.SetLock(piece is null);
        // Locked without a piece and for one that hangs on a wall; a piece for the floor or a tile
        // can be turned.
        m_csbtnEditInvert.SetLock(piece?.Templet is not { Target: not InteriorTarget.Wall });
        m_csbtnEditStore.SetLock(piece is null);
        m_csbtnEditSave.SetLock(piece is null);
        m_csbtnEditStoreAll.SetLock(false);
        UpdateSelectedFurnitureInfo(piece?.itemID ?? 0);
    }

    void UpdateSelectedFurnitureInfo(int furnitureID)
    {
        // An id without a row hides the panel, and the labels keep their old text.
        var row = ZVMOfficeInteriorTemplet.Find(furnitureID);
        m_objEditFurnitureRoot.SetActive(row is not null);
        if (row is not null)
        {
            m_lbEditFurnitureName.Text = row.GetItemName();
            m_lbEditFurnitureEnvScore.Text = $"{row.InteriorScore}";
        }
    }

    void OnBtnEditMode()
    {
        if (!IsVisiting)
        {
            ChangeMode(Mode.Edit);
        }
    }

    void OnBtnWarehouse()
    {
        if (!IsVisiting)
        {
            ZVCUIPopupOfficeInteriorSelect.Instance?.Open(OnFunitureAddSelected, OnThemePresetSelected);
        }
    }

    /// <summary>
    /// One step back at a time: from a piece in hand to Edit, from Edit to Normal.
    /// </summary>
    void OnBtnEditClose() => ChangeMode(m_eMode is Mode.EditAdd or Mode.EditMove ? Mode.Edit : Mode.Normal);

    void OnFunitureAddSelected(int id)
    {
        if (ZVMItemMiscTemplet.FindInterior(id) is not { } row)
        {
            return;
        }

        // Furniture is taken in hand and waits for Save; a finish is requested at once.
        if (row.InteriorCategory == InteriorCategory.FURNITURE)
        {
            ChangeMode(Mode.EditAdd, id);
        }
        else
        {
            TryApplyDecoration(row);
        }
    }

    void TryApplyDecoration(ZVMOfficeInteriorTemplet row)
    {
        // Each surface has its own request. A row with another target sends nothing.
        switch (row.Target)
        {
            case InteriorTarget.Floor:
                ZVCPacketSender.Send_ZVMPacket_OFFICE_SET_ROOM_FLOOR_REQ(RoomID, row.Id);
                break;
            case InteriorTarget.Wall:
                ZVCPacketSender.Send_ZVMPacket_OFFICE_SET_ROOM_WALL_REQ(RoomID, row.Id);
                break;
            case InteriorTarget.Background:
                ZVCPacketSender.Send_ZVMPacket_OFFICE_SET_ROOM_BACKGROUND_REQ(RoomID, row.Id);
                break;
        }
    }

    void OnBtnEditSave()
    {
        if (Selected is not { } piece)
        {
            return;
        }

        // The mode does not change here. The piece stays in hand until the reply comes, or for
        // another try after a refusal. A new piece is named by its item, a placed one by its uid.
        switch (m_eMode)
        {
            case Mode.EditMove:
                TryFurnitureMove(piece.uid, piece.eTarget, piece.PosX, piece.PosY, piece.bInvert);
                break;
            case Mode.EditAdd:
                TryFurnitureAdd(piece.itemID, piece.eTarget, piece.PosX, piece.PosY, piece.bInvert);
                break;
        }
    }

    void TryFurnitureAdd(int id, BuildingFloor target, int x, int y, bool bInvert)
    {
        Log.Info($"TryFurnitureAdd : {id} {target}({x},{y}) invert : {bInvert}");
        if (IsAllowed(m_currentRoom?.CanAddFuniture(new(-1, id, target, x, y, bInvert))))
        {
            // The cast goes by number, so BuildingFloor and OfficePlaneType must give each plane
            // the same value.
            ZVCPacketSender.Send_ZVMPacket_OFFICE_ADD_FURNITURE_REQ(RoomID, id, (OfficePlaneType)target, x, y, bInvert);
        }
    }

    void TryFurnitureMove(long uid, BuildingFloor target, int x, int y, bool bInvert)
    {
        Log.Info($"TryFunitureMove : {uid} {target}({x},{y}) invert : {bInvert}");
        if (IsAllowed(m_currentRoom?.CanMoveFuniture(uid, target, x, y, bInvert)))
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_UPDATE_FURNITURE_REQ(RoomID, uid, (OfficePlaneType)target, x, y, bInvert);
        }
    }

    /// <summary>Whether the room allows it. If not, tells why, and the piece stays in hand for another try.</summary>
    static bool IsAllowed(ZVM_ERROR_CODE? answer)
    {
        // Null means that there is no current room: nothing is said, and the result is still
        // false, so nothing is sent.
        if (answer is { } refusal and not NEC_OK)
        {
            Prompts.Say(refusal);
        }

        return answer == NEC_OK;
    }

    void OnBtnEditStore()
    {
        if (m_eMode == Mode.EditMove && Selected is { } piece)
        {
            TryRemoveFurniture(piece.uid);
        }
        else if (m_eMode == Mode.EditAdd)
        {
            // A new piece is not yet in the room, so there is nothing to ask of the server;
            // leaving EditAdd drops it.
            ChangeMode(Mode.Edit);
        }
    }

    void TryRemoveFurniture(long uid)
    {
        Log.Info($"TryFurnitureRemove : {uid}");
        if (m_currentRoom?.CanRemoveFurniture(uid) is { } refusal and not NEC_OK)
        {
            ZVCPopupOKCancel.OpenOKBox(refusal);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_REMOVE_FURNITURE_REQ(RoomID, uid);
        }
    }

    void OnBtnEditStoreAll() => Prompts.Ask("SI_OFFICE_CONFIRM_STORE_ALL", TryRemoveAllFurnitures);

    void TryRemoveAllFurnitures() => ZVCPacketSender.Send_ZVMPacket_OFFICE_CLEAR_ALL_FURNITURE_REQ(RoomID);

    void OnBtnEditInvert()
    {
        // The same condition as the lock in UpdateEditButtons; change both together.
        if (Selected?.Templet is { Target: not InteriorTarget.Wall })
        {
            m_OfficeBuilding.InvertSelection();
        }
    }

    void OnBtnEditInfo()
    {
        if (Selected is { } piece)
        {
            ZVCPopupItemBox.Instance?.OpenItemBox(piece.itemID);
        }
    }

    /// <summary>Copies the room as text, for those who make themes.</summary>
    void OnBtnEditCopyPreset()
    {
        if (m_currentRoom is { } room)
        {
            // The preset goes to the clipboard as Base64 text.
            App.SetClipboard(room.MakePresetFromRoom().ToBase64());
            Prompts.TellText("클립보드로 복사되었습니다");
        }
    }
}
