/*
 * Shows a kept preset or a theme in the room as a preview, then requests that the room be
 * furnished with it or puts the old furnishing back. Clicks in the preset list arrive at
 * OnSlotAction; Load goes on to SetPreview, while the other actions lead to a request or a
 * purchase. m_ePresetMode and m_currentPresetId together say what is previewed, because the id
 * alone does not tell a preset from a theme. TryApplyPreset sends its request without leaving the
 * preview; OnApplyPreset and CancelPreview lead back to editing.
 */
using static Veltrane.Client.ZVCUIPopupOfficePresetList;

namespace Veltrane.Client;

// Rooms that the player keeps, and themes: each is shown in the room before it is furnished so.
public sealed partial class ZVCUIOffice
{
    PresetMode m_ePresetMode;

    /// <summary>The id of the preset or theme that is shown; -1 for none.</summary>
    int m_currentPresetId = -1;

    public ZVCUIComStateButton m_csbtnPresetList = null!;
    public SceneObject m_objPreviewMode = null!;
    public ZVCUIComStateButton m_csbtnPreviewInteriorList = null!;
    public ZVCUIComStateButton m_csbtnPreviewOK = null!;
    public ZVCUIComStateButton m_csbtnPreviewCancel = null!;

    enum PresetMode
    {
        MyPreset,
        Theme,
    }

    public void OnApplyPreset(ZVMOfficeRoom? room)
    {
        // A room other than the one on display is ignored, and so is null; the mode then stays as
        // it was.
        if (room is not null && room.id == RoomID)
        {
            // CancelPreview later restores the building from m_currentRoom, so the applied
            // furnishing has to be stored here and not merely drawn.
            m_currentRoom = new(room);
            m_OfficeBuilding.SetRoomData(m_currentRoom, m_lstVisitor);
            ChangeMode(Mode.Edit);
        }
    }

    void InitPresets()
    {
        ZVCUtil.SetBindFunction(m_csbtnPresetList, OnBtnPresetList);
        ZVCUtil.SetBindFunction(m_csbtnPreviewOK, TryApplyPreset);
        ZVCUtil.SetBindFunction(m_csbtnPreviewCancel, CancelPreview);
        ZVCUtil.SetBindFunction(m_csbtnPreviewInteriorList, OnPresetInteriorList);
        ZVCUtil.SetHotkey(m_csbtnPreviewOK, HotkeyEventType.Confirm);
    }

    void OnBtnPresetList() => ZVCUIPopupOfficePresetList.Instance?.Open(RoomID, OnSlotAction);

    void OnSlotAction(ActionType type, int id, string? name)
    {
        switch (type)
        {
            case ActionType.Save:
                Prompts.AskForGood(
                    "SI_PF_OFFICE_DECO_MODE_PRESET_SAVE_DESC",
                    () => ZVCPacketSender.Send_ZVMPacket_OFFICE_PRESET_REGISTER_REQ(RoomID, id)
                );
                break;
            case ActionType.Load:
                SetPreview(PresetMode.MyPreset, User?.OfficeData.GetPreset(id));
                break;
            case ActionType.Clear:
                Prompts.AskForGood(
                    "SI_PF_OFFICE_DECO_MODE_PRESET_RESET_DESC",
                    () => ZVCPacketSender.Send_ZVMPacket_OFFICE_PRESET_RESET_REQ(id)
                );
                break;
            case ActionType.Rename:
                // Goes out without a prompt, unlike Save and Clear; a null name is sent as an
                // empty one.
                ZVCPacketSender.Send_ZVMPacket_OFFICE_PRESET_CHANGE_NAME_REQ(id, name ?? "");
                break;
            case ActionType.Add:
                OfferMorePresets();
                break;
        }
    }

    static void OfferMorePresets()
    {
        var limits = ZVMCommonConst.Office.PresetConst;
        ZVCPopupInventoryAdd.Instance?.Open(
            ZVCStringTable.GetString("SI_PF_OFFICE_DECO_MODE_PRESET_BUY_TOP_TEXT"),
            ZVCStringTable.GetString("SI_PF_OFFICE_DECO_MODE_PRESET_BUY_INFO_TEXT"),
            new(ZVM_INVENTORY_EXPAND_TYPE.NIET_NONE, 1, limits.MaxCount, User?.OfficeData.GetPresetCount() ?? 0),
            limits.ExpandCostValue,
            limits.ExpandCostItem?.Key ?? 0,
            ZVCPacketSender.Send_ZVMPacket_OFFICE_PRESET_ADD_REQ,
            showResource: true
        );
    }

    void SetPreview(PresetMode mode, ZVMOfficePreset? preset)
    {
        if (preset is null)
        {
            return;
        }

        (m_ePresetMode, m_currentPresetId) = (mode, preset.presetId);
        // The temporary furniture goes to the building alone; m_currentRoom keeps the real
        // furnishing for CancelPreview.
        m_OfficeBuilding.SetTempFurniture(preset);
        ChangeMode(Mode.Preview);
        ZVCUIManager.SetAsTopmost(this, bForce: true);
    }

    void OnThemePresetSelected(int id)
    {
        SetPreview(PresetMode.Theme, ZVMOfficeThemePresetTemplet.Find(id)?.OfficePreset);
        // SetPreview has just stored the presetId of the theme's inner preset; the theme's own id
        // replaces it, as TryApplyPreset and OnPresetInteriorList work with that one for themes.
        m_currentPresetId = id;
    }

    void TryApplyPreset()
    {
        if (m_ePresetMode == PresetMode.Theme)
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_PRESET_APPLY_THEMA_REQ(RoomID, m_currentPresetId);
        }
        else
        {
            ZVCPacketSender.Send_ZVMPacket_OFFICE_PRESET_APPLY_REQ(RoomID, m_currentPresetId);
        }
    }

    void CancelPreview()
    {
        m_OfficeBuilding.SetRoomData(m_currentRoom, m_lstVisitor);
        m_currentPresetId = -1;
        ChangeMode(Mode.Edit);
    }

    /// <summary>Lists what the preset is made of.</summary>
    void OnPresetInteriorList()
    {
        var shown =
            m_ePresetMode == PresetMode.Theme
                ? ZVMOfficeThemePresetTemplet.Find(m_currentPresetId)?.OfficePreset
                : User?.OfficeData.GetPreset(m_currentPresetId);
        if (shown is not { } preset)
        {
            return;
        }

        // Pieces with the itemIds 5, 5 and 7 give a count of 2 for 5 and 1 for 7.
        var counts = preset.furnitures.CountBy(static piece => piece.itemId).ToDictionary();
        foreach (var finish in (int[])[preset.floorInteriorId, preset.wallInteriorId, preset.backgroundId])
        {
            // A preset has one floor, one wall and one background, so the count is set and not
            // added up; an id that occurs twice among them still gives 1.
            counts[finish] = 1;
        }

        ZVCUIPopupOfficeInteriorSelect.Instance?.OpenForListView(counts);
    }
}
