/*
 * Fills the slot from a SlotData, with one method for each kind of thing. SetData picks the method
 * by eType; the fillers here, apart from SetEtcData, call Begin to store the data and clear old
 * marks, look the ID up in its table, and then call Show for picture, name and count. Frame
 * colour, tier, sockets and set icon follow after that, because Begin would hide them again. A
 * failed lookup ends in SetEmpty before anything is drawn.
 */
namespace Veltrane.Client;

/// <remarks>A thing that the tables do not know empties the slot.</remarks>
public partial class ZVCUISlot
{
    /// <summary>
    /// The last count of equipment written in full; 1000 becomes "999+".
    /// </summary>
    const int LargestPieceCount = 999;

    /// <summary>With the count where that says something, and with the item box behind a click unless another action is given.</summary>
    public void SetData(SlotData data, bool bEnableLayoutElement = true, OnClick? onClick = null) =>
        SetData(data, false, WillShowCount(data), bEnableLayoutElement, onClick ?? OpenItemBox);

    /// <summary>
    /// What bShowNumber means depends on the kind: equipment shows its level, misc items their
    /// count, and a buff ignores it. Unlike in the shorter overload, a null onClick here leaves the
    /// slot without a click action.
    /// </summary>
    public void SetData(SlotData data, bool bShowName, bool bShowNumber, bool bEnableLayoutElement, OnClick? onClick)
    {
        switch (data.eType)
        {
            case eSlotMode.Unit:
                SetUnitData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
            case eSlotMode.UnitCount:
                SetUnitCountData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
            case eSlotMode.ItemMisc:
                SetMiscItemData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
            case eSlotMode.Equip:
                SetEquipData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
            case eSlotMode.EquipCount:
                SetEquipCountData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
            case eSlotMode.Skin:
                SetSkinData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
            case eSlotMode.Mold:
                SetMoldData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
            case eSlotMode.Buff:
                SetBuffData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
            case eSlotMode.DiveArtifact:
                SetDiveArtifactData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
            case eSlotMode.GuildArtifact:
                SetGuildArtifactData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
            case eSlotMode.Emoticon:
                SetEmoticonData(data, bShowName, bShowNumber, bEnableLayoutElement, onClick);
                break;
        }

        m_bEmpty = false;
    }

    /// <summary>
    /// Permanent molds show no count, and neither does a mold that the table does not know, since
    /// the pattern fails on null.
    /// </summary>
    public static bool WillShowCount(SlotData data) =>
        data.eType is eSlotMode.ItemMisc or eSlotMode.EquipCount or eSlotMode.UnitCount
        || (data.eType == eSlotMode.Mold && ZVMItemMoldTemplet.Find(data.ID) is { m_bPermanent: false });

    public void SetMiscItemData(ZVMItemMiscData itemData, bool bShowName, bool bShowCount, bool bEnableLayoutElement, OnClick? onClick) =>
        SetMiscItemData(SlotData.MakeMiscItemData(itemData), bShowName, bShowCount, bEnableLayoutElement, onClick);

    public void SetMiscItemData(int itemID, long count, bool bShowName, bool bShowCount, bool bEnableLayoutElement, OnClick? onClick) =>
        SetMiscItemData(SlotData.MakeMiscItemData(itemID, count), bShowName, bShowCount, bEnableLayoutElement, onClick);

    public void SetMiscItemData(SlotData data, bool bShowName, bool bShowCount, bool bEnableLayoutElement, OnClick? onClick)
    {
        // Runs before the lookup, so that marks and click action of the former content are
        // replaced whatever the table answers.
        Begin(data, bEnableLayoutElement, onClick);
        if (ZVMItemManager.GetItemMiscTempletByID(data.ID) is not { } item)
        {
            SetEmpty();
            return;
        }

        // For a rank emblem the count is a rank, so it is kept out of the count label and goes to
        // the additional text below.
        var isRank = item.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_EMBLEM_RANK;
        Show(ZVCResourceUtility.GetOrLoadMiscItemIcon(item), item.GetItemName(), bShowName, isRank ? "" : CountText(data, bShowCount));
        SetItemBackground(item);
        // Rank 1 gets no text. The text has to come after Begin, which hides its label along with
        // the other extras.
        if (isRank && bShowCount && data.Count >= 2)
        {
            SetAdditionalText(ZVCStringTable.GetString("SI_DP_RANK_ONE_PARAM", data.Count));
        }
    }

    /// <summary>
    /// Count carries the enhancement level here, not a quantity: 7 gives "+7" and 0 gives no text.
    /// </summary>
    public void SetEquipData(SlotData data, bool bShowName, bool bShowLevel, bool bEnableLayoutElement, OnClick? onClick) =>
        ShowEquip(data, bShowName, bShowLevel && data.Count > 0 ? "+" + Grouped(data.Count) : "", bEnableLayoutElement, onClick);

