using System.Numerics;
using static Veltrane.Client.ZVCDiveManager;

namespace Veltrane.Client;

/// <summary>One place on the board: a diving bell with the sign of what waits in it, dark where the squads cannot go next.</summary>
public sealed class ZVCDiveGameSector : Component
{
    const float Reachable = 1;
    const float Elsewhere = 0.5f;
    const float OutOfReach = 0.25f;

    ZVCDiveGameSectorSet? m_ZVCDiveGameSectorSet;
    Action<ZVCDiveGameSector>? m_dOnClickSector;
    ZVMDiveSlot? m_ZVMDiveSlot;
    int m_SlotIndex = -1;
    int m_UISlotIndex = -1;
    bool m_bGrey;

    public OpacityGroup m_CanvasGroup = null!;
    public ZVCUIComStateButton m_ZVM_UI_DIVE_SECTOR_SLOT = null!;
    public Animator? m_ZVM_UI_DIVE_SECTOR_SLOT_Animator;

    /// <summary>Where nothing is known, or nothing waits.</summary>
    public SceneObject m_ZVM_UI_DIVE_SECTOR_SLOT_START = null!;

    /// <summary>One bell for all kinds, of which the sign tells the difference.</summary>
    public Image m_Bell = null!;
    public Image m_Sign = null!;

    /// <summary>Burns where the squads can go next.</summary>
    public SceneObject m_Light = null!;
    public SceneObject m_Hard = null!;
    public SceneObject m_Boss = null!;
    public SceneObject m_Selected = null!;
    public SceneObject m_SelectedBoss = null!;

    public Sprite m_SignGauntlet = null!;
    public Sprite m_SignReimann = null!;
    public Sprite m_SignPoincare = null!;

    /// <summary>What a sector without a battle looks like from afar.</summary>
    public Sprite m_SignSafe = null!;
    public Sprite m_SignRandom = null!;
    public Sprite m_SignLostShip = null!;

    static Material? Colourless =>
        ZVCAssetResourceManager
            .OpenResource<Material>("AB_UI_ZVM_UI_OPERATION_EP_THUMBNAIL", "EP_THUMBNAIL_BLACK_AND_WHITE")
            ?.GetAsset<Material>();

    public void Init(ZVCDiveGameSectorSet? set, Action<ZVCDiveGameSector> onClick)
    {
        (m_ZVCDiveGameSectorSet, m_dOnClickSector) = (set, onClick);
        ZVCUtil.SetBindFunction(m_ZVM_UI_DIVE_SECTOR_SLOT, OnClick);
    }

    public void OnClick() => m_dOnClickSector?.Invoke(this);

    public ZVMDiveSlot? GetZVMDiveSlot() => m_ZVMDiveSlot;

    /// <summary>Within its column, counted from the first sector that is shown.</summary>
    public int GetSlotIndex() => m_SlotIndex;

    public void SetSlotIndex(int index) => m_SlotIndex = index;

    /// <summary>Its place in the layout, by which the rails are chosen.</summary>
    public int GetUISlotIndex() => m_UISlotIndex;

    public void SetUISlotIndex(int index) => m_UISlotIndex = index;

    public bool GetGrey() => m_bGrey;

    public int GetDistance() => m_ZVCDiveGameSectorSet?.GetDistance() ?? 0;

    public int GetRealSetSize() => m_ZVCDiveGameSectorSet?.GetRealSetSize() ?? 0;

    /// <summary>The middle of its column on the board, and how far the sectors that are shown reach from there.</summary>
    public (float Middle, float HalfHeight) GetColumnExtent()
    {
        var column = m_ZVCDiveGameSectorSet?.UsedSectors().Select(static sector => sector.GetFinalPos().Y).ToList();
        return column is not { Count: > 0 }
            ? (GetFinalPos().Y, Object.Size.Y / 2)
            : ((column.Max() + column.Min()) / 2, (column.Max() - column.Min() + Object.Size.Y) / 2);
    }

