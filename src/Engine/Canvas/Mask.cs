using System.Numerics;

namespace Veltrane.Engine;

/// <summary>Cuts what stands below its object, for the eye and for pointers.</summary>
public sealed class Mask : Component
{
    /// <summary>The shape of the object's image cuts, not the whole rectangle.</summary>
    public bool ByPicture { get; set; }

    /// <summary>Off: the object's own picture only cuts and is not drawn.</summary>
    public bool ShowPicture { get; set; } = true;

    /// <summary>How far beyond the left, lower, right and upper edge things can still be seen, such as the frame around what is selected.</summary>
    public Vector4 Around { get; set; }

    internal Clip Clip
    {
        get
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            Object.GetWorldCorners(corners, Around);
            return new Clip(corners[0], corners[1], corners[2], corners[3])
            {
                Shape = ByPicture ? Object.GetComponent<Image>()?.Sprite : null,
            };
        }
    }
}
