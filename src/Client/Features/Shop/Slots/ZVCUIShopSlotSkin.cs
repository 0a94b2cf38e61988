/*
 * Fills the card from the skin behind m_ItemID instead of calling the base method, and adds the
 * extras and the name of the unit that wears it.
 */
namespace Veltrane.Client;

/// <summary>A skin, worn, with marks for what else it changes.</summary>
public sealed class ZVCUIShopSlotSkin : ZVCUIShopSlotCard
{
    public ZVCUICharacterView m_Figure = null!;
    public Label m_lbUnitName = null!;
    public SkinExtras m_Extras = null!;

    protected override void SetGoodsImage(ShopItemTemplet shopTemplet, bool bFirstBuy)
    {
        // An unknown skin is logged and changes nothing on the card.
        if (ZVMSkinManager.GetSkinTemplet(shopTemplet.m_ItemID) is not { } skin)
        {
            Log.Error($"Skintemplet {shopTemplet.m_ItemID} not found!");
            return;
        }

        var unit = ZVMUnitManager.GetUnitTempletBase(skin.m_SkinEquipUnitID);
        ShowGoods(null, ZVM_REWARD_TYPE.RT_SKIN, skin.m_SkinID);
        m_Figure.SetCharacterIllust(skin, bEnableBackground: false);
        m_lbName?.Text = skin.GetTitle();
        // An awakened unit's name is put into a phrase of its own; an unknown unit leaves the
        // label empty.
        m_lbUnitName.Text = unit is { m_bAwaken: true }
            ? ZVCStringTable.GetString("SI_PF_SHOP_SKIN_AWAKEN", unit.GetUnitName())
            : unit?.GetUnitName() ?? "";
        m_Extras.SetData(skin);
    }
}
