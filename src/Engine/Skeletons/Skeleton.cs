/*
 * Holds one figure's bone poses, each against its parent, and the pictures and tints that its
 * slots show. Callers write poses through Pose or PoseOf and then call MarkMoved; the next read of
 * World turns them into matrices in skeleton space and keeps these until the flag is set again.
 * Slots have two layers: skinned is what the skin gives, Shown is what is drawn, and ApplySlots
 * lays a movement's pictures over the latter.
 */
using System.Numerics;

namespace Veltrane.Engine;

/// <summary>The pose of one figure.</summary>
public sealed class Skeleton
{
    readonly BonePose[] pose;
    readonly Matrix3x2[] world;
    readonly Bone?[] bones;
    readonly Attachment?[] skinned;
    bool isMoved = true;

    public Skeleton(SkeletonData data)
    {
        Data = data;
        pose = new BonePose[data.Bones.Count];
        world = new Matrix3x2[pose.Length];
        bones = new Bone?[pose.Length];
        skinned = new Attachment?[data.Slots.Length];
        Shown = new Attachment?[skinned.Length];
        Tints = new Color[skinned.Length];
        // Shown and Tints must exist by now, since SetSkin ends by filling them.
        SetSkin(SkeletonData.DefaultSkin);
        SetToSetupPose();
    }

    public SkeletonData Data { get; }

    public string Skin { get; private set; } = SkeletonData.DefaultSkin;

    /// <summary>What each slot shows now.</summary>
    internal Attachment?[] Shown { get; }

    internal Color[] Tints { get; }

    internal Span<BonePose> Pose => pose;

    /// <summary>Null where there is none of that name.</summary>
    public Bone? FindBone(string name) => Data.FindBone(name) is >= 0 and var index ? bones[index] ??= new Bone(this, index) : null;

    /// <summary>A skin that the skeleton lacks changes nothing.</summary>
    public void SetSkin(string name)
    {
        if (!Data.HasSkin(name))
        {
            return;
        }

        Skin = name;
        // Back to the plain slots first, or changes of the skin before would stay wherever this
        // one says nothing.
        for (var i = 0; i < skinned.Length; i++)
        {
            skinned[i] = Data.Slots[i].Setup;
        }

        // HasSkin lets the default name pass even where the file has no such skin; then nothing is
        // laid over.
        foreach (var (slot, attachment) in Data.Skins.GetValueOrDefault(name) ?? [])
        {
            skinned[slot] = attachment;
        }

        SetSlotsToSetupPose();
    }

    public void SetToSetupPose()
    {
        for (var i = 0; i < pose.Length; i++)
        {
            pose[i] = Data.Bones[i].Setup;
        }

        SetSlotsToSetupPose();
        isMoved = true;
    }

    public void SetSlotsToSetupPose()
    {
        skinned.CopyTo(Shown, 0);
        Array.Fill(Tints, Color.White);
    }

    /// <summary>For tools that draw by themselves: from behind forward, with corners as lower left, upper left, upper right, lower right.</summary>
    public IEnumerable<(Sprite Sprite, Vector2[] Corners, Color Color)> Pictures()
    {
        foreach (var slot in Data.DrawOrder)
        {
            if (Shown[slot] is { Sprite: { } sprite } attachment)
            {
                var bone = WorldOf(Data.Slots[slot].Bone);
                yield return (
                    sprite,
                    [.. attachment.Corners.Select(corner => Vector2.Transform(corner, bone))],
                    attachment.Color * Tints[slot]
                );
            }
        }
    }

    /// <summary>
    /// A write through this reference leaves isMoved as it is: without MarkMoved, World goes on
    /// giving the old matrices.
    /// </summary>
    internal ref BonePose PoseOf(int bone) => ref pose[bone];

    internal void MarkMoved() => isMoved = true;

    internal ReadOnlySpan<Matrix3x2> World
    {
        get
        {
            if (isMoved)
            {
                UpdateWorld();
            }

            return world;
        }
    }

    internal Matrix3x2 WorldOf(int bone) => World[bone];

    /// <summary>Sets the slots' pictures and tints as a movement has them at that time.</summary>
    internal void ApplySlots(SkeletonClip clip, float time)
    {
        foreach (var track in clip.Slots)
        {
            var slot = track.Slot;
            // A slot that the skin leaves empty stays empty, and its keys for picture and tint are
            // passed over.
            if (skinned[slot] is not { } own)
            {
                continue;
            }

            if (track.PictureAt(time) is { } picture)
            {
                Shown[slot] = Data.Variants.Get(own, track.Bundle, picture);
            }

            if (track.Tint is { } tint)
            {
                Tints[slot] = tint.Evaluate(time);
            }
        }
    }

    void UpdateWorld()
    {
        isMoved = false;
        // One pass is enough because ReadBone keeps parents at lower places than their children.
        for (var i = 0; i < pose.Length; i++)
        {
            var parent = Data.Bones[i].Parent;
            // The step has a lower place than the thigh, so its matrix is already new, and Bend
            // sets thigh, shin and foot before their own matrices are made. A hip scaled to 0 has
            // no inverse; the leg then keeps the angles it was given.
            if (Data.LegOfThigh[i] is { } leg && Matrix3x2.Invert(world[parent], out var toHip))
            {
                leg.Bend(pose, world[leg.Step] * toHip);
            }

            ref readonly var bone = ref pose[i];
            var (sin, cos) = MathF.SinCos(bone.Angle * (MathF.PI / 180));
            // Scale comes before the turn: at 90 degrees with ScaleX 2, the bone's x axis becomes
            // (0, 2).
            var local = new Matrix3x2(cos * bone.ScaleX, sin * bone.ScaleX, -sin * bone.ScaleY, cos * bone.ScaleY, 0, 0)
            {
                Translation = new Vector2(bone.X, bone.Y) * SkeletonData.UnitsPerPixel,
            };
            world[i] = parent < 0 ? local : local * world[parent];
        }
    }
}