    /// <summary>
    /// Count is a quantity here, so 1 shows nothing, 999 shows as it is and 1000 turns into "999+".
    /// </summary>
    public void SetEquipCountData(SlotData data, bool bShowName, bool bShowCount, bool bEnableLayoutElement, OnClick? onClick) =>
        ShowEquip(
            data,
            bShowName,
            data.Count > LargestPieceCount && bShowCount ? "999+" : CountText(data, bShowCount),
            bEnableLayoutElement,
            onClick
        );

    public void SetMoldData(SlotData data, bool bShowName, bool bShowCount, bool bEnableLayoutElement, OnClick? onClick)
    {
        Begin(data, bEnableLayoutElement, onClick);
        if (ZVMItemMoldTemplet.Find(data.ID) is not { } mold)
        {
            SetEmpty();
            return;
        }

        Show(ZVCResourceUtility.GetOrLoadMoldIcon(mold), mold.GetItemName(), bShowName, CountText(data, bShowCount));
        SetItemBackground(mold.m_Grade);
        // The tier label is filled for any mold, but its holder appears only for molds that make
        // equipment.
        ZVCUtil.SetGameobjectActive(m_objTier, mold.IsEquipMold);
        ZVCUtil.SetLabelText(m_lbTier, ZVCUtilString.GetItemEquipTier(mold.m_Tier));
    }

    /// <summary>
    /// The parameter for the number has no effect, because an empty count is passed to Show. The
    /// frame takes one fixed grade rather than a grade from the buff's table entry.
    /// </summary>
    public void SetBuffData(SlotData data, bool bShowName, bool bShowNumber, bool bEnableLayoutElement, OnClick? onClick)
    {
        Begin(data, bEnableLayoutElement, onClick);
        if (ZVMCompanyBuffTemplet.Find(data.ID) is not { } buff)
        {
            SetEmpty();
            return;
        }

        Show(ZVCResourceUtility.GetOrLoadBuffIconForItemPopup(buff), buff.GetBuffName(), bShowName, "");
        SetItemBackground(ZVM_ITEM_GRADE.NIG_SSR);
    }

    public void SetDiveArtifactData(SlotData data, bool bShowName, bool bShowCount, bool bEnableLayoutElement, OnClick? onClick)
    {
        Begin(data, bEnableLayoutElement, onClick);
        if (ZVMDiveArtifactTemplet.Find(data.ID) is not { ArtifactMiscIconName: var name } artifact)
        {
            SetEmpty();
            return;
        }

        // The slot's own size setting chooses between two sets of artwork for the same icon name.
        var icon = m_bUseBigImg
            ? ZVCResourceUtility.GetOrLoadDiveArtifactIconBig(name)
            : ZVCResourceUtility.GetOrLoadDiveArtifactIcon(name);
        Show(icon, artifact.ArtifactName_Translated, bShowName, CountText(data, bShowCount));
        // Artifacts are drawn without a grade, so null selects the neutral frame colour and clears
        // the facet.
        ShowGrade(null);
    }

    public void SetGuildArtifactData(SlotData data, bool bShowName, bool bShowCount, bool bEnableLayoutElement, OnClick? onClick)
    {
        Begin(data, bEnableLayoutElement, onClick);
        if (GuildDungeonTempletManager.GetArtifactTemplet(data.ID) is not { } artifact)
        {
            SetEmpty();
            return;
        }

        var icon = m_bUseBigImg
            ? ZVCResourceUtility.GetOrLoadGuildArtifactIconBig(artifact.artifactMiscIconName)
            : ZVCResourceUtility.GetOrLoadGuildArtifactIcon(artifact.artifactMiscIconName);
        Show(icon, artifact.GetName(), bShowName, CountText(data, bShowCount));
        ShowGrade(null);
    }

    public void SetEmoticonData(SlotData data, bool bShowName, bool bShowCount, bool bEnableLayoutElement, OnClick? onClick)
    {
        Begin(data, bEnableLayoutElement, onClick);
        if (ZVMEmoticonTemplet.Find(data.ID) is not { } emoticon)
        {
            SetEmpty();
            return;
        }

        Show(ZVCResourceUtility.GetOrLoadEmoticonIcon(emoticon), GetName(data), bShowName, CountText(data, bShowCount));
        SetItemBackground(emoticon.m_EmoticonGrade);
    }

    /// <summary>Whatever the screen likes to show.</summary>
    public void SetEtcData(SlotData data, Sprite? spIcon, string countText, string name, OnClick? onClick)
    {
        // Begin is not used here, so the layout element and the background sprite stay as they
        // were. The caller supplies icon and texts, no table is consulted, and an empty name hides
        // the name label.
        TurnOffExtraUI();
        (dOnClick, m_SlotData) = (onClick, data);
        Show(spIcon, name, name.Length > 0, countText);
        ShowGrade(null);
    }

    public void SetEtcData(SlotData data, Sprite? spIcon, string countText, string name, ZVM_ITEM_GRADE grade, OnClick? onClick)
    {
        // The call ends by setting the neutral frame, so the grade has to be applied after it.
        SetEtcData(data, spIcon, countText, name, onClick);
        SetItemBackground(grade);
    }

