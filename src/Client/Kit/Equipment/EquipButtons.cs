namespace Veltrane.Client;

/// <summary>The buttons that go with an equipment card, of which each screen shows those that fit.</summary>
public sealed class EquipButtons : Component
{
    [Flags]
    public enum Shown
    {
        None = 0,
        UnEquip = 1,
        Enhance = 2,
        Equip = 4,
        Change = 8,
        Ok = 16,
    }

    public ZVCUIComStateButton m_UnEquipButton = null!;
    public ZVCUIComStateButton m_ReinforceButton = null!;

    /// <summary>Enchanting is not open to the player yet.</summary>
    public SceneObject m_objReinforceLock = null!;

    public ZVCUIComStateButton m_EquipButton = null!;
    public ZVCUIComStateButton m_ChangeButton = null!;
    public ZVCUIComStateButton m_OkButton = null!;

    /// <summary>For a piece that is simply looked at.</summary>
    public static Shown UsualFor(ZVMEquipItemData item) =>
        item.IsEnchantModule ? Shown.Ok : Shown.Enhance | (item.IsWorn ? Shown.UnEquip | Shown.Change : Shown.Equip);

    /// <summary>Opens the factory on the piece, or tells why not.</summary>
    public static void Enhance(ZVMEquipItemData? item, HashSet<ZVCEquipSortSystem.eFilterOption>? filter = null)
    {
        if (!ZVCContentManager.IsContentsUnlocked(ContentsType.BASE_FACTORY))
        {
            ZVCContentManager.ShowLockedMessagePopup(ContentsType.BASE_FACTORY);
        }
        else if (item is not null && ZVCScenManager.CurrentUserData() is { } user)
        {
            if (ZVMItemManager.CanEnchantItem(user, item) is not ZVM_ERROR_CODE.NEC_OK and var refusal)
            {
                Prompts.Say(refusal);
                return;
            }

            ZVCPopupItemEquipBox.CloseItemBox();
            ZVCUIForge.Instance?.Open(ZVCUIForge.ZVC_FORGE_TAB.NFT_ENCHANT, item.m_ItemUid, filter);
        }
    }

    public void Show(Shown shown)
    {
        m_UnEquipButton.Object.SetActive(shown.HasFlag(Shown.UnEquip));
        m_ReinforceButton.Object.SetActive(shown.HasFlag(Shown.Enhance));
        m_objReinforceLock.SetActive(!ZVCContentManager.IsContentsUnlocked(ContentsType.FACTORY_ENCHANT));
        m_EquipButton.Object.SetActive(shown.HasFlag(Shown.Equip));
        m_ChangeButton.Object.SetActive(shown.HasFlag(Shown.Change));
        m_OkButton.Object.SetActive(shown.HasFlag(Shown.Ok));
    }
}
