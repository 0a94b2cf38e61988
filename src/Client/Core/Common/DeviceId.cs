namespace Veltrane.Client;

/// <summary>Tells this installation from others. Made at its first start.</summary>
public static class DeviceId
{
    const string Key = "DEVICE_UNIQUE_ID";

    public static string Value
    {
        get
        {
            var store = StoredSettings.Store;
            if (store.GetString(Key) is { Length: > 0 } known)
            {
                return known;
            }

            var made = Guid.NewGuid().ToString("N");
            store.SetString(Key, made);
            return made;
        }
    }
}
