namespace Veltrane.Client;

/// <summary>
/// The square that shows one thing the player can own or get: picture, grade, name, count and marks. A press hands the shown data to
/// whoever listens.
/// </summary>
public partial class ZVCUISlot : Component
{
    public delegate void OnClick(SlotData? slotData, bool bLocked);

    public delegate void PointerDown(SlotData? slotData, bool bLocked, PointerEventData eventData);

    const string ASSET_BUNDLE_NAME = "AB_INVEN_ICON";
    const string ASSET_NAME = "AB_ICON_SLOT";

    SlotData? m_SlotData;
    OnClick? dOnClick;
    PointerDown? dOnPointerDown;
    bool m_bEmpty = true;
    bool m_bUseBigImg;
    Sprite? m_spCustomizedEmpty;
    Sprite? backgroundOfLayout;
    ZVCAssetInstanceData? m_ZVCAssetInstanceData;

    public Image m_imgIcon = null!;

    /// <summary>Portraits fill the slot, where things lie small in its middle.</summary>
    public Image? m_imgFace;
    public Label m_lbName = null!;
    public ZVCUIComStateButton m_cbtnButton = null!;
    public Image m_imgBG = null!;

    /// <summary>Takes the colour of the grade.</summary>
    public Image? m_imgFrame;

    /// <summary>Tints the ground in that colour.</summary>
    public Image? m_imgFacet;

    public LayoutElement? m_layoutElement;
    public Image? m_imgUpperRightIcon;

    /// <summary>What lies under that sign, so that it can be read on a portrait.</summary>
    public SceneObject? m_objUpperRight;
    public SceneObject? m_objItemCount;
    public Label? m_lbItemCount;
    public Label? m_lbItemAddCount;
    public Label? m_lbAdditionalText;

    /// <summary>Handed to the listeners; it stays until it is taken back.</summary>
    [NotInLayout]
    public bool IsLocked { get; set; }

    /// <summary>A slot of its own, hidden until it is shown.</summary>
    public static ZVCUISlot? GetNewInstance(SceneObject? parent) => GetNewInstance<ZVCUISlot>(ASSET_NAME, parent);

    protected static T? GetNewInstance<T>(string assetName, SceneObject? parent)
        where T : ZVCUISlot
    {
        var made = ZVCAssetResourceManager.OpenInstance<Layout>(ASSET_BUNDLE_NAME, assetName, parent: parent);
        if (made?.m_Instant?.GetComponent<T>() is not { } slot)
        {
            Log.Error("ZVCUISlot Prefab null!");
            ZVCAssetResourceManager.CloseInstance(made);
            return null;
        }

        slot.m_ZVCAssetInstanceData = made;
        slot.Object.Hide();
        slot.Init();
        return slot;
    }

    public void Init()
    {
        Listen();
        backgroundOfLayout ??= m_imgBG.Sprite;
        TurnOffExtraUI();
        m_bEmpty = true;
    }

    /// <summary>Forgets data and listeners; what is seen stays.</summary>
    public void CleanUp()
    {
        (dOnClick, dOnPointerDown, m_SlotData) = (null, null, null);
        m_bEmpty = true;
    }

    public void SetActive(bool bSet) => Object.SetActive(bSet);

    public bool IsActive() => Object.ActiveSelf;

    public SlotData? GetSlotData() => m_SlotData;

    public bool IsEmpty() => m_bEmpty;

    public void OnPress() => dOnClick?.Invoke(m_SlotData, IsLocked);

    public void SetOnClick(OnClick? onClick) => dOnClick = onClick;

    public void ResetOnClick() => dOnClick = null;

    /// <summary>Artifacts have a second, larger picture. It counts from the next filling on.</summary>
    public void SetUseBigImg(bool bSet) => m_bUseBigImg = bSet;

    public void SetHotkey(HotkeyEventType hotkey) => ZVCUtil.SetHotkey(m_cbtnButton, hotkey);

    /// <summary>The slot pops up to its size.</summary>
    public void PlaySmallToOrgSize()
    {
        SetOriginalSize();
        Object.LocalScale = new System.Numerics.Vector3(0.6f);
        Object.TweenScale(1, 0.4f).Eased(Ease.OutBack);
    }

    public void SetOriginalSize()
    {
        Tweens.Complete(Object);
        Object.LocalScale = System.Numerics.Vector3.One;
    }

    public void SetEmpty(OnClick? onClick = null)
    {
        Clear(onClick);
        dOnPointerDown = null;
        m_imgBG.Sprite = m_spCustomizedEmpty ?? backgroundOfLayout ?? m_imgBG.Sprite;
    }

    /// <summary>Shows that the slot asks for a material.</summary>
    public void SetEmptyMaterial(OnClick? onClick = null)
    {
        Clear(onClick);
        ZVCUtil.SetGameobjectActive(m_objMatAdd, true);
    }

    public void SetLock(OnClick? onClick = null)
    {
        IsLocked = true;
        Clear(onClick);
        dOnPointerDown = null;
        ZVCUtil.SetGameobjectActive(m_objBGLock, true);
    }

    /// <summary>Sets the screen's own picture of an empty slot.</summary>
    public void SetCustomizedEmptySP(Sprite? spEmpty) => m_spCustomizedEmpty = spEmpty;

    /// <summary>A slot of a layout answers to touches also if its screen never calls <see cref="Init"/>.</summary>
    protected override void OnCreated() => Listen();

    protected override void OnDestroyed()
    {
        if (m_ZVCAssetInstanceData is not null)
        {
            ZVCAssetResourceManager.CloseInstance(m_ZVCAssetInstanceData);
        }
    }

    void Listen()
    {
        m_cbtnButton.PointerClick.RemoveAll();
        m_cbtnButton.PointerClick.Add(OnPress);
        m_cbtnButton.PointerDown.RemoveAll();
        m_cbtnButton.PointerDown.Add(OnPointerDown);
    }

    void OnPointerDown(PointerEventData eventData) => dOnPointerDown?.Invoke(m_SlotData, IsLocked, eventData);

    void Clear(OnClick? onClick)
    {
        m_bEmpty = true;
        m_SlotData = null;
        dOnClick = onClick;
        TurnOffExtraUI();
        m_imgIcon.Object.Hide();
        m_imgFace?.Object.Hide();
        m_lbName.Object.Hide();
        DisableItemCount();
        ShowGrade(null);
    }
}
