using System.Numerics;

namespace Veltrane.Engine;

/// <remarks>
/// Every object has a rectangle; for objects of the world it has no size, anchors and pivot in the middle, and so changes nothing.
/// The world is x right, y up, z away from the viewer. The local position is counted from the parent's pivot.
/// </remarks>
public sealed partial class SceneObject
{
    static readonly Vector2 Middle = new(0.5f, 0.5f);

    Vector2 anchorMin = Middle;
    Vector2 anchorMax = Middle;
    Vector2 pivot = Middle;
    Vector2 anchoredPosition;
    Vector2 sizeDelta;
    float localZ;
    Vector3 localAngles;
    Vector3 localScale = Vector3.One;

    bool placeKnown;
    int placeVersion;
    Vector2 size;
    Vector2 anchorPoint;
    Matrix4x4 worldMatrix;

    /// <summary>Grows with every change of place, size or an ancestor's place: whoever keeps something made from them compares it.</summary>
    public int PlaceVersion
    {
        get
        {
            Settle();
            return placeVersion;
        }
    }

    /// <summary>The corner of the parent's rectangle, 0 to 1, that the lower left corner hangs on.</summary>
    public Vector2 AnchorMin
    {
        get => anchorMin;
        set => Place(ref anchorMin, value);
    }

    /// <summary>The same for the upper right corner. Where it differs from <see cref="AnchorMin"/> the size follows the parent's.</summary>
    public Vector2 AnchorMax
    {
        get => anchorMax;
        set => Place(ref anchorMax, value);
    }

    /// <summary>The point of the own rectangle, 0 to 1, that position, rotation and scale refer to.</summary>
    public Vector2 Pivot
    {
        get => pivot;
        set => Place(ref pivot, value);
    }

