namespace Veltrane.Roads.Tests;

public sealed class FactoryTests
{
    [Fact]
    public Task A_refused_upgrade_leaves_the_screen_usable() =>
        OwnProcess.Play(
            "veteran",
            static road =>
            {
                // Only the client thinks that the rifle is ready.
                var rifle = road.User.m_InventoryData.EquipItems.Values.First(static piece => piece.m_ItemEquipID == 52104);
                var kept = rifle.DeepCopy();
                (rifle.m_EnchantLevel, rifle.m_Precision, rifle.m_Precision2) = (10, 100, 100);
                road.GoToScene(ZVM_SCEN_ID.NSI_BASE);
                road.Click("Factory");
                road.Click("Upgrade");
                road.Click("The Rifle That Waited");
                road.Click("Core");
                road.Click("ZVCUISlotEquip#1");
                road.Click("Ok");
                for (var attempt = 0; attempt < 2; attempt++)
                {
                    road.Click("DoUpgrade");
                    road.Click("Ok");
                    road.Frames(0.5f);
                    road.Click("Ok");
                }

                road.Click("BackButton");
                road.Until(static () => !ZVCUIForgeUpgrade.IsInstanceOpen, "the screen to close");
                rifle.DeepCopyFrom(kept);
            }
        );
}
