namespace Veltrane.Client;

/// <summary>The scene that the program starts in and comes back to when its data has to change. It needs nothing but what ships with the program.</summary>
public static class PatchScene
{
    public const string Bundle = "zvm_scen_patcher";
    const string Name = "ZVM_SCEN_PATCHER";

    public static void Open()
    {
        BuiltInAssets.Use();
        if (AssetSource.Load<Layout>(Bundle, Name) is not { } layout)
        {
            throw new FileNotFoundException($"The program is incomplete: {BuiltInAssets.Folder} lacks {Bundle}");
        }

        World.OpenScene(layout, isAdditive: false);
    }
}
