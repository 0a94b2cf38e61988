/*
 * Looks through a piece's common interactions for one that is kept for a particular unit or skin,
 * and shows whose it is. The overloads of SetData narrow down to the one that takes an interior
 * row; an item of another type becomes null there and hides the bubble.
 */
namespace Veltrane.Client;

/// <summary>Names the one person who can use a piece of furniture. Hidden where everybody can.</summary>
public sealed class ZVCUIComOfficeInteriorInteractionBubble : Component
{
    public Image m_ImgUnitIcon = null!;
    public Label m_lbUnitName = null!;

    public void SetData(int itemID) => SetData(ZVMItemMiscTemplet.FindInterior(itemID));

    public void SetData(ZVMItemMiscTemplet? templet) =>
        SetData(templet is { m_ItemMiscType: ZVM_ITEM_MISC_TYPE.IMT_INTERIOR } ? ZVMItemMiscTemplet.FindInterior(templet.Key) : null);

    public void SetData(ZVMOfficeInteriorTemplet? templet)
    {
        // Takes the first interaction whose first exclusive target is 1 or more. No row, no list
        // and no match all give null.
        var act = templet is null
            ? null
            : ZVCOfficeFurnitureInteractionTemplet
                .GetInteractionTempletList(templet, ZVCOfficeFurnitureInteractionTemplet.ActType.Common)
                ?.Find(static one => one.GetFirstExclusiveActTarget() >= 1);
        // Show runs only if there is an interaction, and fills icon and name before the bubble is
        // switched on.
        Object.SetActive(act is not null && Show(act.eActTargetType, act.GetFirstExclusiveActTarget()));
    }

    /// <returns>False for somebody who does not exist.</returns>
    bool Show(ActTargetType type, int id)
    {
        switch (type)
        {
            case ActTargetType.Unit:
                var unit = ZVMUnitTempletBase.Find(id);
                m_ImgUnitIcon.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, unit);
                m_lbUnitName.Text = unit?.GetUnitName() ?? "";
                return true;
            // The icon is the skin's own, but the name is that of the unit that wears it.
            case ActTargetType.Skin when ZVMSkinManager.GetSkinTemplet(id) is { } skin:
                m_ImgUnitIcon.Sprite = ZVCResourceUtility.GetorLoadUnitSprite(ZVCResourceUtility.eUnitResourceType.INVEN_ICON, skin);
                m_lbUnitName.Text = ZVMUnitTempletBase.Find(skin.m_SkinEquipUnitID)?.GetUnitName() ?? "";
                return true;
            case ActTargetType.Skin:
                Log.Error($"skin {id} does not exists!");
                return false;
            default:
                return true;
        }
    }
}
