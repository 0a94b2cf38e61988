/*
 * Lets the player pick the unit or skin for the profile picture. OpenForUnit gathers the pictures,
 * Provide draws them, Choose remembers one, and OK hands its unit and skin ids to the caller. OK
 * does not close the popup; the handler for the server's answer does so on success.
 */
namespace Veltrane.Client;

/// <summary>Offers everybody whom the player has ever had, and the skins that he owns, for the picture that others see. The caller sends the choice.</summary>
[ScreenLayout("ab_ui_zvm_ui_popup_ok_cancel_box", "ZVM_UI_POPUP_IMAGE_CHANGE", ZVCUIManager.eUIBaseRect.UIFrontPopup)]
public sealed class ZVCPopupImageChange : Popup<ZVCPopupImageChange>
{
    List<Picture> m_lstSlotData = [];
    /// <summary>
    /// Null until the player clicks a picture, and reset at each opening.
    /// </summary>
    Picture? chosen;
    Action<int, int>? m_OnClickOK;

    public LoopingList m_PROFILE_IMAGE_CHANGE_ScrollView = null!;
    public ZVCUISlot m_pfbSlot = null!;
    public ZVCUIComStateButton m_ZVM_UI_POPUP_OK_BOX_OK = null!;
    public ZVCUIComStateButton m_btnClose = null!;

    /// <param name="SkinID">0 for the unit as it came.</param>
    /// <param name="IsOnlySkin">The player has never had its unit.</param>
    sealed record Picture(int UnitID, int SkinID, bool IsOnlySkin);

    /// <param name="onOK">Gets the unit and its skin.</param>
    public void OpenForUnit(Action<int, int> onOK)
    {
        if (ZVCScenManager.CurrentUserData() is not { } user)
        {
            return;
        }

        // Skins come before plain units. With nothing to offer the popup does not open, and a
        // choice kept from an earlier opening is left as it was.
        m_lstSlotData = [.. Skins(user), .. Units(user)];
        if (m_lstSlotData.Count == 0)
        {
            return;
        }

        (m_OnClickOK, chosen) = (onOK, null);
        UIOpened();
        m_PROFILE_IMAGE_CHANGE_ScrollView.TotalCount = m_lstSlotData.Count;
        m_PROFILE_IMAGE_CHANGE_ScrollView.JumpTo(0);
    }

    protected override void InitUI()
    {
        _ = new CellPool<ZVCUISlot>(m_PROFILE_IMAGE_CHANGE_ScrollView, m_pfbSlot, Provide, static slot => slot.Init());
        ZVCUtil.SetScrollHotKey(m_PROFILE_IMAGE_CHANGE_ScrollView, this);
        Bind(m_ZVM_UI_POPUP_OK_BOX_OK, OK, HotkeyEventType.Confirm);
        Bind(m_btnClose, Close);
    }

    /// <summary>By their unit, the finest first.</summary>
    static IEnumerable<Picture> Skins(ZVMUserData user)
    {
        // Holds the ids of units the player has had. A skin may belong to the base form of such a
        // unit, so the base ids are gathered as well.
        var met = user.m_ArmyData.m_illustrateUnit;
        var bases = met.Select(static id => ZVMUnitTempletBase.Find(id)?.m_BaseUnitID ?? 0).ToHashSet();
        // Ids without a skin templet come out null and are dropped by OfType. Skins whose unit is
        // unknown are dropped next, since there would be no unit to draw.
        return user
            .m_InventoryData.SkinIds.Select(static id => ZVMSkinManager.GetSkinTemplet(id))
            .OfType<ZVMSkinTemplet>()
            .Where(static skin => ZVMUnitTempletBase.Find(skin.m_SkinEquipUnitID) is not null)
            .OrderBy(static skin => skin.m_SkinEquipUnitID)
            .ThenByDescending(static skin => skin.m_SkinGrade)
            .ThenBy(static skin => skin.m_SkinID)
            .Select(skin =>
            {
                var unit = skin.m_SkinEquipUnitID;
                // True only if neither the unit nor a form based on it was met. If the player has
                // met 1002, whose m_BaseUnitID is 1001, a skin for 1001 counts as met.
                return new Picture(unit, skin.m_SkinID, !met.Contains(unit) && !bases.Contains(unit));
            });
    }

    /// <summary>
    /// Ordered by rising id. A unit must be of the normal type and also be a trophy or have an
    /// entry in the collection, so trophies pass without one.
    /// </summary>
    static IEnumerable<Picture> Units(ZVMUserData user) =>
        user
            .m_ArmyData.m_illustrateUnit.Order()
            .Where(static id =>
                ZVMUnitTempletBase.Find(id) is { m_ZVM_UNIT_TYPE: ZVM_UNIT_TYPE.NUT_NORMAL } unit
                && (unit.IsTrophy() || ZVCCollectionManager.GetUnitTemplet(id) is not null)
            )
            .Select(static id => new Picture(id, 0, IsOnlySkin: false));

    void Provide(ZVCUISlot slot, int index)
    {
        // Cells may be reused, so every state is set on each call, including the ones that switch
        // a mark off.
        var picture = m_lstSlotData[index];
        slot.SetUnitData(picture.UnitID, 0, picture.SkinID, false, false, false, (_, _) => Choose(picture));
        slot.SetShowArrowBGText(picture.IsOnlySkin);
        slot.SetArrowBGText(ZVCStringTable.GetString("SI_DP_PROFILE_REPRESENT_SKIN_ONLY_NO_UNIT"), Palette.HarmPanel);
        slot.SetDisable(picture.IsOnlySkin);
        // Records compare by value, so the match rests on unit, skin and flag and not on the same
        // object. While chosen is null no cell is marked.
        slot.SetSelected(picture == chosen);
        // Named by the skin if there is one: unit 1001 without a skin is Face1001, with skin 55 it
        // is Face55.
        slot.Object.Name = $"Face{(picture.SkinID > 0 ? picture.SkinID : picture.UnitID)}";
    }

    void Choose(Picture picture)
    {
        chosen = picture;
        m_PROFILE_IMAGE_CHANGE_ScrollView.Refresh(force: true);
    }

    /// <summary>Stays open until the server has answered.</summary>
    void OK()
    {
        // Without a choice OK does nothing and the popup stays.
        if (chosen is { } picture)
        {
            m_OnClickOK?.Invoke(picture.UnitID, picture.SkinID);
        }
    }
}
