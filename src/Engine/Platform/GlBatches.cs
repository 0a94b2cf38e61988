/*
 * Turns the commands of a draw list into as few batches as possible, each one draw call for the
 * renderer. Build copies the list's corners and takes the commands in order: Add settles material,
 * texture and blending, rewriting colours and texture places in the copy, and Join then tries to
 * merge the result into the batch before it. Only neighbours are merged, so what lies on top stays
 * on top. The batches and corners are reused by the next Build, so what All and Corners return
 * holds only until then.
 */
using System.Numerics;
using System.Runtime.InteropServices;

namespace Veltrane.Engine;

/// <summary>
/// Makes few draw calls of many commands. Without a graphics card every pixel counts: large areas of one colour do without a texture,
/// large opaque pictures without blending. Small things join their neighbours instead, because a change of state costs more.
/// </summary>
sealed class GlBatches(GlTextures textures)
{
    /// <summary>Pixels from which on a cheaper way of drawing is worth a call of its own.</summary>
    const float Large = 2500;

    /// <summary>A batch with more corners than this consists of many small pictures, however much it covers in all.</summary>
    const int MostCornersOfLarge = 36;

    readonly List<GlBatch> batches = [];
    /// <summary>
    /// Grows but never shrinks. Past the present list's corners it holds leftovers, so callers must
    /// cut Corners to the list's VertexCount.
    /// </summary>
    Vertex[] corners = new Vertex[4096];
    float pixelsPerUnit;

    public ReadOnlySpan<GlBatch> All => CollectionsMarshal.AsSpan(batches);

    /// <summary>The list's corners, with colours and places in textures as the batches need them.</summary>
    public ReadOnlySpan<Vertex> Corners => corners;

    /// <summary>
    /// Needs the clips resolved for the same list beforehand, as each command's clip is looked up
    /// there.
    /// </summary>
    public void Build(DrawList list, ClipAreas clips)
    {
        batches.Clear();
        if (corners.Length < list.VertexCount)
        {
            // At least doubles, so that slowly growing lists do not allocate each time: 5,000
            // corners give 8,192, while 20,000 give exactly 20,000.
            corners = new Vertex[Math.Max(list.VertexCount, corners.Length * 2)];
        }

        // Tinting and moving into atlas pages change the corners, so they work on a copy and the
        // list stays as it was.
        list.Vertices.CopyTo(corners);
        pixelsPerUnit = list.PixelsPerUnit;
        foreach (ref readonly var command in list.Commands)
        {
            var clip = clips.StateOf(command.Clip);
            Add(command, clip, hasSoftEdges: clips[clip].AreaCount > 0);
        }
    }

    /// <summary>The highest opacity of any corner.</summary>
    public float AlphaOf(in GlBatch batch)
    {
        // Alpha is the top byte, read after any tinting. A batch without corners gives 0, and a
        // highest alpha of 128 gives about 0.5.
        var highest = 0u;
        foreach (ref readonly var corner in corners.AsSpan(batch.FirstVertex, batch.VertexCount))
        {
            highest = Math.Max(highest, corner.Color >> 24);
        }

        return highest / 255f;
    }

    /// <summary>
    /// A material is plain if its effect can be put into the corner colours. Multiplying cannot. A
    /// shader with a switch is plain while that value is 0, any other only if it is the plain
    /// shader by name.
    /// </summary>
    static bool IsPlain(Material material, PropertyBlock? own) =>
        material.Blend != BlendMode.Multiply
        && (material.Shader.Switch is { } needed ? needed.ValueFor(material, own).Vector.X == 0 : material.Shader.Name == Shader.Plain);

    void Add(in DrawCommand command, int clip, bool hasSoftEdges)
    {
        var own = corners.AsSpan(command.FirstVertex, command.VertexCount);
        // Blending starts switched on and stays so for batches with a material of their own; only
        // Choose may turn it off.
        var batch = new GlBatch
        {
            Clip = clip,
            Blend = true,
            FirstIndex = command.FirstIndex,
            IndexCount = command.IndexCount,
            FirstVertex = command.FirstVertex,
            VertexCount = command.VertexCount,
        };
        var texture = SmallerTextures.Choose(command.Texture, own, pixelsPerUnit);
        if (command.Material is { } material && !IsPlain(material, command.Properties))
        {
            (batch.Material, batch.Properties, batch.Texture) = (material, command.Properties, textures.GetOwn(texture));
        }
        else
        {
            if (command.Material is { } plain && (plain.Blend == BlendMode.Add || plain.Color != Color.White))
            {
                // The colour is multiplied by its own alpha because the corners carry
                // premultiplied colours. An adding material writes alpha 0, so that nothing is
                // taken from what lies below.
                Tint(
                    own,
                    plain.Color.ToVector() * new Vector4(plain.Color.A, plain.Color.A, plain.Color.A, 1),
                    plain.Blend == BlendMode.Add
                );
            }

            Choose(ref batch, texture, own);
            // Soft clip edges make even opaque pixels translucent, so they force blending back on.
            batch.Blend |= hasSoftEdges;
        }

        // The reference points into the list's storage, so it must not be kept beyond an Add. The
        // count is checked first, since an empty list has no last batch.
        if (batches.Count == 0 || !Join(ref CollectionsMarshal.AsSpan(batches)[^1], batch))
        {
            batches.Add(batch);
        }
    }

