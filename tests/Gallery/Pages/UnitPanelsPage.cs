namespace Veltrane.Gallery;

sealed class UnitPanelsPage : CardShelf
{
    public override string Name => "PANELS_UNIT";

    protected override void Fill()
    {
        var looks = Add<ZVCUIUnitInfoSkinPanel>("SKIN_PANEL", "ab_ui_zvm_ui_unit_info");
        looks.Init(null);
        looks.SetData(Unit("MAREN"), resetSkin: true);
        looks.SelectSkin(100101);
    }
}
