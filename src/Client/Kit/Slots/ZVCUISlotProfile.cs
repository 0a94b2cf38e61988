namespace Veltrane.Client;

/// <summary>A player's picture: the unit that he chose, in the frame that he put around it. The slot beside it draws the unit.</summary>
public sealed class ZVCUISlotProfile : Component
{
    public delegate void OnClick(ZVCUISlotProfile slot, int frameID);

    ZVCUISlot? m_slot;
    OnClick? dOnClick;

    public Image? m_imgBorder;

    /// <summary>A picture without a click of its own leaves clicks to the row that it stands in.</summary>
    public OpacityGroup? m_Hits;

    public ZVCUISlot? Slot => m_slot ??= GetComponent<ZVCUISlot>();

    /// <summary>The frame's item; 0 for none.</summary>
    [NotInLayout]
    public int FrameID { get; set; }

    public void Init() => Slot?.Init();

    public void SetProfiledata(ZVMUserProfileData profile, OnClick? onClick) => SetProfiledata(profile.commonProfile, onClick);

    public void SetProfiledata(ZVMCommonProfile profile, OnClick? onClick) =>
        SetProfiledata(profile.mainUnitId, profile.mainUnitSkinId, profile.frameId, onClick);

    public void SetProfiledata(int unitID, int skinID, int frameID, OnClick? onClick)
    {
        Slot?.SetUnitData(unitID, 1, skinID, bShowName: false, bShowLevel: false, bEnableLayoutElement: false, OnClickSlot);
        ZVCUtil.SetGameobjectActive(Slot?.m_objUpperRight, false);
        dOnClick = onClick;
        m_Hits?.CatchesHits = onClick is not null;
        SetProfileFrame(frameID);
    }

    public void SetProfileFrame(int frameID)
    {
        var frame = ZVMItemManager.GetItemMiscTempletByID(frameID);
        var isFrame = frame?.m_ItemMiscType == ZVM_ITEM_MISC_TYPE.IMT_SELFIE_FRAME;
        if (isFrame || frameID == 0)
        {
            FrameID = frameID;
        }
        else
        {
            Log.Error($"Not a Frame Item!! ItemID : {frameID}");
        }

        ZVCUtil.SetImageSprite(m_imgBorder, isFrame ? ZVCResourceUtility.GetOrLoadMiscItemIcon(frame) : null, bDisableIfSpriteNull: true);
    }

    public void SetSelected(bool value) => Slot?.SetSelected(value);

    void OnClickSlot(ZVCUISlot.SlotData? slotData, bool bLocked) => dOnClick?.Invoke(this, FrameID);
}
