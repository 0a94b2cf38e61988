namespace Veltrane.Engine;

/// <summary>Holds sleeping objects that are only there to be copied. They stand outside the scene, so no search by name finds them.</summary>
static class Prototypes
{
    static SceneObject? holder;

    public static void Keep(SceneObject prototype)
    {
        if (holder == null)
        {
            holder = new SceneObject("(Prototypes)");
            holder.Hide();
            World.RootList.Remove(holder);
        }

        prototype.SetParent(holder, keepWorld: false);
        prototype.Release();
    }

    public static void Reset() => holder?.DestroyNow();
}
