namespace Veltrane.Client;

/// <remarks>What screens do all the time. A missing target is skipped: layouts may leave parts out.</remarks>
public abstract partial class ZVCUIBase
{
    /// <summary>Gives the scroll views of a screen the player's wheel speed. Sideways, the wheel's down means on.</summary>
    public static void SetupScrollRects(SceneObject? target)
    {
        foreach (var view in target?.GetComponentsBelow<ScrollView>(withInactive: true) ?? [])
        {
            view.Sensitivity = view is { Horizontal: true, Vertical: false }
                ? -ZVCInputManager.ScrollSensibility
                : ZVCInputManager.ScrollSensibility;
        }
    }

    protected static void SetGameobjectActive(SceneObject? target, bool value) => ZVCUtil.SetGameobjectActive(target, value);

    protected static void SetGameobjectActive(Component? target, bool value) => ZVCUtil.SetGameobjectActive(target, value);

    protected static void SetLabelText(Label? label, string? text) => ZVCUtil.SetLabelText(label, text);

    protected static void SetLabelText(Label? label, string format, params object?[] args) => ZVCUtil.SetLabelText(label, format, args);

    protected static void SetLabelTextColor(Label? label, Color color) => ZVCUtil.SetLabelTextColor(label, color);

    protected static void SetImageSprite(Image? image, Sprite? sprite, bool bDisableIfSpriteNull = false) =>
        ZVCUtil.SetImageSprite(image, sprite, bDisableIfSpriteNull);

    protected static void SetImageColor(Image? image, Color color) => ZVCUtil.SetImageColor(image, color);
}
