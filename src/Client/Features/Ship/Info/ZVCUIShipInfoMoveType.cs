namespace Veltrane.Client;

/// <summary>What a ship's class is good for, and how it moves on the warfare map.</summary>
public sealed class ZVCUIShipInfoMoveType : Component
{
    public Image m_imgStyle = null!;
    public Image m_imgMoveType = null!;
    public Label m_lbName = null!;
    public Label m_lbDesc = null!;

    public void SetData(ZVM_UNIT_STYLE_TYPE styleType)
    {
        ZVCUtil.SetImageSprite(m_imgStyle, ZVCUIShipSelectListSlot.GetClassIcon(styleType), bDisableIfSpriteNull: true);
        ZVCUtil.SetImageSprite(m_imgMoveType, ZVCUIShipSelectListSlot.GetSpriteMoveType(styleType), bDisableIfSpriteNull: true);
        (m_lbName.Text, m_lbDesc.Text) = (ZVCUtilString.GetUnitStyleName(styleType), ZVCUtilString.GetUnitStyleDesc(styleType));
    }
}
