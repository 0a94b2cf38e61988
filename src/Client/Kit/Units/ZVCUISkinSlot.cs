/*
 * Fills a card with either a skin or a unit's own look and reports clicks on it by skin id. Init
 * binds the button; each SetData overload then stores SkinID, draws picture and title through
 * Show, and sets the equipped and owned marks and the background for the grade. Neither overload
 * touches the selection mark, so whoever holds the cards sets it through SetSelected.
 */
namespace Veltrane.Client;

/// <summary>The card of a skin, or of a unit's own look.</summary>
public sealed class ZVCUISkinSlot : Component
{
    public ZVCUIComStateButton m_cbtnSlot = null!;
    public Image? m_imgSkin;
    public Image? m_imgBG;

    /// <summary>On large cards somebody wears it, in place of the portrait.</summary>
    public ZVCUICharacterView? m_Figure;
    public Label? m_lbName;
    public Label? m_lbUnitName;
    public SceneObject? m_objEquipped;
    public SceneObject? m_objOwned;
    public SceneObject? m_objNotOwned;
    public SceneObject? m_objSelected;
    public Sprite? m_spBG_Variation;
    public Sprite? m_spBG_Normal;
    public Sprite? m_spBG_Rare;
    public Sprite? m_spBG_Premium;
    public SceneObject? m_ZVM_UI_COLLECTION_UNIT_INFO_UNIT_SKIN_SLOT_ON_BLACK;

    public delegate void OnClick(int skinID);

    /// <summary>0 for the unit's own look.</summary>
    public int SkinID { get; private set; }

    /// <summary>
    /// SkinID is read when the click comes, not when Init runs, so a card can be filled again
    /// without being bound again: after SetData with skin 1001 the same handler passes 1001.
    /// </summary>
    public void Init(OnClick? dOnClick) => ZVCUtil.SetBindFunction(m_cbtnSlot, () => dOnClick?.Invoke(SkinID));

    public void SetData(ZVMSkinTemplet? skinTemplet, bool bOwned, bool bEquipped, bool bBlack = false)
    {
        SkinID = skinTemplet?.m_SkinID ?? 0;
        Show(ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, skinTemplet), skinTemplet?.GetTitle());
        m_Figure?.SetCharacterIllust(skinTemplet, bEnableBackground: false);
        m_lbUnitName?.Text = ZVMUnitManager.GetUnitTempletBase(skinTemplet?.m_SkinEquipUnitID ?? 0)?.GetUnitName() ?? "";
        // A null skin counts as neither worn nor owned, whatever the flags say, and goes with a
        // SkinID of 0.
        SetEquipped(bEquipped && skinTemplet is not null);
        SetOwned(bOwned && skinTemplet is not null);
        if (skinTemplet is not null)
        {
            SetSkinBG(skinTemplet.m_SkinGrade);
            m_ZVM_UI_COLLECTION_UNIT_INFO_UNIT_SKIN_SLOT_ON_BLACK?.SetActive(bBlack);
        }
    }

    public void SetData(ZVMUnitTempletBase? unitTemplet, bool bEquipped)
    {
        SkinID = 0;
        Show(
            ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.FACE_CARD, unitTemplet),
            unitTemplet?.GetUnitTitle()
        );
        SetEquipped(bEquipped);
        // The caller passes no ownership here: a unit's own look counts as owned and takes the
        // variation background.
        SetOwned(true);
        SetSkinBG(SKIN_GRADE.SG_VARIATION);
    }

    /// <summary>
    /// Grades without an arm of their own, SG_VARIATION among them, get the variation sprite.
    /// </summary>
    public void SetSkinBG(SKIN_GRADE grade) =>
        m_imgBG?.Sprite = grade switch
        {
            SKIN_GRADE.SG_NORMAL => m_spBG_Normal,
            SKIN_GRADE.SG_RARE => m_spBG_Rare,
            SKIN_GRADE.SG_PREMIUM => m_spBG_Premium,
            _ => m_spBG_Variation,
        };

    public void SetEquipped(bool value) => m_objEquipped?.SetActive(value);

    public void SetOwned(bool value)
    {
        m_objOwned?.SetActive(value);
        m_objNotOwned?.SetActive(!value);
    }

    public void SetSelected(bool value) => m_objSelected?.SetActive(value);

    void Show(Sprite? picture, string? name)
    {
        ZVCUtil.SetImageSprite(m_imgSkin, picture, bDisableIfSpriteNull: true);
        m_lbName?.Text = name ?? "";
    }
}