    /// <summary>The sector's place on the board.</summary>
    public Vector3 GetFinalPos() => (m_ZVCDiveGameSectorSet?.Object.LocalPosition ?? Vector3.Zero) + Object.LocalPosition;

    public bool CheckSelectable() => m_CanvasGroup.Alpha >= Reachable && !m_bGrey;

    public void SetUI(ZVMDiveSlot? slot)
    {
        if (slot is null)
        {
            return;
        }

        m_ZVMDiveSlot = slot;
        var type = slot.SectorType;
        var isBoss = IsBossSectorType(type);
        var isKnown = type is not (ZVM_DIVE_SECTOR_TYPE.NDST_SECTOR_NONE or ZVM_DIVE_SECTOR_TYPE.NDST_SECTOR_START);
        m_ZVM_UI_DIVE_SECTOR_SLOT_START.SetActive(!isKnown);
        m_Bell.Object.SetActive(isKnown && !isBoss);
        m_Boss.SetActive(isBoss);
        m_Hard.SetActive(IsSectorHardType(type) && !isBoss);
        m_Sign.Object.SetActive(!isBoss && (isKnown || GetDistance() > (ZVCDiveGame.GetDiveGameData()?.Player?.PlayerBase.Distance ?? 0)));
        m_Sign.Sprite = isKnown ? SignOf(slot) : m_SignRandom;
        SetAlphaByReachable();
    }

    public void SetAlphaByReachable()
    {
        var player = ZVCDiveGame.GetDiveGameData()?.Player?.PlayerBase;
        m_CanvasGroup.Alpha = player is not null && GetDistance() == player.Distance + 1 ? Reachable : Elsewhere;
        ShowLight();
    }

    /// <summary>The next column, but too far to the side. Neither the boss nor the start is ever so.</summary>
    public void SetGrey()
    {
        InvaldGrey();
        if (m_Bell.Object.ActiveSelf && Colourless is { } grey)
        {
            (m_Bell.Material, m_Sign.Material) = (grey, grey);
            m_bGrey = true;
            m_CanvasGroup.Alpha = OutOfReach;
            ShowLight();
        }
    }

    public void InvaldGrey()
    {
        (m_Bell.Material, m_Sign.Material) = (null, null);
        m_bGrey = false;
        SetAlphaByReachable();
    }

    public void SetSelected(bool bSet)
    {
        var type = m_ZVMDiveSlot?.SectorType ?? ZVM_DIVE_SECTOR_TYPE.NDST_SECTOR_NONE;
        m_SelectedBoss.SetActive(bSet && IsBossSectorType(type));
        m_Selected.SetActive(bSet && type > ZVM_DIVE_SECTOR_TYPE.NDST_SECTOR_BOSS_HARD);
    }

    public void PlayOpenAni()
    {
        if (m_ZVM_UI_DIVE_SECTOR_SLOT_Animator is { } animator)
        {
            animator.Play("ZVM_UI_DIVE_SECTOR_SLOT_OPEN");
            ZVCSoundManager.PlaySound("FX_UI_DIVE_SLOT_OPEN", 1, 0, 0);
        }
    }

    void ShowLight()
    {
        var isLit = CheckSelectable() && m_Bell.Object.ActiveSelf;
        m_Light.SetActive(isLit);
        m_Sign.Color = isLit ? Palette.White : DiveSigns.ColourOf(m_ZVMDiveSlot?.SectorType ?? default);
    }

    Sprite SignOf(ZVMDiveSlot slot) =>
        IsGauntletSectorType(slot.SectorType) ? m_SignGauntlet
        : IsReimannSectorType(slot.SectorType) ? m_SignReimann
        : IsPoincareSectorType(slot.SectorType) ? m_SignPoincare
        : IsRandomEventType(slot.EventType) ? m_SignRandom
        : IsLostShipEventType(slot.EventType) ? m_SignLostShip
        : m_SignSafe;
}
