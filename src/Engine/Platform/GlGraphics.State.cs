/*
 * Puts OpenGL into the state that one batch needs before its triangles are drawn. `Prepare` picks
 * a program by shader and number of cutting areas, then sets uniforms, blending, scissor and
 * textures. Unit 0 belongs to the batch's own picture, `SetProperties` hands out units from 1, and
 * `SetAreas` goes on where it stopped. `program` remembers the last one chosen, so that neighbours
 * with the same program skip the switch.
 */
using System.Numerics;

namespace Veltrane.Engine;

sealed unsafe partial class GlGraphics
{
    const int TextureUnits = 16;

    readonly Shader plain = Shader.Find(Shader.Plain);
    readonly Shader solid = Shader.Find("solid");
    readonly Dictionary<Shader, GlProgram?[]> programs = [];
    GlProgram? program;
    float fade = 1;

    /// <summary>Sets everything the batch needs. False: its shader does not work.</summary>
    bool Prepare(DrawList list, in GlBatch batch, in ClipAreas.State cut)
    {
        var shader = batch.Material?.Shader ?? (batch.Texture == 0 ? solid : plain);
        var wanted = ProgramOf(shader, cut.AreaCount);
        if (!wanted.IsValid)
        {
            return false;
        }

        // A program keeps its uniforms, so matrix, time and direction are sent only on a switch.
        // Code that changes one of them has to clear `program`, or the old values stay in use.
        if (!ReferenceEquals(wanted, program))
        {
            program = wanted;
            program.Use();
            var values = matrix;
            Gl.UniformMatrix4fv(program.WorldToClip, 1, 0, (float*)&values);
            Gl.Uniform1f(program.Time, (float)(Time.Now % 3600));
            // Textures are drawn upside down, and -1 turns clip y back for the shader's `screen`:
            // with w = 1, clip y -1 becomes (-1 * -1 + 1) * 0.5 = 1, the top.
            Gl.Uniform1f(program.TurnedOver, target is null ? 1 : -1);
        }

        if (program.Fade >= 0)
        {
            Gl.Uniform1f(program.Fade, fade);
        }

        SetBlend(batch.Material?.Blend ?? BlendMode.Normal, batch.Blend);
        Gl.Enable(Gl.ScissorTest);
        Gl.Scissor(cut.X, cut.Y, cut.Width, cut.Height);
        var unit = SetProperties(shader, batch);
        if (cut.AreaCount > 0)
        {
            SetAreas(list, cut, unit);
        }

        // Bound last, because `BindTo` may upload a picture, and that upload binds it to unit 0.
        Gl.ActiveTexture(Gl.TextureUnit0);
        Gl.BindTexture(Gl.Texture2D, batch.Texture);
        return true;
    }

    /// <summary>
    /// Compiles a pairing of shader and area count on first use. Counts run from 0 to `MostAreas`,
    /// hence the extra element. A failed program is kept too, so that it is not compiled and logged
    /// again for each batch.
    /// </summary>
    GlProgram ProgramOf(Shader shader, int areas)
    {
        if (!programs.TryGetValue(shader, out var compiled))
        {
            programs.Add(shader, compiled = new GlProgram?[ClipAreas.MostAreas + 1]);
        }

        return compiled[areas] ??= new GlProgram(shader, areas);
    }

    static void SetBlend(BlendMode mode, bool on)
    {
        if (!on)
        {
            Gl.Disable(Gl.Blend);
            return;
        }

        Gl.Enable(Gl.Blend);
        switch (mode)
        {
            case BlendMode.Add:
                Gl.BlendFunc(Gl.One, Gl.One);
                break;
            case BlendMode.Multiply:
                // Colours are premultiplied, so an empty source pixel keeps the target: 0 * 0.8 +
                // 0.8 * (1 - 0) = 0.8. An opaque 0.5 gives 0.5 * 0.8 + 0.8 * 0 = 0.4.
                Gl.BlendFunc(Gl.DestinationColor, Gl.OneMinusSourceAlpha);
                break;
            default:
                Gl.BlendFunc(Gl.One, Gl.OneMinusSourceAlpha);
                break;
        }
    }

    /// <summary>Returns the first texture unit that is still free.</summary>
    int SetProperties(Shader shader, in GlBatch batch)
    {
        var unit = 1;
        for (var i = 0; i < shader.Properties.Count; i++)
        {
            var property = shader.Properties[i];
            // `Locations` has the order of `Properties`, so one index serves both. An unused
            // property (-1) takes up no texture unit.
            var location = program!.Locations[i];
            if (location < 0)
            {
                continue;
            }

            if (property.Name == Material.TextureProperty)
            {
                Gl.Uniform1i(location, 0);
                continue;
            }

            var value = property.ValueFor(batch.Material, batch.Properties);
            if (property.Type == PropertyType.Texture)
            {
                BindTo(unit, value.Texture ?? Texture.White);
                Gl.Uniform1i(location, unit++);
            }
            else if (property.Type is PropertyType.Vector or PropertyType.Color)
            {
                var vector = value.Vector;
                Gl.Uniform4fv(location, 1, (float*)&vector);
            }
            else
            {
                Gl.Uniform1f(location, value.Vector.X);
            }
        }

        return unit;
    }

    void BindTo(int unit, Texture texture)
    {
        // Fetched while unit 0 is active, so that an upload does not replace what a higher unit
        // holds.
        var own = textures.GetOwn(texture);
        Gl.ActiveTexture(Gl.TextureUnit0 + Math.Min(unit, TextureUnits - 1));
        Gl.BindTexture(Gl.Texture2D, own);
        Gl.ActiveTexture(Gl.TextureUnit0);
    }

    /// <summary>Gives the shader the way from a world point into each area (0 to 1 on both axes) and the picture there.</summary>
    void SetAreas(DrawList list, in ClipAreas.State cut, int firstUnit)
    {
        var x = stackalloc Vector4[ClipAreas.MostAreas];
        var y = stackalloc Vector4[ClipAreas.MostAreas];
        var uv = stackalloc Vector4[ClipAreas.MostAreas];
        var border = stackalloc Vector4[ClipAreas.MostAreas];
        var borderUv = stackalloc Vector4[ClipAreas.MostAreas];
        for (var i = 0; i < cut.AreaCount; i++)
        {
            var clip = list.Clips[cut.Area(i)];
            (x[i], y[i]) = clip.Axes;
            (uv[i], border[i], borderUv[i]) = clip.ShapeParts;
            // The shader multiplies by the shape's alpha; with white in its place only the area's
            // edges cut.
            BindTo(firstUnit + i, clip.Shape?.Texture ?? Texture.White);
            Gl.Uniform1i(program!.AreaShape + i, firstUnit + i);
        }

        Gl.Uniform4fv(program!.AreaX, cut.AreaCount, (float*)x);
        Gl.Uniform4fv(program.AreaY, cut.AreaCount, (float*)y);
        Gl.Uniform4fv(program.AreaUv, cut.AreaCount, (float*)uv);
        Gl.Uniform4fv(program.AreaBorder, cut.AreaCount, (float*)border);
        Gl.Uniform4fv(program.AreaBorderUv, cut.AreaCount, (float*)borderUv);
    }
}
