/*
 * Shows one facility on the map: its colours, icon, lock, red dot and the progress of the
 * workshop. UpdateRoomState finds out whether the facility is unlocked, takes the matching look
 * from the minimap above it and then calls UpdateRedDot. UpdateRedDot can also run alone and then
 * relies on the unlocked flag from the last UpdateRoomState. A click opens the facility or says
 * why it is closed.
 */
namespace Veltrane.Client;

/// <summary>A facility, as one looks into it from the street.</summary>
public sealed class ZVCUIComOfficeMapTileFacility : Component, IOfficeMapTile
{
    /// <summary>
    /// False until the first UpdateRoomState, so the red dot update during the minimap's Init shows
    /// neither a dot nor a workshop.
    /// </summary>
    bool m_bUnlocked;

    public int m_iRoomId;

    /// <summary>Which look the map has for it.</summary>
    public string roomInfoKey = "";

    public Label m_lbTitle = null!;
    public Image m_imgBg = null!;
    public Image? m_imgGlow;
    public Image m_imgStroke = null!;
    public Image m_imgFacilityColor = null!;
    public Image m_imgIcon = null!;

    /// <summary>Who works there.</summary>
    public Drawable? m_imgNpc1;
    public Drawable? m_imgNpc2;

    public SceneObject m_objIconRoot = null!;
    public SceneObject m_objLock = null!;
    public SceneObject m_objOn = null!;
    public SceneObject m_objRedDot = null!;
    public SceneObject m_rtBgShape = null!;
    public ZVCUIComStateButton m_csbtnTileButton = null!;

    /// <summary>What the anvils do.</summary>
    public SceneObject m_objWorkshopRoot = null!;
    public SceneObject m_objProgress = null!;
    public SceneObject m_objComplete = null!;

    public int RoomId => m_iRoomId;

    public SceneObject RectTransformTileShape => m_rtBgShape;

    public bool IsRedDotOn => m_objRedDot.ActiveSelf;

    ZVMOfficeRoomTemplet? Templet => ZVMOfficeRoomTemplet.Find(m_iRoomId);

    /// <summary>
    /// An unknown room id counts as a dorm here, but UpdateRoomState keeps such a tile locked
    /// anyway.
    /// </summary>
    ZVMOfficeRoomTemplet.RoomType m_eFacilityType => Templet?.Type ?? ZVMOfficeRoomTemplet.RoomType.Dorm;

    ContentsType m_eContentsType => ZVCUIOfficeMapFront.GetFacilityContentType(m_eFacilityType);

    static ZVMUserData? User => ZVCScenManager.CurrentUserData();

    public void Init() => ZVCUtil.SetButtonClickDelegate(m_csbtnTileButton, OnBtnTile);

    public void UpdateRoomState()
    {
        var minimap = Object.GetComponentAbove<ZVCUIOfficeMinimapFacility>();
        m_bUnlocked = Templet is not null && ZVCContentManager.IsContentsUnlocked(m_eContentsType);
        m_lbTitle.Text = ZVCUIOfficeMapFront.GetDefaultRoomName(m_iRoomId);
        m_objOn.SetActive(m_bUnlocked);
        m_objLock.SetActive(!m_bUnlocked);
        // UpdateRedDot sets the dot only for an unlocked facility of three kinds. Without this
        // line a dot from an earlier state would stay on in the other cases.
        m_objRedDot.Hide();
        // Null when the minimap has no look under this key; the tile then keeps its present
        // colours and hides its icon.
        var info = m_bUnlocked ? minimap?.InfoOf(roomInfoKey) : minimap?.m_LockInfo;
        m_objIconRoot.SetActive(m_bUnlocked && info?.m_strIcon is not null);
        if (info is not null)
        {
            ApplyTileColor(info);
        }

        UpdateRedDot();
    }

    /// <summary>Also updates what the anvils do, which changes with the time.</summary>
    public void UpdateRedDot()
    {
        UpdateCraftingState();
        if (User is { } user && m_bUnlocked)
        {
            switch (m_eFacilityType)
            {
                case ZVMOfficeRoomTemplet.RoomType.CEO:
                    m_objRedDot.SetActive(ZVCAlarmManager.CheckScoutNotify(user));
                    break;
                case ZVMOfficeRoomTemplet.RoomType.Hangar:
                    m_objRedDot.SetActive(ZVCAlarmManager.CheckHangarNotify(user));
                    break;
                case ZVMOfficeRoomTemplet.RoomType.Forge:
                    m_objRedDot.SetActive(ZVCAlarmManager.CheckFactoryNotify(user));
                    break;
            }
        }
    }

    void ApplyTileColor(FacilityInfo info)
    {
        (m_imgBg.Color, m_imgStroke.Color, m_imgFacilityColor.Color) = (info.m_bgColor, info.m_strokeColor, info.m_strokeColor);
        m_imgGlow?.Color = info.m_glowColor;
        m_lbTitle.Color = info.m_titleColor;
        m_imgIcon.Sprite = info.m_strIcon;
        m_imgNpc1?.Color = info.m_npcColor;
        m_imgNpc2?.Color = info.m_npcColor;
    }

    void UpdateCraftingState()
    {
        var now = ZVCSynchronizedTime.GetServerUTCTime();
        // Empty for a locked facility, for one that is not the forge and without user data; the
        // whole workshop display is then hidden.
        List<ZVM_CRAFT_SLOT_STATE> states =
            m_bUnlocked && m_eFacilityType == ZVMOfficeRoomTemplet.RoomType.Forge && User is { } user
                ? [.. user.m_CraftData.m_dicSlot.Values.Select(slot => slot.GetState(now))]
                : [];
        // Work in progress wins over finished work: with one slot creating and two completed, only
        // the progress shows. The sign for completion appears once no slot is creating any more.
        var isBusy = states.Contains(ZVM_CRAFT_SLOT_STATE.NECSS_CREATING_NOW);
        var isDone = !isBusy && states.Contains(ZVM_CRAFT_SLOT_STATE.NECSS_COMPLETED);
        m_objWorkshopRoot.SetActive(isBusy || isDone);
        m_objProgress.SetActive(isBusy);
        m_objComplete.SetActive(isDone);
    }

    void OnBtnTile()
    {
        if (m_bUnlocked)
        {
            ZVCUIOffice.LoadedInstance?.Open(m_iRoomId);
        }
        else if (m_eContentsType == ContentsType.None)
        {
            Prompts.Say("SI_DP_COMING_SOON_SYSTEM");
        }
        else
        {
            ZVCContentManager.ShowLockedMessagePopup(m_eContentsType);
        }
    }
}
