/*
 * Pushes values into widgets that may be missing or already destroyed. The setters test their
 * target with a property pattern, which fails for null as well as for a destroyed object, and then
 * skip the write without telling the caller. The two methods for the shop's red dots build on
 * this: one switches objects by type, the other hands its text to SetLabelText.
 */
using System.Globalization;

namespace Veltrane.Client;

public static partial class ZVCUtil
{
    /// <summary>
    /// The last count shown in digits: 99 gives "99", 100 gives "...".
    /// </summary>
    const int LargestReddotCount = 99;

    public static void SetCanvasGroupAlpha(OpacityGroup? canvasGroup, float fValue)
    {
        if (canvasGroup is { IsDestroyed: false })
        {
            canvasGroup.Alpha = fValue;
        }
    }

    public static void SetLabelText(Label? label, string? msg)
    {
        if (label is { IsDestroyed: false })
        {
            label.Text = msg;
        }
    }

    /// <summary>
    /// Text without further arguments goes to the other overload, so braces in it are left alone.
    /// Here they are placeholders, and a malformed format throws a FormatException, though only if
    /// the label is still there.
    /// </summary>
    public static void SetLabelText(Label? label, string msg, params object?[] args)
    {
        if (label is { IsDestroyed: false })
        {
            label.Text = string.Format(CultureInfo.CurrentCulture, msg, args);
        }
    }

    public static void SetLabelTextColor(Label? label, Color col)
    {
        if (label is { IsDestroyed: false })
        {
            label.Color = col;
        }
    }

    /// <summary>If asked to, hides the image when there is no sprite.</summary>
    public static void SetImageSprite(Image? image, Sprite? sp, bool bDisableIfSpriteNull = false)
    {
        // Holds for null and for a destroyed image alike, so the image can be used freely below.
        if (image is not { IsDestroyed: false })
        {
            return;
        }

        image.Sprite = sp;
        // With the flag, a later sprite also switches the object on again; without it, the active
        // state is not touched.
        if (bDisableIfSpriteNull)
        {
            image.Object.SetActive(sp is not null);
        }
    }

    public static void SetImageColor(Image? image, Color color)
    {
        if (image is { IsDestroyed: false })
        {
            image.Color = color;
        }
    }

    public static void SetImageFillAmount(Image? image, float value)
    {
        if (image is { IsDestroyed: false })
        {
            image.FillAmount = value;
        }
    }

    public static void SetSliderValue(Slider? slider, float value)
    {
        if (slider is { IsDestroyed: false })
        {
            slider.Value = value;
        }
    }

    public static void SetSliderMinMax(Slider? slider, float min, float max)
    {
        if (slider is { IsDestroyed: false })
        {
            slider.Min = min;
            slider.Max = max;
        }
    }

    public static void SetShopReddotImage(
        ShopReddotType reddotType,
        SceneObject? objReddotRoot,
        SceneObject? objRed,
        SceneObject? objYellow
    )
    {
        // Without a live root the two marks keep their state too. REDDOT_PURCHASED shows root and
        // red, REDDOT_CHECKED root and yellow, and NONE switches all three off.
        if (objReddotRoot is { IsDestroyed: false })
        {
            SetGameobjectActive(objReddotRoot, reddotType != ShopReddotType.NONE);
            SetGameobjectActive(objRed, reddotType == ShopReddotType.REDDOT_PURCHASED);
            SetGameobjectActive(objYellow, reddotType == ShopReddotType.REDDOT_CHECKED);
        }
    }

    public static void SetShopReddotLabel(ShopReddotType reddotType, Label? lbReddot, int reddotCount) =>
        SetLabelText(
            lbReddot,
            reddotCount switch
            {
                < 1 => "",
                > LargestReddotCount => "...",
                _ => $"{reddotCount}",
            }
        );
}