    /// <summary>The pivot's distance from its place between the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => anchoredPosition;
        set => Place(ref anchoredPosition, value);
    }

    /// <summary>The size beyond the distance of the anchors; with equal anchors the size itself.</summary>
    public Vector2 SizeDelta
    {
        get => sizeDelta;
        set
        {
            if (sizeDelta != value)
            {
                Place(ref sizeDelta, value);
                World.MarkLayout(parent);
            }
        }
    }

    /// <summary>The lower left corner's distance from its anchor.</summary>
    public Vector2 OffsetMin
    {
        get => anchoredPosition - (sizeDelta * pivot);
        set
        {
            var change = value - OffsetMin;
            SizeDelta = sizeDelta - change;
            AnchoredPosition = anchoredPosition + (change * (Vector2.One - pivot));
        }
    }

    /// <summary>The upper right corner's distance from its anchor.</summary>
    public Vector2 OffsetMax
    {
        get => anchoredPosition + (sizeDelta * (Vector2.One - pivot));
        set
        {
            var change = value - OffsetMax;
            SizeDelta = sizeDelta + change;
            AnchoredPosition = anchoredPosition + (change * pivot);
        }
    }

    /// <summary>The rectangle's present size, the parent's share included.</summary>
    public Vector2 Size
    {
        get
        {
            Settle();
            return size;
        }
    }

    /// <summary>The rectangle in local coordinates: the pivot is the origin.</summary>
    public Rect Rect
    {
        get
        {
            Settle();
            return new Rect(-size * pivot, size);
        }
    }

    public Vector3 LocalPosition
    {
        get
        {
            Settle();
            return new Vector3(anchorPoint + anchoredPosition, localZ);
        }
        set
        {
            Settle();
            if (localZ != value.Z)
            {
                localZ = value.Z;
                MarkMoved();
            }

            AnchoredPosition = new Vector2(value.X, value.Y) - anchorPoint;
        }
    }

    /// <summary>Degrees around x, y and z. Positive z turns counter-clockwise; z is applied first, then x, then y.</summary>
    public Vector3 LocalAngles
    {
        get => localAngles;
        set
        {
            if (!IsDestroyed && localAngles != value)
            {
                localAngles = value;
                MarkMoved();
            }
        }
    }

    public Vector3 LocalScale
    {
        get => localScale;
        set
        {
            if (!IsDestroyed && localScale != value)
            {
                localScale = value;
                MarkMoved();
            }
        }
    }

    public Vector3 Position
    {
        get => WorldMatrix.Translation;
        set => LocalPosition = parent is null ? value : Vector3.Transform(value, Inverse(parent.WorldMatrix));
    }

    /// <summary>From local coordinates, with the pivot as origin, to the world.</summary>
    public Matrix4x4 WorldMatrix
    {
        get
        {
            Settle();
            return worldMatrix;
        }
        set
        {
            var local = parent is null ? value : value * Inverse(parent.WorldMatrix);
            var mirrors = FindMirrors(local);
            if (Matrix4x4.Decompose(Matrix4x4.CreateScale(mirrors) * local, out var scale, out var turn, out var position))
            {
                scale *= mirrors;
            }
            else
            {
                position = local.Translation;
                scale = localScale;
                turn = Quaternion.Identity;
            }

            LocalScale = scale;
            LocalAngles = Angles.Of(turn);
            LocalPosition = position;
        }
    }

    /// <summary>The scale against the world, exact as long as no ancestor is both turned and unevenly scaled.</summary>
    public Vector3 WorldScale => parent is null ? localScale : localScale * parent.WorldScale;

    public Vector3 ToWorld(Vector3 local) => Vector3.Transform(local, WorldMatrix);

    public Vector3 ToLocal(Vector3 world) => Vector3.Transform(world, Inverse(WorldMatrix));

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
    public void GetWorldCorners(Span<Vector3> corners, Vector4 around = default)
    {
        var rect = Rect;
        var (left, right, bottom, top) = (rect.Left - around.X, rect.Right + around.Z, rect.Bottom - around.Y, rect.Top + around.W);
        var matrix = worldMatrix;
        corners[0] = Vector3.Transform(new Vector3(left, bottom, 0), matrix);
        corners[1] = Vector3.Transform(new Vector3(left, top, 0), matrix);
        corners[2] = Vector3.Transform(new Vector3(right, top, 0), matrix);
        corners[3] = Vector3.Transform(new Vector3(right, bottom, 0), matrix);
    }

    /// <summary>Anchors to all of the parent's rectangle.</summary>
    public void FillParent()
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        AnchoredPosition = Vector2.Zero;
        SizeDelta = Vector2.Zero;
    }

    /// <summary>Sets the size whatever the anchors are.</summary>
    public void SetSize(Vector2 wanted)
    {
        var parentSize = parent?.Size ?? Vector2.Zero;
        SizeDelta = wanted - ((anchorMax - anchorMin) * parentSize);
    }

    /// <summary>
    /// A matrix does not say which axis is mirrored: those that are stay so, and where that does not fit x turns round. Otherwise a
    /// figure that looks left would look up and backwards after a change of parent.
    /// </summary>
    Vector3 FindMirrors(in Matrix4x4 local)
    {
        var mirrors = new Vector3(localScale.X < 0 ? -1 : 1, localScale.Y < 0 ? -1 : 1, localScale.Z < 0 ? -1 : 1);
        return mirrors.X * mirrors.Y * mirrors.Z * local.GetDeterminant() < 0 ? mirrors with { X = -mirrors.X } : mirrors;
    }

    void Place(ref Vector2 field, Vector2 value)
    {
        if (IsDestroyed || field == value)
        {
            return;
        }

        field = value;
        MarkMoved();
    }

    /// <summary>
    /// Whatever is unsettled has only unsettled objects below it, so the walk stops at the first such object: moving a hundred
    /// objects twice costs once.
    /// </summary>
    void MarkMoved()
    {
        if (!placeKnown)
        {
            return;
        }

        placeKnown = false;
        foreach (var child in children)
        {
            child.MarkMoved();
        }
    }

    void Settle()
    {
        if (placeKnown)
        {
            return;
        }

        placeKnown = true;
        placeVersion++;
        if (parent is null)
        {
            size = sizeDelta;
            anchorPoint = Vector2.Zero;
        }
        else
        {
            var outer = parent.Rect;
            var low = outer.Min + (anchorMin * outer.Size);
            var high = outer.Min + (anchorMax * outer.Size);
            size = high - low + sizeDelta;
            anchorPoint = low + ((high - low) * pivot);
        }

        var local = Matrix4x4.CreateScale(localScale);
        if (localAngles != Vector3.Zero)
        {
            local *= Angles.ToMatrix(localAngles);
        }

        local.Translation = new Vector3(anchorPoint + anchoredPosition, localZ);
        worldMatrix = parent is null ? local : local * parent.worldMatrix;
    }

    static Matrix4x4 Inverse(Matrix4x4 matrix) => Matrix4x4.Invert(matrix, out var inverse) ? inverse : Matrix4x4.Identity;
}
