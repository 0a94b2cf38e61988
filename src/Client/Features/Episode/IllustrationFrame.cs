using System.Numerics;

namespace Veltrane.Client;

/// <summary>Somebody's illustration as part of a picture: it breathes, and takes no touches. Its object says where and how large.</summary>
public sealed class IllustrationFrame : Component
{
    ZVCASUIUnitIllust? illustration;
    string shown = "";

    /// <summary>Tall or small, the head touches the object's own place, for a window that ends at the shoulders. Else they stand there.</summary>
    public bool HangsByHead;

    /// <param name="name">Of the illustration's bundle; empty for nobody.</param>
    public void Show(string name, Color? tint = null)
    {
        if (name != shown)
        {
            Clear();
            shown = name;
            illustration = name.Length > 0 ? ZVCResourceUtility.OpenSpineIllust(name, name) : null;
            illustration?.SetParent(Object, worldPositionStays: false);
            illustration?.SetIllustBackgroundEnable(false);
            illustration?.SetDefaultAnimation(ZVCASUIUnitIllust.eAnimation.UNIT_IDLE);
            var figure = HangsByHead ? illustration?.GetRectTransform()?.GetComponentBelow<SkeletonGraphic>() : null;
            illustration?.SetAnchoredPosition(
                figure is null ? Vector2.Zero : new(0, -figure.Object.LocalPosition.Y - figure.MeshRect.Max.Y)
            );
        }

        illustration?.SetColor(tint ?? Color.White);
    }

    /// <summary>For whoever closes: illustrations belong to a pool that a scene change empties.</summary>
    public void Clear()
    {
        illustration?.SetColor(Color.White);
        ZVCResourceUtility.CloseSpineIllust(illustration);
        (illustration, shown) = (null, "");
    }

    public static void ClearBelow(SceneObject screen) =>
        screen.GetComponentsBelow<IllustrationFrame>(withInactive: true).ForEach(static frame => frame.Clear());
}
