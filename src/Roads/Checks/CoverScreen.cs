namespace Veltrane.Roads;

/// <summary>Stands for whatever full-screen screen may lie over another, and over its popups.</summary>
sealed class CoverScreen : ZVCUIBase
{
    public override eMenutype eUIType => eMenutype.FullScreen;

    public override string MenuName => "Cover";

    public override bool WillCloseUnderPopupOnOpen => false;

    public override void CloseInternal() => Object.Destroy();
}