    /// <summary>
    /// Shared by single pieces and counted kinds; the callers differ in the text they pass as
    /// count, which is shown unless it is empty.
    /// </summary>
    void ShowEquip(SlotData data, bool bShowName, string count, bool bEnableLayoutElement, OnClick? onClick)
    {
        Begin(data, bEnableLayoutElement, onClick);
        if (ZVMItemManager.GetEquipTemplet(data.ID) is not { } equip)
        {
            SetEmpty();
            return;
        }

        Show(ZVCResourceUtility.GetOrLoadEquipIcon(equip), ZVCUtilString.GetItemEquipNameWithTier(equip), bShowName, count);
        SetItemBackground(equip.m_ZVM_ITEM_GRADE);
        ZVCUtil.SetGameobjectActive(m_objTier, true);
        ZVCUtil.SetLabelText(m_lbTier, ZVCUtilString.GetItemEquipTier(equip.m_ZVM_ITEM_TIER));
        SetEquipEffect(equip.m_bShowEffect);
        ShowSockets(equip, data.Equip);
        // The group ID names the set option. Without a match the set icon stays hidden, because
        // Begin has already switched it off.
        if (ZVMItemEquipSetOptionTemplet.Find(data.GroupID) is { } set)
        {
            ZVCUtil.SetImageSprite(m_AB_ICON_SLOT_EQUIP_SET_ICON, ZVCUtil.GetSpriteEquipSetOptionIcon(set));
            ZVCUtil.SetGameobjectActive(m_AB_ICON_SLOT_EQUIP_SET_ICON, true);
        }
    }

    /// <summary>A mere kind of equipment has none.</summary>
    void ShowSockets(ZVMEquipTemplet equip, ZVMEquipItemData? item)
    {
        if (item is null)
        {
            return;
        }

        // Reached only with a real piece, since socket state belongs to the piece while the relic
        // flag belongs to its kind.
        ZVCUtil.SetGameobjectActive(m_objRelic, equip.m_bRelic);
        // The image at index i stands for socket i, so the order of the list in the layout
        // matters.
        for (var i = 0; i < m_lstImgRelic.Count; i++)
        {
            ZVCUtil.SetGameobjectActive(m_lstImgRelic[i], item.IsSocketOpen(i));
        }
    }

    /// <summary>
    /// Common start of a filling. It stores the data first, because Show reads m_SlotData when it
    /// reports a missing icon, and it hides the old extras before the caller switches on new ones.
    /// </summary>
    void Begin(SlotData data, bool bEnableLayoutElement, OnClick? onClick)
    {
        m_bEmpty = false;
        (m_SlotData, dOnClick) = (data, onClick);
        TurnOffExtraUI();
        SetBGVisible(true);
        // Brings back the layout's background in case another sprite was put in; if none is
        // recorded, the present sprite stays.
        m_imgBG.Sprite = backgroundOfLayout ?? m_imgBG.Sprite;
        // The pattern fails for null as well as for a destroyed element, so neither is touched.
        if (m_layoutElement is { IsDestroyed: false })
        {
            m_layoutElement.Enabled = bEnableLayoutElement;
        }
    }

    void Show(Sprite? icon, string name, bool showName, string count, Image? place = null)
    {
        // A missing icon is logged just for kinds that have a message below; others pass silently.
        // A message implies a non-null mode, so m_SlotData can be read without a check in the next
        // step.
        if (icon is null && MissingIconText(m_SlotData?.eType) is { } complaint)
        {
            Log.Error(complaint + m_SlotData!.ID);
        }

        // Both pictures are hidden before one is chosen, or a face from the former content could
        // remain beside a new icon. The chosen place is switched on again further down, provided
        // there is an icon.
        m_imgIcon.Object.Hide();
        m_imgFace?.Object.Hide();
        place ??= m_imgIcon;
        place.Sprite = icon;
        // Undoes a tint that the image may still have from earlier use.
        place.Color = Color.White;
        place.Object.SetActive(icon is not null);
        ShowText(m_lbName, showName, name);
        SetSlotItemCountString(count.Length > 0, count);
    }

    /// <summary>
    /// Gives the start of the log line, to which the ID is appended. Null means that a missing icon
    /// of this kind is not reported.
    /// </summary>
    static string? MissingIconText(eSlotMode? mode) =>
        mode switch
        {
            eSlotMode.ItemMisc => "Item iconSprite not found. itemMiscID : ",
            eSlotMode.Mold => "Item iconSprite not found. itemMoldID : ",
            eSlotMode.DiveArtifact or eSlotMode.GuildArtifact => "iconSprite not found. artifact ID : ",
            eSlotMode.Emoticon => "iconSprite not found. emoticon ID : ",
            _ => null,
        };

    /// <summary>A single thing shows no number.</summary>
    static string CountText(SlotData data, bool show) => show && data.Count >= 2 ? Grouped(data.Count) : "";
}
