namespace Veltrane.Client;

/// <summary>What the gates of layouts do with their answer.</summary>
static class Gate
{
    /// <param name="own">The gate's object where it switches itself; none where it switches the two lists.</param>
    public static void Switch(bool isOpen, SceneObject? own, List<SceneObject> confirmed, List<SceneObject> denied)
    {
        if (own is not null)
        {
            own.SetActive(isOpen);
            return;
        }

        confirmed.ForEach(one => one.SetActive(isOpen));
        denied.ForEach(one => one.SetActive(!isOpen));
    }
}
