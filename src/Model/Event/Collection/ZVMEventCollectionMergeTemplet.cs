/*
 * Gathers the rows of the merge table into one object per merge id. LoadFromLua empties the
 * container and passes the rows to AddRow, which finds or creates the object and appends a recipe
 * to it. Join and Validate come afterwards and hand the call on to each recipe.
 */
namespace Veltrane.Model;

/// <summary>The recipes of one event.</summary>
public sealed class ZVMEventCollectionMergeTemplet(int collectionMergeId) : IZVMTemplet
{
    const string File = "LUA_EVENT_COLLECTION_MERGE_TEMPLET";

    readonly List<ZVMEventCollectionMergeRecipeTemplet> recipeTemplets = [];

    public int Key => collectionMergeId;
    public IReadOnlyList<ZVMEventCollectionMergeRecipeTemplet> RecipeTemplets => recipeTemplets;

    public static ZVMEventCollectionMergeTemplet? Find(int mergeId) => ZVMTempletContainer<ZVMEventCollectionMergeTemplet>.Find(mergeId);

    public static void LoadFromLua()
    {
        // AddRow appends to what it finds in the container, so without this a second load would
        // double the recipes.
        ZVMTempletContainer<ZVMEventCollectionMergeTemplet>.Drop();
        if (!TableFiles.ForEachRow(File, "EVENT_COLLECTION_MERGE_TEMPLET", AddRow))
        {
            Log.ErrorAndExit($"loading lua file failed. fileName:{File}");
        }
    }

    /// <summary>
    /// The first match in table order, or null when this merge id has no such recipe.
    /// </summary>
    public ZVMEventCollectionMergeRecipeTemplet? GetRecipeTemplet(int recipeGroupId) =>
        recipeTemplets.Find(recipe => recipe.MergeRecipeGroupId == recipeGroupId);

    public void Join() => recipeTemplets.ForEach(recipe => recipe.Join(Key));

    public void Validate() => recipeTemplets.ForEach(recipe => recipe.Validate(Key));

    static void AddRow(ZVMLua lua)
    {
        var (mergeId, recipe) = (lua.GetInt32("CollectionMergeID"), new ZVMEventCollectionMergeRecipeTemplet(lua));
        // Asked after the columns are read and before anything is created, so a rejected row
        // leaves no group without recipes behind.
        if (!lua.IsWholeRow)
        {
            return;
        }

        if (Find(mergeId) is not { } merge)
        {
            merge = new(mergeId);
            ZVMTempletContainer<ZVMEventCollectionMergeTemplet>.Add(merge);
        }

        merge.recipeTemplets.Add(recipe);
    }
}
