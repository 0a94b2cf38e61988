/*
 * Keeps one quad with its own render texture and material copy, made once and used again for later
 * snapshots. SetFrame captures a drawable into the texture and shows the quad, Update fades it,
 * and a hidden quad counts as free of any picture. Delete destroys the object and also releases
 * the texture.
 */
namespace Veltrane.Client;

/// <summary>One snapshot of a figure, on a quad where the figure stood.</summary>
sealed class MotionAfterImageSingleFrame
{
    const int Pixels = 256;

    readonly SceneObject m_GameObject = new("MotionAfterImage", BattleStage.AfterImages);
    readonly RenderTexture m_Texture = new(Pixels, Pixels, "MotionAfterImage");
    readonly MeshRenderer m_Renderer;

    public MotionAfterImageSingleFrame(Material? material)
    {
        m_GameObject.Hide();
        m_Renderer = m_GameObject.AddComponent<MeshRenderer>();
        m_Renderer.Mesh = Mesh.Quad;
        // The texture is set on the material, so frames that shared one would all show the same
        // picture.
        m_Renderer.Material = material?.Copy() ?? new Material("plain");
        m_Renderer.Material.MainTexture = m_Texture;
    }

    public bool IsAlive => m_GameObject.ActiveSelf;

    public bool IsDestroyed => m_GameObject.IsDestroyed;

    public void SetActive(bool value) => m_GameObject.SetActive(value);

    public void SetFrame(Drawable targetRenderer, Color color)
    {
        var bounds = targetRenderer.WorldBounds;
        if (bounds.IsEmpty)
        {
            // With nothing to capture, the frame keeps its former picture, alpha and visibility.
            return;
        }

        ZVCScenManager.GetScenManager()?.TextureCapture(targetRenderer, bounds, m_Texture);
        m_Renderer.Color = color;
        (m_GameObject.LocalScale, m_GameObject.Position) = (bounds.Size with { Z = 1 }, bounds.Center);
        (m_Renderer.SortingLayer, m_Renderer.SortingOrder) = (targetRenderer.SortingLayer, targetRenderer.SortingOrder - 1);
        SetActive(true);
    }

    public void Update(float fDeltaTime, float fAlphaSpeed)
    {
        if (IsAlive)
        {
            // Alpha 1 at a speed of 1.5 becomes 0.85 after a step of 0.1 seconds. At 0 the quad is
            // hidden.
            var alpha = Math.Max(m_Renderer.Color.A - (fDeltaTime * fAlphaSpeed), 0);
            m_Renderer.Color = m_Renderer.Color.WithAlpha(alpha);
            SetActive(alpha > 0);
        }
    }

    public void Delete()
    {
        m_GameObject.Destroy();
        m_Texture.Release();
    }
}