    /// <summary>The cheapest way to draw a plain picture.</summary>
    void Choose(ref GlBatch batch, Texture texture, Span<Vertex> own)
    {
        var native = GlTextures.Look(texture);
        batch.IsSmall = PixelsOf(own) < Large;
        if (native.Uniform is { } color)
        {
            if (color != uint.MaxValue)
            {
                // The single colour of the texture moves into the corners, and the batch keeps
                // texture 0.
                Tint(own, new Vector4(color & 255, (color >> 8) & 255, (color >> 16) & 255, color >> 24) / 255, add: false);
            }

            // Small areas keep blending even when opaque, so that they can join blended
            // neighbours.
            batch.Blend = batch.IsSmall || !AreOpaque(own);
            return;
        }

        batch.Blend = batch.IsSmall || !native.IsOpaque || !AreOpaque(own);
        // Texture places outside 0 to 1 would reach other pictures on the page, so such a picture
        // gets a texture of its own.
        if (textures.GetShared(texture) is not { } slot || !AreInside(own))
        {
            batch.Texture = textures.GetOwn(texture);
            return;
        }

        (batch.Texture, batch.Page) = (slot.Page.Id, slot.Page);
        var (offset, scale) = (slot.Offset, GlAtlasPage.ScaleOf(texture));
        foreach (ref var corner in own)
        {
            // Maps 0 to 1 on the picture to its part of the page: 0 lands on the slot's offset, 1
            // on the offset plus the picture's share of the page.
            corner.Uv = offset + (corner.Uv * scale);
        }
    }

    /// <summary>Adds the next batch to the last one where one call can draw both.</summary>
    bool Join(ref GlBatch last, in GlBatch next)
    {
        if (
            last.Clip != next.Clip
            || !ReferenceEquals(last.Material, next.Material)
            || !ReferenceEquals(last.Properties, next.Properties)
            || !(last.Blend == next.Blend || (last.Blend && next.IsSmall))
        )
        {
            return false;
        }

        if (last.Texture != next.Texture)
        {
            // An untextured batch can share a page by pointing at its white texel. Only small ones
            // do, as large ones gain more from going without a texture.
            if (next.Texture == 0 && next.IsSmall && last.Page is not null)
            {
                Whiten(next);
            }
            else if (last.Texture == 0 && last.IsSmall && next.Page is not null)
            {
                // Here the earlier batch moves: its corners turn white and it takes over the page
                // of the next.
                Whiten(last);
                (last.Texture, last.Page) = (next.Texture, next.Page);
            }
            else
            {
                return false;
            }
        }

        // One large member makes the whole batch large, so it is not moved to a page later on.
        last.IsSmall &= next.IsSmall;
        // Only the counts grow, so the commands' indices and corners must follow each other
        // without gaps in the list.
        last.IndexCount += next.IndexCount;
        last.VertexCount += next.VertexCount;
        return true;
    }

    void Whiten(in GlBatch batch)
    {
        foreach (ref var corner in corners.AsSpan(batch.FirstVertex, batch.VertexCount))
        {
            corner.Uv = GlAtlasPage.White;
        }
    }

    float PixelsOf(ReadOnlySpan<Vertex> own)
    {
        // Reporting no area makes such a batch count as small, whatever it covers.
        if (own.Length > MostCornersOfLarge)
        {
            return 0;
        }

        var area = 0f;
        for (var i = 0; i + 3 < own.Length; i += 4)
        {
            // Half the cross product of the diagonals is the area of a quad. For 10 by 4 they are
            // (10, 4) and (-10, 4), which gives (40 + 40) / 2 = 40.
            var (first, second) = (own[i + 2].Position - own[i].Position, own[i + 3].Position - own[i + 1].Position);
            area += MathF.Abs((first.X * second.Y) - (first.Y * second.X)) / 2;
        }

        // Area scales with the square: 40 square units at 2 pixels per unit are 160 pixels.
        return area * pixelsPerUnit * pixelsPerUnit;
    }

    static bool AreOpaque(ReadOnlySpan<Vertex> own)
    {
        foreach (ref readonly var corner in own)
        {
            if (corner.Color >> 24 != 255)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Beyond its edges a picture of its own goes on, a shared one shows its neighbour.</summary>
    static bool AreInside(ReadOnlySpan<Vertex> own)
    {
        foreach (ref readonly var corner in own)
        {
            if (corner.Uv.X < 0 || corner.Uv.X > 1 || corner.Uv.Y < 0 || corner.Uv.Y > 1)
            {
                return false;
            }
        }

        return true;
    }

    static void Tint(Span<Vertex> own, Vector4 factor, bool add)
    {
        foreach (ref var corner in own)
        {
            var color = corner.Color;
            var product = new Vector4(color & 255, (color >> 8) & 255, (color >> 16) & 255, color >> 24) * factor;
            // Clamped first, so that no channel spills into the next, then raised by a half
            // because the cast cuts off: 25.5 becomes 26, and 255.5 still becomes 255.
            product = Vector4.Clamp(product, Vector4.Zero, new Vector4(255)) + new Vector4(0.5f);
            corner.Color = (uint)product.X | ((uint)product.Y << 8) | ((uint)product.Z << 16) | (add ? 0 : (uint)product.W << 24);
        }
    }
}
