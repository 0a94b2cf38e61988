namespace Veltrane.Client;

public sealed partial class ZVCUIForgeCraftMold
{
    void InitSorting() { }

    void ShowSorting() { }
}
