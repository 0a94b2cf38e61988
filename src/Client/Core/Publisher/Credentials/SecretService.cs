using System.Text;
using Tmds.DBus.Protocol;

namespace Veltrane.Client;

/// <summary>
/// The keyring of a Linux desktop. One that is locked stays so: a game has no business asking for the password to everything.
/// </summary>
public sealed class SecretService(string bus, string folder) : ISecretVault
{
    const string Name = "org.freedesktop.secrets";
    const string Root = "/org/freedesktop/secrets";
    const string DefaultCollection = Root + "/aliases/default";
    const string ServiceInterface = "org.freedesktop.Secret.Service";
    const string CollectionInterface = "org.freedesktop.Secret.Collection";
    const string ItemInterface = "org.freedesktop.Secret.Item";

    /// <summary>The path with which the service says that there is no object.</summary>
    const string Nowhere = "/";

    public async Task<string?> Read(string entry)
    {
        using var connection = await Connect().ConfigureAwait(false);
        var found = await connection
            .CallMethodAsync(Search(connection, entry), static (message, _) => ReadPaths(message))
            .ConfigureAwait(false);
        if (found.Length == 0)
        {
            return null;
        }

        var session = await OpenSession(connection).ConfigureAwait(false);
        var secret = await connection
            .CallMethodAsync(GetSecret(connection, found[0].ToString(), session), static (message, _) => ReadSecret(message))
            .ConfigureAwait(false);
        return Encoding.UTF8.GetString(secret);
    }

    public async Task Write(string entry, string secret)
    {
        using var connection = await Connect().ConfigureAwait(false);
        var session = await OpenSession(connection).ConfigureAwait(false);
        var prompt = await connection
            .CallMethodAsync(CreateItem(connection, entry, session, secret), static (message, _) => ReadSecondPath(message))
            .ConfigureAwait(false);
        if (prompt != Nowhere)
        {
            throw new InvalidOperationException("The keyring is locked");
        }
    }

    Dict<string, string> Attributes(string entry) =>
        new()
        {
            ["application"] = "Veltrane",
            ["folder"] = folder,
            ["entry"] = entry,
        };

    MessageBuffer Search(DBusConnection connection, string entry)
    {
        using var writer = connection.GetMessageWriter();
        writer.WriteMethodCallHeader(Name, Root, ServiceInterface, "SearchItems", "a{ss}");
        var start = writer.WriteDictionaryStart();
        foreach (var (key, value) in Attributes(entry))
        {
            writer.WriteDictionaryEntryStart();
            writer.WriteString(key);
            writer.WriteString(value);
        }

        writer.WriteDictionaryEnd(start);
        return writer.CreateMessage();
    }

    /// <summary>Secrets cross the user's own bus as they are: nobody else can listen there.</summary>
    static Task<string> OpenSession(DBusConnection connection)
    {
        using var writer = connection.GetMessageWriter();
        writer.WriteMethodCallHeader(Name, Root, ServiceInterface, "OpenSession", "sv");
        writer.WriteString("plain");
        writer.WriteVariantString("");
        return connection.CallMethodAsync(
            writer.CreateMessage(),
            static (message, _) =>
            {
                var reader = message.GetBodyReader();
                reader.ReadVariantValue();
                return reader.ReadObjectPathAsString();
            }
        );
    }

    static MessageBuffer GetSecret(DBusConnection connection, string item, string session)
    {
        using var writer = connection.GetMessageWriter();
        writer.WriteMethodCallHeader(Name, item, ItemInterface, "GetSecret", "o");
        writer.WriteObjectPath(session);
        return writer.CreateMessage();
    }

    MessageBuffer CreateItem(DBusConnection connection, string entry, string session, string secret)
    {
        using var writer = connection.GetMessageWriter();
        writer.WriteMethodCallHeader(Name, DefaultCollection, CollectionInterface, "CreateItem", "a{sv}(oayays)b");
        writer.WriteDictionary(
            new Dictionary<string, VariantValue>
            {
                [ItemInterface + ".Label"] = "Veltrane",
                [ItemInterface + ".Attributes"] = Attributes(entry),
            }
        );
        writer.WriteStructureStart();
        writer.WriteObjectPath(session);
        writer.WriteArray(Array.Empty<byte>());
        writer.WriteArray(Encoding.UTF8.GetBytes(secret));
        writer.WriteString("text/plain; charset=utf8");
        writer.WriteBool(true);
        return writer.CreateMessage();
    }

    /// <summary>Reads the first of a reply's lists, which holds the unlocked items.</summary>
    static ObjectPath[] ReadPaths(Message message) => message.GetBodyReader().ReadArrayOfObjectPath();

    static byte[] ReadSecret(Message message)
    {
        var reader = message.GetBodyReader();
        reader.AlignStruct();
        reader.ReadObjectPathAsString();
        reader.ReadArrayOfByte();
        return reader.ReadArrayOfByte();
    }

    static string ReadSecondPath(Message message)
    {
        var reader = message.GetBodyReader();
        reader.ReadObjectPathAsString();
        return reader.ReadObjectPathAsString();
    }

    async Task<DBusConnection> Connect()
    {
        var connection = new DBusConnection(bus);
        try
        {
            await connection.ConnectAsync().ConfigureAwait(false);
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }
}
