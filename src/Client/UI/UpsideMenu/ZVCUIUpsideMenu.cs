namespace Veltrane.Client;

/// <summary>The bar at the top of every screen: the way back and home, what the player owns, and the shared menu.</summary>
public sealed partial class ZVCUIUpsideMenu : Component
{
    public enum eMode
    {
        Disable,
        Normal,
        BackButtonOnly,
        LeftsideOnly,

        /// <summary>The counts above a popup; the rest stays as the screen behind it left it.</summary>
        ResourceOnly,

        /// <summary>The screen has no wish.</summary>
        Invalid,
    }

    public void InitUI() => Object.Hide();

    public void Open(IReadOnlyList<int> lstResource, eMode mode, string name, string guideStrID, bool disableSubMenu) => Object.Show();

    public void Close() => Object.Hide();

    public void RegisterUserdataCallback(ZVMUserData userData)
    {
    }
}
