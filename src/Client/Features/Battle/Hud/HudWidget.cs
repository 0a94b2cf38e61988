namespace Veltrane.Client;

/// <summary>A piece of the HUD that only some battles load.</summary>
public sealed class HudWidget<T>(string bundle, string asset)
    where T : Component
{
    ZVCAssetInstanceData? instance;

    /// <summary>Null while it is not loaded.</summary>
    public T? View { get; private set; }

    /// <summary>It begins hidden. One that is loaded already stays as it is.</summary>
    public T? LoadIf(bool isWanted, SceneObject? parent)
    {
        if (!isWanted || parent is null)
        {
            Close();
        }
        else if (View is null)
        {
            instance = ZVCAssetResourceManager.OpenInstance<Layout>(bundle, asset);
            View = instance?.m_Instant?.GetComponent<T>();
            View?.Object.Hide();
            BattleStage.MoveUnder(View?.Object, parent);
            View?.Object.LocalScale = System.Numerics.Vector3.One;
            View?.Object.FillParent();
        }

        return View;
    }

    public void Close()
    {
        ZVCAssetResourceManager.CloseInstance(instance);
        (instance, View) = (null, null);
    }
}
