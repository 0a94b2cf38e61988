/*
 * Render sorts the cameras, sends those with a target texture straight to it, and hands one
 * picture through the window's cameras up to the last with effects. Each effect reads that picture
 * and fills a new one, so ownership moves along: Apply gives back the texture that is done with,
 * Render the final one.
 */
namespace Veltrane.Engine;

/// <summary>
/// Draws a frame: all enabled cameras in their order. Where image effects are on, everything up to the last of them goes into a
/// texture first, since the window's own picture cannot be read while it is drawn.
/// </summary>
static class CameraChain
{
    static readonly List<ImageEffect> Effects = [];

    public static void Render(List<Camera> cameras)
    {
        TemporaryTextures.FreeOld();
        // False sorts before true: cameras with a target come first, so window cameras can show
        // their textures in the same frame.
        cameras.Sort(static (a, b) => (a.Target is null, a.Order).CompareTo((b.Target is null, b.Order)));
        // With window cameras at 2, 3 and 4 and effects on 3, cameras 2 and 3 share the picture
        // and 4 draws straight to the window. At -1 no picture is taken.
        var lastWithEffects = cameras.FindLastIndex(static camera => camera.Target is null && HasEffects(camera));
        RenderTexture? picture = null;
        for (var i = 0; i < cameras.Count; i++)
        {
            var camera = cameras[i];
            if (camera.Target is not null)
            {
                camera.RenderTo(camera.Target);
                continue;
            }

            if (picture is null && i <= lastWithEffects)
            {
                picture = TemporaryTextures.Take(Screen.Width, Screen.Height);
                App.Graphics.SetTarget(picture);
                App.Graphics.Clear(Color.Black);
            }

            camera.RenderTo(picture);
            picture = ApplyEffects(camera, picture);
            // Must reach the window before later cameras draw, or it would cover them.
            if (i == lastWithEffects && picture is not null)
            {
                Blit.Draw(picture, null);
                TemporaryTextures.GiveBack(picture);
                picture = null;
            }
        }
    }

    static bool HasEffects(Camera camera)
    {
        foreach (var component in camera.Object.ComponentList)
        {
            if (component is ImageEffect { IsRunning: true })
            {
                return true;
            }
        }

        return false;
    }

    static RenderTexture? ApplyEffects(Camera camera, RenderTexture? picture)
    {
        if (picture is null)
        {
            return null;
        }

        Effects.Clear();
        foreach (var component in camera.Object.ComponentList)
        {
            if (component is ImageEffect { IsRunning: true } effect)
            {
                Effects.Add(effect);
            }
        }

        Effects.Sort(static (a, b) => a.Order.CompareTo(b.Order));
        foreach (var effect in Effects)
        {
            picture = Apply(effect, picture);
        }

        return picture;
    }

    static RenderTexture Apply(ImageEffect effect, RenderTexture picture)
    {
        var changed = TemporaryTextures.Take(picture.Width, picture.Height);
        try
        {
            effect.OnRenderImage(picture, changed);
        }
        catch (Exception fault)
        {
            // After the swap the unchanged input goes on to the next effect, and the perhaps
            // half-drawn texture is given back.
            LogOnce.Error($"{effect}: {fault}");
            (picture, changed) = (changed, picture);
        }

        TemporaryTextures.GiveBack(picture);
        return changed;
    }
}
