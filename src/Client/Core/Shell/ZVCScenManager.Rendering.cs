using System.Numerics;

namespace Veltrane.Client;

// Pictures taken off screen. Drawing a thing once before it is needed brings its textures to the graphics card, where the first sight
// of it would otherwise cost a long frame.
public sealed partial class ZVCScenManager
{
    const int ScratchSize = 128;

    Camera? m_TextureCamera;
    RenderTexture? m_tempTexture;
    SpriteRenderer? tempMeshRenderer;

    /// <summary>Sees only what is being captured, and only when asked.</summary>
    public Camera? TextureCamera => m_TextureCamera;

    /// <summary>Draws one renderer alone into a texture; flat boxes show nothing.</summary>
    public void TextureCapture(Drawable targetRenderer, Bounds bound, RenderTexture texture)
    {
        if (m_TextureCamera is not { IsDestroyed: false } camera || bound.Size.X <= 0 || bound.Size.Y <= 0)
        {
            return;
        }

        Frame(camera, bound);
        var target = targetRenderer.Object;
        var layer = target.Layer;
        target.Layer = Camera.CaptureLayer;
        camera.Target = texture;
        try
        {
            camera.Render();
        }
        finally
        {
            target.Layer = layer;
            camera.Target = null;
        }
    }

    public void ForceRender(Drawable? targetRenderer)
    {
        if (targetRenderer is { IsDestroyed: false })
        {
            TextureCapture(targetRenderer, targetRenderer.WorldBounds, m_tempTexture ??= new RenderTexture(ScratchSize, ScratchSize));
        }
    }

    public void ForceRender(Texture? targetTexture)
    {
        if (targetTexture is null)
        {
            return;
        }

        if (tempMeshRenderer is not { IsDestroyed: false })
        {
            tempMeshRenderer = new SceneObject("LoadingTempMeshRenderer").AddComponent<SpriteRenderer>();
        }

        tempMeshRenderer.Object.Show();
        tempMeshRenderer.Sprite = new Sprite(targetTexture);
        ForceRender(tempMeshRenderer);
        tempMeshRenderer.Object.Hide();
        tempMeshRenderer.Sprite = null;
    }

    public void PreloadSprite(string bundleName, string assetName) =>
        ForceRender(ZVCResourceUtility.GetOrLoadAssetResource<Sprite>(bundleName, assetName)?.Texture);

    public void PreloadTexture(string bundleName, string assetName) =>
        ForceRender(ZVCResourceUtility.GetOrLoadAssetResource<Texture>(bundleName, assetName));

    void InitTextureCamera()
    {
        if (m_TextureCamera is { IsDestroyed: false })
        {
            return;
        }

        var owner = new SceneObject("TextureImageCamera", Object);
        owner.Hide();
        m_TextureCamera = owner.AddComponent<Camera>();
        m_TextureCamera.Enabled = false;
        m_TextureCamera.Mask = 1u << Camera.CaptureLayer;
        m_TextureCamera.ClearColor = Color.Clear;
    }

    static void Frame(Camera camera, Bounds bound)
    {
        const float Distance = 10;
        camera.Object.Position = bound.Center - new Vector3(0, 0, (bound.Size.Z / 2) + Distance);
        camera.Size = bound.Size.Y / 2;
        camera.AspectOverride = bound.Size.X / bound.Size.Y;
    }

    void DropTextureQuad()
    {
        tempMeshRenderer?.Object?.Destroy();
        tempMeshRenderer = null;
    }
}
