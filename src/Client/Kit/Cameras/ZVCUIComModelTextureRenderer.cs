using System.Numerics;

namespace Veltrane.Client;

/// <summary>Shows what hangs below an image, such as a battle figure, by drawing it into the image's texture every frame.</summary>
public sealed class ZVCUIComModelTextureRenderer : Component
{
    readonly Vector3[] m_WorldCornerPosArray = new Vector3[4];
    Bounds m_RenderBound;
    RenderTexture? m_Texture;

    public RawImage? m_rawImage;
    public SceneObject m_rtImage = null!;

    static Camera? RenderCamera => ZVCScenManager.GetScenManager()?.TextureCamera;

    /// <summary>Changes the layer of all objects below the target, but not the target's own.</summary>
    public static void ChangeLayer(SceneObject target, int layer)
    {
        foreach (var child in target.Children)
        {
            ZVCUtil.SetLayer(child, layer);
        }
    }

    public void PrepareTexture(Material? mat = null) => PrepareTexture(mat, m_rtImage.Size.X, m_rtImage.Size.Y);

    /// <summary>Keeps a texture that is there already.</summary>
    public void PrepareTexture(Material? mat, float width, float height)
    {
        if (m_Texture is null)
        {
            BuildTexture((int)width, (int)height, mat);
            m_RenderBound = new Bounds(m_rtImage.Position, new Vector3(width, height, 1));
        }
    }

    public void BuildTexture(int textureResX, int textureResY, Material? mat)
    {
        CleanUp();
        if (mat is not null)
        {
            SetMaterial(mat);
        }

        m_Texture = new RenderTexture(Math.Max(textureResX, 1), Math.Max(textureResY, 1));
        m_rawImage?.Texture = m_Texture;
    }

    public void CleanUp()
    {
        m_rawImage?.Texture = null;
        m_Texture?.Release();
        m_Texture = null;
    }

    public void SetMaterial(Material? mat) => m_rawImage?.Material = mat;

    public Material? GetMaterial() => m_rawImage?.Material;

    public void SetColor(Color color) => m_rawImage?.Color = color;

    public Color GetColor() => m_rawImage?.Color ?? Color.White;

    protected override void OnCreated() => SetColor(Color.White);

    protected override void OnLateFrame() => TextureCapture(m_RenderBound, m_Texture);

    protected override void OnDestroyed() => CleanUp();

    void TextureCapture(Bounds bound, RenderTexture? texture)
    {
        if (texture is null || bound.Size.X == 0 || bound.Size.Y == 0 || RenderCamera is not { } camera)
        {
            return;
        }

        var corners = m_WorldCornerPosArray;
        m_rtImage.GetWorldCorners(corners);
        ZVCCamera.FitCameraToWorldRect(camera, corners[0], corners[1], corners[2], corners[3]);

        // The image itself stays out of it: it would be drawn into the texture that it shows.
        ChangeLayer(m_rtImage, Camera.CaptureLayer);
        camera.Target = texture;
        try
        {
            camera.Render();
        }
        finally
        {
            camera.Target = null;
            ChangeLayer(m_rtImage, m_rtImage.Layer);
        }
    }
}
