namespace Veltrane.Client;

/// <summary>Stands for the battle on the stack of screens. The battle's view is never hidden by what opens above it.</summary>
public sealed class ZVCUIGame : ZVCUIBase
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override ZVCUIUpsideMenu.eMode eUpsideMenuMode => ZVCUIUpsideMenu.eMode.Disable;

    public override string MenuName => "인게임";

    /// <summary>The battle's own answer to the back key.</summary>
    [NotInLayout]
    public Action? BackPressed { get; set; }

    public void Open() => UIOpened();

    public override void CloseInternal() { }

    public override void Hide() { }

    public override void UnHide() { }

    public override void OnBackButton() => BackPressed?.Invoke();
}
