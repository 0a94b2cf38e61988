namespace Veltrane.Client;

public sealed partial class ZVCUIBaseSceneMenu
{
    public enum BaseSceneMenuType
    {
        None = -1,
        Base,
        Lab,
        Factory,
        Hangar,
        Personnel,
    }
}
