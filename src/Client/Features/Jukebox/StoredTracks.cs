namespace Veltrane.Client;

/// <summary>A list of pieces of music that the device keeps for each player.</summary>
sealed class StoredTracks(string prefix)
{
    string Key => $"{prefix}{ZVCScenManager.CurrentUserData()?.m_UserUID}";

    /// <summary>Leaves out pieces that the table no longer has.</summary>
    public List<int> Read() =>
        [
            .. StoredSettings
                .Store.GetString(Key)
                .Split(',')
                .Select(static piece => int.TryParse(piece, out var id) ? id : 0)
                .Where(static id => ZVCBGMInfoTemplet.Find(id) is not null),
        ];

    public void Write(IReadOnlyList<int> ids)
    {
        if (ids.Count == 0)
        {
            StoredSettings.Store.Delete(Key);
        }
        else
        {
            StoredSettings.Store.SetString(Key, string.Concat(ids.Select(static id => $"{id},")));
        }
    }
}
