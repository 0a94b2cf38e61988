using System.Numerics;

namespace Veltrane.Client;

/// <summary>Shows the figure of its object as one flat picture, blurred unless another material is given, in place of its parts.</summary>
public sealed class ZVC_FX_SPINE_RENDERTEXTURE : Component
{
    /// <summary>Lower left, upper left, lower right, upper right.</summary>
    readonly Mesh quadMesh = new(new Vector3[4], new Vector2[4], [0, 2, 1, 2, 3, 1]);
    SkeletonRenderer? skeletonRenderer;
    MeshRenderer? quadMeshRenderer;
    RenderTexture? renderTexture;

    public Material? quadMaterial;

    /// <summary>None: the main camera.</summary>
    public Camera? targetCamera;

    /// <summary>Pixels. A figure that is larger on the screen is drawn more coarsely.</summary>
    public int maxRenderTextureSize = 1024;

    /// <summary>Room around the figure for the blur, in the figure's own units.</summary>
    public float addTextureSize;
    public bool followRender = true;

    /// <summary>None: one is made beside the figure.</summary>
    public SceneObject? quad;

    protected override void OnCreated()
    {
        targetCamera ??= EffectWorld.FindMainCamera();
        skeletonRenderer = GetComponent<SkeletonAnimation>() is { } figure ? FigureParts.RendererOf(figure) : null;
        quadMeshRenderer = (quad ??= CreateQuad()).GetComponent<MeshRenderer>();
    }

    protected override void OnActivated() => UseQuad(targetCamera != null && quadMeshRenderer is not null);

    protected override void OnLateFrame()
    {
        if (targetCamera != null && quadMeshRenderer is not null && skeletonRenderer?.LocalBounds is { IsEmpty: false } bounds)
        {
            RenderOntoQuad(bounds, targetCamera);
        }
    }

    protected override void OnDeactivated()
    {
        UseQuad(false);
        if (renderTexture is not null)
        {
            TemporaryTextures.GiveBack(renderTexture);
            renderTexture = null;
        }
    }

    void UseQuad(bool value)
    {
        quad?.SetActive(value);
        skeletonRenderer?.Enabled = !value;
    }

    SceneObject CreateQuad()
    {
        var made = new SceneObject(Name + " RenderTexture", Object.Parent);
        made.Attach(new MeshRenderer { Material = quadMaterial?.Copy() ?? new Material("figure_blur") });
        return made;
    }

    void RenderOntoQuad(Bounds bounds, Camera camera)
    {
        var (low, high) = (bounds.Min - new Vector3(addTextureSize), bounds.Max + new Vector3(addTextureSize));
        Span<Vector3> corners = stackalloc Vector3[4];
        var onScreen = Bounds.Empty;
        for (var i = 0; i < corners.Length; i++)
        {
            corners[i] = camera.WorldToScreen(Object.ToWorld(new Vector3(i < 2 ? low.X : high.X, i % 2 == 0 ? low.Y : high.Y, 0)));
            onScreen = onScreen.Include(corners[i]);
        }

        var min = new Vector2(MathF.Floor(onScreen.Min.X), MathF.Floor(onScreen.Min.Y));
        var size = Vector2.Max(Vector2.One, new Vector2(MathF.Ceiling(onScreen.Max.X), MathF.Ceiling(onScreen.Max.Y)) - min);
        var used = Vector2.Min(Vector2.One, size / maxRenderTextureSize);
        renderTexture ??= TemporaryTextures.Take(maxRenderTextureSize, maxRenderTextureSize);
        camera.RenderAlone(skeletonRenderer!, new Rect(min, size), renderTexture, new Rect(Vector2.Zero, used));
        if (followRender)
        {
            (quad!.Position, quad.Rotation, quad.LocalScale) = (Object.Position, Object.Rotation, Object.LocalScale);
        }

        for (var i = 0; i < corners.Length; i++)
        {
            // All at one depth: the picture holds the perspective already.
            quadMesh.Corners[i] = quad!.ToLocal(camera.ScreenToWorld(corners[i] with { Z = onScreen.Center.Z }));
            var uv = (new Vector2(corners[i].X, corners[i].Y) - min) / size * used;
            quadMesh.Uvs[i] = uv with { Y = 1 - uv.Y };
        }

        quadMeshRenderer!.Mesh = quadMesh;
        quadMeshRenderer.Material?.MainTexture = renderTexture;
        quadMeshRenderer.Material?.Set("_MAXU", used.X);
    }
}
