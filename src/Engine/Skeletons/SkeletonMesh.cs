/*
 * Writes one quad for each slot that shows a sprite, from the sprite's corners, the bone's matrix
 * and the figure's place in the world. Draw and BoundsOf both begin with skeleton.World, which
 * brings the matrices up to date if the pose has moved, and both pass over slots without a sprite.
 */
using System.Numerics;
using System.Runtime.CompilerServices;

namespace Veltrane.Engine;

/// <summary>Draws the pictures of a pose.</summary>
static class SkeletonMesh
{
    public static void Draw(
        DrawList list,
        Skeleton skeleton,
        in Matrix4x4 place,
        float scale,
        Material? material,
        in Color tint,
        Range? part = null
    )
    {
        // Where a step along x and y of skeleton space leads in the world. The figure is flat, so
        // the third row of the place is not needed.
        var right = new Vector3(place.M11, place.M12, place.M13) * scale;
        var up = new Vector3(place.M21, place.M22, place.M23) * scale;
        var origin = place.Translation;
        var bones = skeleton.World;
        var slots = skeleton.Data.Slots;
        // The part counts places in the drawing order, not slot numbers.
        foreach (var slot in skeleton.Data.DrawOrder.AsSpan(part ?? Range.All))
        {
            if (skeleton.Shown[slot] is not { Sprite: { } sprite } attachment)
            {
                continue;
            }

            var color = (attachment.Color * skeleton.Tints[slot] * tint).ToPremultiplied();
            // Premultiplied 0 adds nothing to the picture; with a material the quad is written all
            // the same.
            if (color == 0 && material is null)
            {
                continue;
            }

            ref readonly var bone = ref bones[slots[slot].Bone];
            // Bone and place in one step: a bone turned by 90 degrees has M11 = 0 and M12 = 1, so
            // its x runs along up.
            var x = (right * bone.M11) + (up * bone.M12);
            var y = (right * bone.M21) + (up * bone.M22);
            Write(list.AddQuads(1, sprite.Texture, material), attachment, origin + (right * bone.M31) + (up * bone.M32), x, y, color);
        }
    }

    /// <summary>What the pictures cover, in skeleton space.</summary>
    public static Bounds BoundsOf(Skeleton skeleton)
    {
        // Tints are not asked here: a wholly transparent picture counts too.
        var bounds = Bounds.Empty;
        var bones = skeleton.World;
        var slots = skeleton.Data.Slots;
        for (var slot = 0; slot < slots.Length; slot++)
        {
            if (skeleton.Shown[slot] is not { Sprite: not null } attachment)
            {
                continue;
            }

            foreach (var corner in attachment.Corners)
            {
                bounds = bounds.Include(new Vector3(Vector2.Transform(corner, bones[slots[slot].Bone]), 0));
            }
        }

        return bounds;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static void Write(Span<Vertex> corners, Attachment attachment, Vector3 origin, Vector3 x, Vector3 y, uint color)
    {
        var (places, uvs) = (attachment.Corners, attachment.Uvs);
        for (var i = 0; i < 4; i++)
        {
            corners[i] = new Vertex(origin + (x * places[i].X) + (y * places[i].Y), uvs[i], color);
        }
    }
}
