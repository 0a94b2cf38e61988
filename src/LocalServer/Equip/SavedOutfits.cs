namespace Veltrane.LocalServer;

sealed class SavedOutfits
{
    public List<ZVMEquipPresetData> Presets { get; set; } = [];
}
